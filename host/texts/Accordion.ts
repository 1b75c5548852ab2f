/**
 * Gives the accordion its English texts, with its state (Open, Closed) worded apart from the
 * action (Open, Close).
 */
export default {
  'hbui.Accordion.narrationCountLabel': '%1, %2',
  'hbui.Accordion.narrationComponentType': 'Section',
  'hbui.Accordion.stateExpanded': 'Open',
  'hbui.Accordion.stateCollapsed': 'Closed',
  'hbui.Accordion.openInputLegend': 'Open',
  'hbui.Accordion.closeInputLegend': 'Close',
}
