/**
 * Supplies the English texts of the screenshot gallery as a flat map from full dotted key to text.
 * The keys fall into three groups by prefix: the gallery with its sorting and filter labels, the
 * single card, and the message for an empty gallery. %1, %2 and %3 are slots for values, so an
 * edited text must keep them: with 3 and 12, '%1 of %2' reads '3 of 12', and with a title, 3 and
 * 12 the header reads 'Title (3/12)'. Some texts occur under two keys, such as 'Featured' for the
 * label and for the narration, and have to be changed in both places to stay alike.
 */
export default {
  'hbui.ScreenshotGalleryContainer.newestFirst': 'Newest first',
  'hbui.ScreenshotGalleryContainer.oldestFirst': 'Oldest first',
  'hbui.ScreenshotGalleryContainer.optionsEnumeration': '%1 of %2',
  'hbui.ScreenshotGalleryContainer.showAll': 'All (%1)',
  'hbui.ScreenshotGalleryContainer.showcased': 'Showcased (%1)',
  'hbui.ScreenshotGalleryContainer.featured': 'Featured (%1)',
  'hbui.ScreenshotGalleryContainer.unmarked': 'Unmarked (%1)',
  'hbui.ScreenshotGalleryContainer.headerTextWithNumbers': '%1 (%2/%3)',

  'hbui.ScreenshotGalleryItem.screenshotInputLegend': 'Open',
  'hbui.ScreenshotGalleryItem.featured': 'Featured',
  'hbui.ScreenshotGalleryItem.showcased': 'Showcased',
  'hbui.ScreenshotGalleryItem.narration.cardRole': 'Screenshot',
  'hbui.ScreenshotGalleryItem.narration.featured': 'Featured',
  'hbui.ScreenshotGalleryItem.narration.enumeration': '%1 of %2',

  'hbui.ScreenshotGalleryError.emptyGalleryTitle': 'No screenshots yet',
  'hbui.ScreenshotGalleryError.emptyGalleryMessage':
    'Take one while you play, and it will be here. If you can’t, the settings of your account may not allow it.',
  'hbui.ScreenshotGalleryError.learnMore': 'Learn more',
}
