/**
 * Supplies the texts for choosing a picture for a story and for deleting pictures. Wording that
 * depends on the number has a 'single' and a 'plural' key, and the caller has to pick by count.
 * The delete label keeps its slot in both, so 1 gives 'Delete 1 picture' and 4 gives 'Delete 4
 * pictures'; the title of the confirmation uses the number only in the plural. The confirmation
 * says that deletion is final. Its keys begin with hbui.VantalsStories, a prefix that several
 * other text modules share.
 */
export default {
  'hbui.VantalsNewStoryImageSelectRoute.selectScreenshot': 'Choose a picture',
  'hbui.VantalsNewStoryImageSelectRoute.selectAScreenshot': 'Choose a picture',
  'hbui.VantalsNewStoryImageSelectRoute.group': 'Group',
  'hbui.VantalsNewStoryImageSelectRoute.selectImage': 'Choose',
  'hbui.VantalsNewStoryImageSelectRoute.screenshot': 'Screenshot',
  'hbui.VantalsNewStoryImageSelectRoute.isSelected': 'Chosen',
  'hbui.VantalsNewStoryImageSelectRoute.notSelected': 'Not chosen',
  'hbui.VantalsNewStoryImageSelectRoute.screenshotEnumeration': '%1 of %2',
  'hbui.VantalsNewStoryImageSelectRoute.screenshotTaken': 'Taken on %1',
  'hbui.VantalsNewStoryImageSelectRoute.cancel': 'Cancel',
  'hbui.VantalsNewStoryImageSelectRoute.select': 'Select',
  'hbui.VantalsNewStoryImageSelectRoute.deleteScreenshotsLabel.single': 'Delete %1 picture',
  'hbui.VantalsNewStoryImageSelectRoute.deleteScreenshotsLabel.plural': 'Delete %1 pictures',
  'hbui.VantalsNewStoryImageSelectRoute.noScreenshotsMessageTitle': 'No pictures yet',
  'hbui.VantalsNewStoryImageSelectRoute.noScreenshotsMessageBody':
    'Take a screenshot while you play, and it will be here.',

  'hbui.VantalsStories.DeleteScreenshotsModal.title.single': 'Delete this picture?',
  'hbui.VantalsStories.DeleteScreenshotsModal.title.plural': 'Delete %1 pictures?',
  'hbui.VantalsStories.DeleteScreenshotsModal.message.single':
    'It goes from this device and can’t be brought back.',
  'hbui.VantalsStories.DeleteScreenshotsModal.message.plural':
    'They go from this device and can’t be brought back.',
  'hbui.VantalsStories.DeleteScreenshotsModal.buttonLabel.single': 'Delete it',
  'hbui.VantalsStories.DeleteScreenshotsModal.buttonLabel.plural': 'Delete them',
  'hbui.VantalsStories.DeleteScreenshotsModal.goBack': 'Go back',
}
