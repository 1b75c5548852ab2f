/**
 * Names and describes a story text for narration, with the author going into the slot of the hint.
 */
export default {
  'hbui.SideStoryPostContainer.name': 'Story',
  'hbui.SideStoryPostContainer.role': 'Text',
  'hbui.SideStoryPostContainer.hint': 'By %1',
}
