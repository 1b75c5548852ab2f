/**
 * Narrates a menu entry in the navigation pane by type, position and action.
 */
export default {
  'hbui.SlidingNavigationPane.Menu.elementType': 'Button',
  'hbui.SlidingNavigationPane.Menu.enumeration': '%1 of %2',
  'hbui.SlidingNavigationPane.Menu.select': 'Select',
}
