/**
 * Supplies the texts that suggest an account to someone who is buying something. The plain prompt
 * first warns that purchases are kept on this device only, then ends in a colon that the three
 * list entries complete; the 'alt' prompt says the same in one closed sentence. The line about
 * opening an account promises that this can be done on the next screen, so it holds only where
 * such a screen follows.
 */
export default {
  'hbui.SignInSavePurchasesRoute.signInHeader': 'Keep what you buy',
  'hbui.SignInSavePurchasesRoute.altSignInHeader': 'Your purchases need an account',
  'hbui.SignInSavePurchasesRoute.signInPrompt':
    'What you buy now is kept on this device only. With a free Halvern account:',
  'hbui.SignInSavePurchasesRoute.altSignInPrompt':
    'Sign in with a Halvern account, and what you buy is kept on every device.',
  'hbui.SignInSavePurchasesRoute.signInList1': 'Your purchases follow you to every device',
  'hbui.SignInSavePurchasesRoute.signInList2': 'You keep them when this device breaks',
  'hbui.SignInSavePurchasesRoute.signInList3': 'Coins that you have left stay yours',
  'hbui.SignInSavePurchasesRoute.createAccountPrompt':
    'No account yet? You can open one on the next screen.',
  'hbui.SignInSavePurchasesRoute.laterButton': 'Maybe later',
  'hbui.SignInSavePurchasesRoute.signInButton': 'Sign in',
}
