/**
 * Labels the buttons of the navigation bar twice, once as an input hint and once for narration.
 * The spoken form repeats the name and adds the type after a spaced full stop, so renaming a
 * button means changing both strings.
 */
export default {
  'hbui.NavigationBarLayout.MenuButton.inputLegend': 'Menu',
  'hbui.NavigationBarLayout.MenuButton.narration': 'Menu . Button',
  'hbui.NavigationBarLayout.DebugButton.inputLegend': 'Developer Tools',
  'hbui.NavigationBarLayout.DebugButton.narration': 'Developer Tools . Button',
  'hbui.NavigationBarLayout.DeleteButton.inputLegend': 'Delete',
  'hbui.NavigationBarLayout.DeleteButton.narration': 'Delete . Button',
  'hbui.NavigationBarLayout.FriendsButton.inputLegend': 'Friends',
  'hbui.NavigationBarLayout.FriendsButton.narration': 'Friends . Button',
  'hbui.NavigationBarLayout.FriendsButton.friends': 'Friends',
}
