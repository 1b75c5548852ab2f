/**
 * Asks a player to sign in before adding friends, in a wording with a list and an 'alt' wording
 * that is complete in itself. The first list entry has a second version under the suffix NXPS,
 * which speaks of friends on other devices instead of friends on whatever they play on. The two
 * are alternatives for one place in the list, so a change of meaning in one usually concerns the
 * other.
 */
export default {
  'hbui.SignInAddFriendRoute.signInHeader': 'Sign in to add friends',
  'hbui.SignInAddFriendRoute.altSignInHeader': 'Friends need an account',
  'hbui.SignInAddFriendRoute.signInPrompt':
    'With a free Halvern account you find each other and stay in touch:',
  'hbui.SignInAddFriendRoute.altSignInPrompt':
    'Sign in with a Halvern account to add friends and play together on every device.',
  'hbui.SignInAddFriendRoute.signInList1': 'Add friends, whatever they play on',
  'hbui.SignInAddFriendRoute.signInList1NXPS': 'Add friends who play on other devices',
  'hbui.SignInAddFriendRoute.signInList2': 'See who is online, and join them',
  'hbui.SignInAddFriendRoute.signInList3': 'Keep your friends on every device',
  'hbui.SignInAddFriendRoute.laterButton': 'Maybe later',
  'hbui.SignInAddFriendRoute.signInButton': 'Sign in',
}
