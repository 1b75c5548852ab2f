/**
 * Holds the English texts for the list of achievements: its filters, its messages and what the
 * reader says. Only the locked and the completed filter have texts for an empty list, and these
 * mean opposite things: nothing locked is a success, nothing completed a beginning. The spoken tab
 * takes a name, a position and a total, so “Locked”, 3 and 4 give “Locked, block 3 of 4”.
 */
export default {
  'hbui.Achievements.title': 'Achievements',
  'hbui.Achievements.all': 'All',
  'hbui.Achievements.inProgress': 'In progress',
  'hbui.Achievements.locked': 'Locked',
  'hbui.Achievements.completed': 'Completed',
  'hbui.Achievements.notAvailableMessageTitle': 'No achievements in previews',
  'hbui.Achievements.notAvailableMessage':
    'Previews show what is still being built. Achievements are waiting for you in the full game.',
  'hbui.Achievements.errorMessageTitle': 'Your achievements are not here yet',
  'hbui.Achievements.errorMessage':
    'They take longer than they should. They will show as soon as they come.',
  'hbui.Achievements.lockedEmptyTitle': 'You have done it all',
  'hbui.Achievements.lockedEmptyText': 'There is no achievement left that you have not unlocked.',
  'hbui.Achievements.completedEmptyTitle': 'Nothing unlocked yet',
  'hbui.Achievements.completedEmptyText':
    'Go out and play: the first achievement may be nearer than you think.',
  'hbui.Achievements.narration.title': 'Achievements',
  'hbui.Achievements.narration.loadingMessage': 'Your achievements are loading',
  'hbui.Achievements.narration.tab': '%1, block %2 of %3',
  'hbui.Achievements.narration.selected': 'Selected',
}
