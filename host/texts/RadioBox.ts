export default {
  'hbui.RadioBox.selected': 'Selected',
  'hbui.RadioBox.disabled': 'Disabled',
  'hbui.RadioBox.count': '%1 of %2',
}
