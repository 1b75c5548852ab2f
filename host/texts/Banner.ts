/**
 * Gives the reader its words for a banner: “Text box” in place of `%1` makes “Text box with a
 * close button”.
 */
export default {
  'hbui.Banner.closeButtonNarrationHint': '%1 with a close button',
  'hbui.Banner.narrationComponentTypeTextBox': 'Text box',
}
