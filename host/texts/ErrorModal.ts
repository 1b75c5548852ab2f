/**
 * Explains a failed screen and announces the return to the previous one, with a button for it.
 */
export default {
  'hbui.ErrorModal.title': 'Something went wrong',
  'hbui.ErrorModal.goingBack':
    'This screen ran into a problem. You will be back on the previous screen in a moment.',
  'hbui.ErrorModal.goBack': 'Go back',
}
