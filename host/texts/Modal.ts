export default {
  'hbui.Modal.narrationModalComponentType': 'Dialog',
  'hbui.Modal.progressPercentage': '%1%',
}
