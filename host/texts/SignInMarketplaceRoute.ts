/**
 * Asks for a sign-in before the store is opened. The prompt ends in a colon and relies on the
 * single list entry to complete it, so the two have to be shown together.
 */
export default {
  'hbui.SignInMarketplaceRoute.signInHeader': 'Sign in to the store',
  'hbui.SignInMarketplaceRoute.signInPrompt':
    'With a free Halvern account you can look around in the store:',
  'hbui.SignInMarketplaceRoute.signInList1':
    'Worlds, skins and textures by players, kept for you on every device',
  'hbui.SignInMarketplaceRoute.laterButton': 'Maybe later',
  'hbui.SignInMarketplaceRoute.signInButton': 'Sign in',
}
