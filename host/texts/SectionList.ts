/**
 * Narrates a section by name and position: 'Tools', 2 and 5 give 'Tools, section 2 of 5'.
 */
export default {
  'hbui.SectionList.groupNarration': '%1, section %2 of %3',
}
