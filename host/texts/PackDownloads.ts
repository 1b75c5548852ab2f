/**
 * Asks before downloading the packs that a world needs, follows the download, and explains
 * failures. One missing pack and several have separate texts, but both take a single %1, so
 * several names must be joined beforehand, as in "Castles, Rivers". The size lines contain no
 * unit, so the value has to bring its own: "12 MB" gives "Download: 12 MB". Unpacking is announced
 * as something that can't be stopped, which holds only if no cancel is offered then. A missing
 * template has a second sentence that offers removing its packs as another way out.
 */
export default {
  'hbui.CreateNewWorld.packDownloadModal.confirmationTitleAlt': 'This world needs more',
  'hbui.CreateNewWorld.packDownloadModal.confirmationBody':
    'It was made with %1, which is not on this device. Download it to play.',
  'hbui.CreateNewWorld.packDownloadModal.confirmationBodyMultiple':
    'It was made with packs that are not on this device: %1. Download them to play.',
  'hbui.CreateNewWorld.packDownloadModal.confirmationBodyPackSize': 'Download: %1',
  'hbui.CreateNewWorld.packDownloadModal.confirmationBodyAvailableSize': 'Free on this device: %1',
  'hbui.CreateNewWorld.packDownloadModal.confirmationDownloadButton': 'Download and play',
  'hbui.CreateNewWorld.packDownloadModal.confirmationCancelButton': 'Cancel',
  'hbui.CreateNewWorld.packDownloadModal.downloadingProgressLabel': 'Downloading',
  'hbui.CreateNewWorld.packDownloadModal.importingProgressLabel':
    'Unpacking. This can’t be stopped.',

  'hbui.CreateNewWorld.resourcePacks.downloadWorldTemplateNoInternetTitle':
    'The template is missing',
  'hbui.CreateNewWorld.resourcePacks.downloadWorldTemplateNoInternetMsg':
    'This world was made from a template that could not be downloaded. Check your connection.',
  'hbui.CreateNewWorld.resourcePacks.downloadWorldTemplateMsgRemovePacks':
    'Or remove its packs in the settings of the world.',
  'hbui.CreateNewWorld.resourcePacks.downloadNoInternetTitle': 'The download failed',
  'hbui.CreateNewWorld.resourcePacks.connectionFailedBody':
    'There is no connection to the internet. Check it and try again.',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleDeviceTitle': 'Too much for this device',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleDeviceBody':
    'The pack would slow the game down here, so it was not downloaded.',
  'hbui.CreateNewWorld.resourcePacks.errorUnknownTitle': 'Something went wrong',
  'hbui.CreateNewWorld.resourcePacks.errorUnknownBody':
    'The pack can’t be used right now. Try again in a moment.',
  'hbui.CreateNewWorld.resourcePacks.goBackButton': 'Go back',
}
