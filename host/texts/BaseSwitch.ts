/**
 * Words the switch in English: its states, its type and its action.
 */
export default {
  'hbui.BaseSwitch.on': 'On',
  'hbui.BaseSwitch.off': 'Off',
  'hbui.BaseSwitch.elementType': 'Switch',
  'hbui.BaseSwitch.narrationDisabled': 'Disabled',
  'hbui.BaseSwitch.toggle': 'Toggle',
}
