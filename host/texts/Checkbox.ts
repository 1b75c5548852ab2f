/**
 * Gives the checkbox its English type, action and two states.
 */
export default {
  'hbui.Checkbox.toggle': 'Toggle',
  'hbui.Checkbox.elementType': 'Checkbox',
  'hbui.Checkbox.labelChecked': 'Checked',
  'hbui.Checkbox.labelUnChecked': 'Unchecked',
}
