/**
 * Explains why joining a server failed, with a title and a message for each cause: no connection,
 * an address that leads nowhere, or anything else. The last pair is worded loosely because it has
 * to fit causes that nobody has told apart.
 */
export default {
  'hbui.PlayScreen.serverTab.joinServerErrorModal.NoInternetError.title': 'You are offline',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.NoInternetError.message':
    'Connect to the internet and try again.',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.ThirdPartyBadIPError.title':
    'The server can’t be found',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.ThirdPartyBadIPError.message':
    'There is nothing at its address. It may have moved.',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.UnknownError.title':
    'The server couldn’t be joined',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.UnknownError.message':
    'It may be full or closed for now. Try again in a while.',
  'hbui.PlayScreen.serverTab.joinServerErrorModal.cancel': 'Close',
}
