/**
 * Words the same mobile-data warning for a route, with a way back added. The shared sentences are
 * copies under another prefix, so a new wording has to be entered in both places.
 */
export default {
  'hbui.MobileDataBlockedModalRoute.title': 'You are not on Wi-Fi',
  'hbui.MobileDataBlockedModalRoute.onlyWifi':
    'You have chosen to play with others only when there is Wi-Fi.',
  'hbui.MobileDataBlockedModalRoute.costWarning': 'Playing over mobile data can cost you money.',
  'hbui.MobileDataBlockedModalRoute.changeSettings': 'Change settings',
  'hbui.MobileDataBlockedModalRoute.goBack': 'Go back',
  'hbui.MobileDataBlockedModalRoute.playOnceWithData': 'Use mobile data once',
}
