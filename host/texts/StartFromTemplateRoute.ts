/**
 * Supplies the texts for starting a world from a template. The side menu leads to three sections,
 * for the pass, featured creators and owned templates, and each has its own role, title,
 * description, link and offline message. Owned templates also get sorting, filters with a count,
 * and an empty state; their desktop description mentions imports, the general one only purchases.
 * The modal texts follow a template from starting the download through downloading to unpacking,
 * with separate errors for a failed download and other failures. Template cards have a prefix of
 * their own, and their rating has a fixed scale: 4 gives 'Rated 4 of 5'.
 */
export default {
  'hbui.StartFromTemplateRoute.title': 'Start from a template',

  'hbui.StartFromTemplateRoute.SideMenu.trovel': 'Trovel Pass',
  'hbui.StartFromTemplateRoute.SideMenu.featured': 'Featured creators',
  'hbui.StartFromTemplateRoute.SideMenu.ownedByMe': 'My templates (%1)',
  'hbui.StartFromTemplateRoute.SideMenu.inputLegend': 'Select',

  'hbui.StartFromTemplateRoute.Trovel.role': 'Templates',
  'hbui.StartFromTemplateRoute.Trovel.title': 'Templates of the Trovel Pass',
  'hbui.StartFromTemplateRoute.Trovel.description':
    'All of these come with your pass: choose one, and build on.',
  'hbui.StartFromTemplateRoute.Trovel.descriptionLink': 'See more in the store',
  'hbui.StartFromTemplateRoute.Trovel.noInternetMessage':
    'The templates of the Trovel Pass are there again when you are online.',
  'hbui.StartFromTemplateRoute.Trovel.NoTemplatesMessage.title': 'No templates in this store',
  'hbui.StartFromTemplateRoute.Trovel.NoTemplatesMessage.description':
    'This game is connected to a store for testing, which has no Trovel Pass.',
  'hbui.StartFromTemplateRoute.Trovel.NoTemplatesMessage.button': 'Change the store',
  'hbui.StartFromTemplateRoute.Trovel.MoreTemplatesMessage.title': 'Looking for something else?',
  'hbui.StartFromTemplateRoute.Trovel.MoreTemplatesMessage.description':
    'There are many more templates in the Trovel Pass.',
  'hbui.StartFromTemplateRoute.Trovel.MoreTemplatesMessage.button': 'See more templates',
  'hbui.StartFromTemplateRoute.Trovel.MoreTemplatesMessage.button.hint': 'Opens the store',
  'hbui.StartFromTemplateRoute.Trovel.MoreTemplatesMessage.inputLegend': 'See more',

  'hbui.StartFromTemplateRoute.Featured.role': 'Templates',
  'hbui.StartFromTemplateRoute.Featured.title': 'Featured creators',
  'hbui.StartFromTemplateRoute.Featured.description':
    'Worlds that others have made, ready for your own ideas.',
  'hbui.StartFromTemplateRoute.Featured.descriptionLink': 'Meet them all in the store',
  'hbui.StartFromTemplateRoute.Featured.noInternetMessage':
    'The templates of featured creators are there again when you are online.',

  'hbui.StartFromTemplateRoute.OwnedByMe.role': 'Templates',
  'hbui.StartFromTemplateRoute.OwnedByMe.title': 'My templates',
  'hbui.StartFromTemplateRoute.OwnedByMe.description': 'All templates that you have bought.',
  'hbui.StartFromTemplateRoute.OwnedByMe.descriptionDesktop':
    'All templates that you have bought or imported.',
  'hbui.StartFromTemplateRoute.OwnedByMe.descriptionLink': 'Import a template',
  'hbui.StartFromTemplateRoute.OwnedByMe.noInternetMessage':
    'You have no templates on this device. Go online to get some from the store.',
  'hbui.StartFromTemplateRoute.OwnedByMe.importButtonOffline': 'Import a template',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.nameAZ': 'Name A–Z',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.nameZA': 'Name Z–A',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.showAll': 'All (%1)',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.marketplace': 'Bought (%1)',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.downloaded': 'Downloaded (%1)',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.imported': 'Imported (%1)',
  'hbui.StartFromTemplateRoute.OwnedByMe.Filters.importButton': 'Import',
  'hbui.StartFromTemplateRoute.OwnedByMe.noContentMessage.title': 'No templates yet',
  'hbui.StartFromTemplateRoute.OwnedByMe.noContentMessage.message':
    'A template is a world that somebody has begun for you. The store has many of them.',
  'hbui.StartFromTemplateRoute.OwnedByMe.noContentMessage.goToMarketplaceButton': 'Go to the store',
  'hbui.StartFromTemplateRoute.OwnedByMe.noContentMessage.importButton': 'Import a template',
  'hbui.StartFromTemplateRoute.OwnedByMe.downloadUnavailableModal.title': 'You are offline',
  'hbui.StartFromTemplateRoute.OwnedByMe.downloadUnavailableModal.message':
    'This template is not on your device. Go online to download it.',
  'hbui.StartFromTemplateRoute.OwnedByMe.downloadUnavailableModal.goBack': 'Go back',

  'hbui.StartFromTemplateRoute.useTemplateOperations.importNotification':
    'The template is there. Look for it among yours.',

  'hbui.StartFromTemplateRoute.InitializationModal.title': 'Starting the download',
  'hbui.StartFromTemplateRoute.InitializationModal.message': 'Just a moment…',
  'hbui.StartFromTemplateRoute.DownloadModal.title': 'Downloading the template',
  'hbui.StartFromTemplateRoute.InstallModal.title': 'Unpacking the template',
  'hbui.StartFromTemplateRoute.ErrorModal.downloadFailed.title': 'Download failed',
  'hbui.StartFromTemplateRoute.ErrorModal.downloadFailed.message':
    'The template could not be downloaded. Check your connection, and try again.',
  'hbui.StartFromTemplateRoute.ErrorModal.somethingWentWrong.title': 'Something went wrong',
  'hbui.StartFromTemplateRoute.ErrorModal.somethingWentWrong.message':
    'The template can’t be used right now. Try again in a little while.',
  'hbui.StartFromTemplateRoute.ErrorModal.close': 'Close',

  'hbui.TemplateCard.creator': 'By %1',
  'hbui.TemplateCard.start': 'Start',
  'hbui.TemplateCard.rate': 'Rate',
  'hbui.TemplateCard.imported': 'Imported',
  'hbui.TemplateCard.rating': 'Rated %1 of 5',
  'hbui.TemplateCard.enumeration': '%1 of %2',
  'hbui.TemplateCard.button': 'Button',
}
