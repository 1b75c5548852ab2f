/**
 * Gives a scrolling list its loading text and the type name used in narration.
 */
export default {
  'hbui.ScrollView.loadingState': 'Loading',
  'hbui.ScrollView.narrationScrollViewComponentType': 'Scrolling list',
}
