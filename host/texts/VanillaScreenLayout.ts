/**
 * Narrates a screen by its title: 'Settings' becomes 'Settings . Screen'.
 */
export default {
  'hbui.VanillaScreenLayout.narration.title': '%1 . Screen',
}
