/**
 * Supplies a link's input hint and its spoken type, which is "Button", not "Link".
 */
export default {
  'hbui.Link.open': 'Open',
  'hbui.Link.narrationComponentType': 'Button',
}
