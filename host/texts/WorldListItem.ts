/**
 * Labels a world's row in a list, for the screen and for narration. Size and last-saved time are
 * spoken with their value in place of %1, and the row's position is counted separately from that
 * of its buttons.
 */
export default {
  'hbui.WorldListItem.play': 'Play',
  'hbui.WorldListItem.edit': 'Edit',
  'hbui.WorldListItem.narration.componentRole': 'World',
  'hbui.WorldListItem.narration.listLengthContext': '%1 of %2',
  'hbui.WorldListItem.narration.play': 'Play',
  'hbui.WorldListItem.narration.edit': 'Edit',
  'hbui.WorldListItem.narration.button': 'Button',
  'hbui.WorldListItem.narration.buttonSiblings': 'Button %1 of %2',
  'hbui.WorldListItem.narration.worldSize': 'Size %1',
  'hbui.WorldListItem.narration.lastSaved': 'Last saved %1',
}
