/**
 * Names the back button in English, shorter to the eye than to the ear.
 */
export default {
  'hbui.BackButton.back': 'Back',
  'hbui.BackButton.narrationGoBack': 'Go back',
  'hbui.BackButton.narrationComponentType': 'Button',
}
