/**
 * Asks for a sign-in before the character can be changed; the prompt consists of whole sentences
 * and needs no list after it.
 */
export default {
  'hbui.SignInDressingRoomRoute.signInHeader': 'Sign in to the dressing room',
  'hbui.SignInDressingRoomRoute.signInPrompt':
    'Your character and its clothes are kept with your Halvern account. Sign in to change them.',
  'hbui.SignInDressingRoomRoute.laterButton': 'Maybe later',
  'hbui.SignInDressingRoomRoute.signInButton': 'Sign in',
}
