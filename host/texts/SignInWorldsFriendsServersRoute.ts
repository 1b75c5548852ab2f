/**
 * Supplies the sign-in texts for playing with friends and on servers, as a prompt that ends in a
 * colon and a list of benefits. The second and third entries have a version with the suffix PS,
 * but the first and fourth have none, so a lookup must not add the suffix to every entry. The
 * second entry changes its subject as well: the plain one is about servers, the PS one about
 * friends on other devices. The account line counts on a next screen where an account can be
 * opened.
 */
export default {
  'hbui.SignInWorldsFriendsServersRoute.signInHeader': 'Sign in to play together',
  'hbui.SignInWorldsFriendsServersRoute.signInPrompt':
    'Worlds of friends and servers open with a free Halvern account:',
  'hbui.SignInWorldsFriendsServersRoute.signInList1': 'Play with friends, whatever they play on',
  'hbui.SignInWorldsFriendsServersRoute.signInList2':
    'Join servers, or host a world that is always open',
  'hbui.SignInWorldsFriendsServersRoute.signInList3': 'Keep your purchases on every device',
  'hbui.SignInWorldsFriendsServersRoute.signInList4': 'Earn achievements',
  'hbui.SignInWorldsFriendsServersRoute.signInList2PS': 'Play with friends on other devices too',
  'hbui.SignInWorldsFriendsServersRoute.signInList3PS':
    'Take your purchases along to other devices',
  'hbui.SignInWorldsFriendsServersRoute.createAccountPrompt':
    'No account yet? You can open one on the next screen.',
  'hbui.SignInWorldsFriendsServersRoute.laterButton': 'Maybe later',
  'hbui.SignInWorldsFriendsServersRoute.signInButton': 'Sign in',
}
