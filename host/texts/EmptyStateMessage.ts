/**
 * Supplies the spoken role of an empty-state message and the input hint for its button.
 */
export default {
  'hbui.EmptyStateMessage.narrationTextBlock': 'Text block',
  'hbui.EmptyStateMessage.buttonSelectInputLegend': 'Select',
}
