/**
 * Holds the one label that a description list puts on progress.
 */
export default {
  'hbui.DescriptionList.progressLabel': 'Progress',
}
