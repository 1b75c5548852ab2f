/**
 * Gives the reader its English word for a button.
 */
export default {
  'hbui.Button.button': 'Button',
}
