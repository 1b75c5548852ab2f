/**
 * Serves dialogs in general; in the percentage only the first sign belongs to the placeholder, so
 * 40 gives "40%".
 */
export default {
  'hbui.Modal.narrationModalComponentType': 'Dialog',
  'hbui.Modal.progressPercentage': '%1%',
  'hbui.Modal.backInputLegend': 'Back',
  'hbui.Modal.backNarration': 'Back button',
  'hbui.Modal.select': 'Select',
}
