/**
 * Labels a world's card and its buttons, with separate narration keys even where the words match
 * the visible ones. Two counters differ in scope: the card's place in the grid, and a button's
 * place among its siblings, as in "Button 1 of 2".
 */
export default {
  'hbui.WorldCard.play': 'Play',
  'hbui.WorldCard.edit': 'Edit',
  'hbui.WorldCard.button': 'Button',
  'hbui.WorldCard.narration.componentRole': 'World',
  'hbui.WorldCard.narration.gridAmountContext': '%1 of %2',
  'hbui.WorldCard.narration.play': 'Play',
  'hbui.WorldCard.narration.edit': 'Edit',
  'hbui.WorldCard.narration.buttonSiblings': 'Button %1 of %2',
}
