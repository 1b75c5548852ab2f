/**
 * Narrates a group of options: the group's type, an option's position, and whether it is selected,
 * unselected or disabled.
 */
export default {
  'hbui.Toggle.narrationComponentType': 'Toggles',
  'hbui.Toggle.narrationOptionType': 'Option',
  'hbui.Toggle.narrationSelected': 'Selected',
  'hbui.Toggle.narrationUnselected': 'Not selected',
  'hbui.Toggle.narrationDisabled': 'Disabled',
  'hbui.Toggle.count': '%1 of %2',
  'hbui.Toggle.select': 'Select',
}
