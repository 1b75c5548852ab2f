/**
 * Invites a player to sign in at the first start, in two wordings that each have a prompt and a
 * numbered list of benefits. Keys ending in PS are variants of the entry with the same number and
 * may say something else altogether: the third alternative entry changes from achievements to
 * playing on other devices. The prompts that end in a colon lead into a list, while the mobile
 * prompt is a full sentence that names its benefits itself.
 */
export default {
  'hbui.FirstTimeSignInRoute.signInHeader': 'Welcome!',
  'hbui.FirstTimeSignInRoute.signInPrompt': 'Playing is more fun with a free Halvern account:',
  'hbui.FirstTimeSignInRoute.signInList1': 'Play with friends, whatever they play on',
  'hbui.FirstTimeSignInRoute.signInList2': 'Join servers, or host a world that is always open',
  'hbui.FirstTimeSignInRoute.signInList3': 'Keep your purchases on every device',
  'hbui.FirstTimeSignInRoute.signInList4': 'Earn achievements',
  'hbui.FirstTimeSignInRoute.signInList2PS': 'Play with friends on other devices too',
  'hbui.FirstTimeSignInRoute.signInList3PS': 'Take your purchases along to other devices',
  'hbui.FirstTimeSignInRoute.createAccountPrompt':
    'No account yet? You can open one on the next screen.',
  'hbui.FirstTimeSignInRoute.altSignInPrompt': 'Sign in with a Halvern account:',
  'hbui.FirstTimeSignInRoute.altSignInPromptMobile':
    'Sign in with a Halvern account to play with friends and keep your purchases.',
  'hbui.FirstTimeSignInRoute.altSignInList1': 'Play with friends',
  'hbui.FirstTimeSignInRoute.altSignInList2': 'Keep your purchases',
  'hbui.FirstTimeSignInRoute.altSignInList3': 'Earn achievements',
  'hbui.FirstTimeSignInRoute.altSignInList3PS': 'Play on other devices too',
  'hbui.FirstTimeSignInRoute.laterButton': 'Maybe later',
  'hbui.FirstTimeSignInRoute.signInButton': 'Sign in',
}
