/**
 * Tells a suspended or banned player in English what is no longer possible and why. The two sets
 * run in parallel, but only a suspension has a timer, as it ends: 2, 5 and 30 give “2 d 5 h 30 min
 * left”. The reason stands under a third prefix, followed by a dotted code, so another code needs
 * an entry of its own.
 */
export default {
  'hbui.PlayScreen.SuspendedMessage.title': 'Your account is suspended',
  'hbui.PlayScreen.SuspendedMessage.timer': '%1 d %2 h %3 min left',
  'hbui.PlayScreen.SuspendedMessage.reasonsTitle': 'Why:',
  'hbui.PlayScreen.SuspendedMessage.bodyFirstParagraph':
    'Until the time is up you can’t play with others, add friends or join servers.',
  'hbui.PlayScreen.SuspendedMessage.bodySecondParagraph':
    'Your own worlds are still yours to play in.',
  'hbui.PlayScreen.SuspendedMessage.helpButton': 'More about suspensions',

  'hbui.PlayScreen.BannedMessage.title': 'Your account is banned',
  'hbui.PlayScreen.BannedMessage.reasonsTitle': 'Why:',
  'hbui.PlayScreen.BannedMessage.bodyFirstParagraph':
    'You can no longer play with others, add friends or join servers.',
  'hbui.PlayScreen.BannedMessage.bodySecondParagraph':
    'Your own worlds are still yours to play in.',
  'hbui.PlayScreen.BannedMessage.helpButton': 'More about bans',

  'hbui.BannedOrSuspendedReason.zentro.report.policyViolation':
    'Something you did goes against the rules of the community.',
}
