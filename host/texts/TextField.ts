/**
 * Gives a text field its narrated type and the words for being disabled or empty.
 */
export default {
  'hbui.TextField.narrationComponentType': 'Text field',
  'hbui.TextField.disabled': 'Disabled',
  'hbui.TextField.empty': 'Empty',
}
