/**
 * Holds the English texts for the page of one achievement, seen and spoken. The spoken ones have
 * keys of their own under `narration`, so a change to the title has to be made twice. The error
 * message speaks of a delay, not of an end: it promises that the achievement will still show.
 */
export default {
  'hbui.AchievementDetailsRoute.title': 'Achievement',
  'hbui.AchievementDetailsRoute.errorMessage':
    'This achievement takes longer than it should. It will show as soon as it comes.',
  'hbui.AchievementDetailsRoute.narration.title': 'Achievement',
  'hbui.AchievementDetailsRoute.narration.loadingMessage': 'The achievement is loading',
  'hbui.AchievementDetailsRoute.narration.locked': 'Locked',
  'hbui.AchievementDetailsRoute.narration.completed': 'Completed',
  'hbui.AchievementDetailsRoute.narration.plimbit': 'Points',
  'hbui.AchievementDetailsRoute.narration.progress': 'Progress',
  'hbui.AchievementDetailsRoute.narration.percentage': '%1 of %2',
}
