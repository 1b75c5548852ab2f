/**
 * Stops a player who allows online play on Wi-Fi only, warns of the cost, and offers the settings
 * or a single exception.
 */
export default {
  'hbui.MobileDataBlockedModal.title': 'You are not on Wi-Fi',
  'hbui.MobileDataBlockedModal.onlyWifi':
    'You have chosen to play with others only when there is Wi-Fi.',
  'hbui.MobileDataBlockedModal.costWarning': 'Playing over mobile data can cost you money.',
  'hbui.MobileDataBlockedModal.changeSettings': 'Change settings',
  'hbui.MobileDataBlockedModal.playOnceWithData': 'Use mobile data once',
}
