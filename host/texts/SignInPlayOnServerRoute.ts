/**
 * Supplies the sign-in texts for playing on servers, again in two wordings. The plain prompt ends
 * in a colon and is completed by the list of three benefits, whereas the 'alt' prompt is closed by
 * a full stop and can stand alone. Mixing the plain prompt with no list would leave a sentence
 * hanging.
 */
export default {
  'hbui.SignInPlayOnServerRoute.signInHeader': 'Sign in to play on servers',
  'hbui.SignInPlayOnServerRoute.altSignInHeader': 'Servers need an account',
  'hbui.SignInPlayOnServerRoute.signInPrompt':
    'With a free Halvern account you can play with people from everywhere:',
  'hbui.SignInPlayOnServerRoute.altSignInPrompt':
    'Sign in with a Halvern account to play on servers.',
  'hbui.SignInPlayOnServerRoute.signInList1': 'Join featured servers and their games',
  'hbui.SignInPlayOnServerRoute.signInList2': 'Meet your friends, whatever they play on',
  'hbui.SignInPlayOnServerRoute.signInList3': 'Host a world that is always open',
  'hbui.SignInPlayOnServerRoute.laterButton': 'Maybe later',
  'hbui.SignInPlayOnServerRoute.signInButton': 'Sign in',
}
