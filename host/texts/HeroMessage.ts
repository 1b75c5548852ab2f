/**
 * Tells the position of a button among its siblings, as in "2 of 3".
 */
export default {
  'hbui.HeroMessage.buttonEnumeration': '%1 of %2',
}
