/**
 * Holds the English texts around an announcement. Three messages share one error title: the
 * announcement is gone, it lacks a part, or this version can't show it. Only the last asks the
 * player to do something.
 */
export default {
  'hbui.AnnouncementModalRoute.errorTitle': 'Nothing to show',
  'hbui.AnnouncementModalRoute.errorNoMessage': 'This message is no longer available.',
  'hbui.AnnouncementModalRoute.errorInvalidTemplate': 'Part of this message is missing.',
  'hbui.AnnouncementModalRoute.errorUnsupportedTemplate':
    'This version of the game can’t show the message. Update the game to read it.',
  'hbui.AnnouncementModalRoute.continue': 'Continue',
  'hbui.AnnouncementModalRoute.unlock': 'Have a look',
  'hbui.AnnouncementModalRoute.confirmInputLegend': 'Select',
}
