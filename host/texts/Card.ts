/**
 * Has the reader call a card a button.
 */
export default {
  'hbui.Card.narrationComponentTypeButton': 'Button',
}
