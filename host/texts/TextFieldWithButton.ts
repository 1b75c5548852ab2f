/**
 * Tells the player that a button sits beside the text field, which sight alone would otherwise
 * show.
 */
export default {
  'hbui.TextFieldWithButton.navigationHint': 'There is a button beside the field.',
}
