/**
 * Gives the role that narration speaks for a hero item.
 */
export default {
  'hbui.HeroItem.role': 'Text block',
}
