/**
 * Gives the Back and Close buttons of a title bar a short legend and a longer narration that adds
 * the word 'button'.
 */
export default {
  'hbui.TitleBar.Buttons.Back.inputLegend': 'Back',
  'hbui.TitleBar.Buttons.Back.narration': 'Back button',
  'hbui.TitleBar.Buttons.Close.inputLegend': 'Close',
  'hbui.TitleBar.Buttons.Close.narration': 'Close button',
}
