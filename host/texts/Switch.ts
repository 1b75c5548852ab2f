/**
 * Names a switch, its on, off and disabled states, and the action that flips it.
 */
export default {
  'hbui.Switch.elementType': 'Switch',
  'hbui.Switch.narrationDisabled': 'Disabled',
  'hbui.Switch.on': 'On',
  'hbui.Switch.off': 'Off',
  'hbui.Switch.toggle': 'Toggle',
}
