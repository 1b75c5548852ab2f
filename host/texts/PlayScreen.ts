export default {
  'hbui.PlayScreen.title': 'Play',
  'hbui.PlayScreen.allWorlds': 'Worlds (%1)',
  'hbui.PlayScreen.vantals': 'Vantals',
  'hbui.PlayScreen.servers': 'Servers',
  'hbui.PlayScreen.narration.title': 'Worlds, vantals and servers',
  'hbui.PlayScreen.friendsDrawerShortcut': 'Press %1 to open the friends drawer',
  'hbui.PlayScreen.mobileFriendsDrawerNarration':
    'The friends button at the top opens the friends drawer',

  'hbui.PlayScreen.allWorlds.emptyStateTitle': 'You have no worlds yet',
  'hbui.PlayScreen.allWorlds.emptyStateText': 'Create your first world, and it will be here.',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.createNewWorld': 'Create new world',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.createNewWorldNarration':
    'Opens the settings of a new world',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.createFromTemplate': 'Create from template',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.createFromTemplateNarration':
    'Opens worlds that others have prepared',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.importWorld': 'Import world',
  'hbui.PlayScreen.AllWorldsTab.ButtonHeader.importWorldNarration': 'Asks for a file',
  'hbui.PlayScreen.ButtonHeader.narration.buttonSiblings': '%1 of %2',

  'hbui.PlayScreen.layoutButton.toggleGrid': 'Show as grid',
  'hbui.PlayScreen.layoutButton.toggleList': 'Show as list',
  'hbui.PlayScreen.layoutButton.componentRole': 'Button',
  'hbui.PlayScreen.layoutButton.toggleGridHint': 'Your worlds are in a list',
  'hbui.PlayScreen.layoutButton.toggleListHint': 'Your worlds are in a grid',
  'hbui.PlayScreen.layoutButton.toggledLayout': 'Layout changed',
  'hbui.PlayScreen.layoutButton.worldsInGrid': 'Your worlds are now in a grid',
  'hbui.PlayScreen.layoutButton.worldsInList': 'Your worlds are now in a list',
  'hbui.PlayScreen.layoutButton.pressToList': 'Press again for a list',
  'hbui.PlayScreen.layoutButton.pressToGrid': 'Press again for a grid',

  'hbui.PlayScreen.templateScreenNotAvailableInPreview.title': 'No templates in previews',
  'hbui.PlayScreen.templateScreenNotAvailableInPreview.text':
    'Templates are not part of preview versions of the game.',
  'hbui.PlayScreen.templateScreenNotAvailableInPreview.close': 'Close',

  'hbui.PlayScreen.storageBanner.externalStorageWarningText':
    'Your worlds are on external storage. Keep it connected while you play.',
  'hbui.PlayScreen.storageBanner.manageStorageLink': 'Manage storage',
  'hbui.PlayScreen.storageBanner.changeStorageText': 'There are worlds on your other storage.',
  'hbui.PlayScreen.storageBanner.changeStorageLink': 'Change storage',
  'hbui.PlayScreen.storageBanner.alternativeStorageWorldsHiddenText':
    'The worlds on your external storage are not shown.',
  'hbui.PlayScreen.storageBanner.localWorldsHiddenText':
    'The worlds on the device itself are not shown.',
  'hbui.PlayScreen.outdatedOrRetailWorldsBanner.retail.text':
    'Missing a world? It may belong to an older version of the game.',
  'hbui.PlayScreen.outdatedOrRetailWorldsBanner.preview.text':
    'Missing a world? Previews do not show the worlds of the full game.',
  'hbui.PlayScreen.outdatedOrRetailWorldsBanner.previewPS5.text':
    'Missing a world? It may belong to an older version or to the full game.',
  'hbui.PlayScreen.outdatedOrRetailWorldsBanner.link': 'Look into your storage',

  'hbui.PlayScreen.designPreviewTitle': 'This is a first look at our new design',
  'hbui.PlayScreen.designPreviewDescription':
    'Tell us what you think of it, or go back to the screen that you know.',
  'hbui.PlayScreen.designPreviewShortDescription': 'This is a first look at our new design',
  'hbui.PlayScreen.designPreviewInputLegend': 'Select',
  'hbui.PlayScreen.feedbackButton': 'Give feedback',
  'hbui.PlayScreen.optOutButton': 'Use the old design',

  'hbui.PlayScreen.noInternetMessage.title': 'You are offline',

  'hbui.PlayScreen.zentroPermissionMessage.title': 'Your settings keep you offline',
  'hbui.PlayScreen.zentroPermissionMessage.text':
    'The online-safety settings of your account do not allow multiplayer. You can change them on the web.',
  'hbui.PlayScreen.zentroPermissionMessage.parentalText':
    'A parent has to allow multiplayer for your account. They can do so on the web.',
  'hbui.PlayScreen.zentroPermissionMessage.helpButton': 'How to change this',

  'hbui.PlayScreen.notLoggedInWarning.message.vantals':
    'Sign in to play in worlds that are always open.',
  'hbui.PlayScreen.notLoggedInWarning.message.vantals.PS_NS':
    'Sign in with a Halvern account to play in worlds that are always open.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers': 'Sign in to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers.PS_NS':
    'Sign in with a Halvern account to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.servers.NS':
    'Sign in with a Halvern account and a membership of your console to play on servers.',
  'hbui.PlayScreen.notLoggedInWarning.message.templates': 'Sign in to see all templates.',
  'hbui.PlayScreen.notLoggedInWarning.message.templates.PS_NS':
    'Sign in with a Halvern account to see all templates.',
  'hbui.PlayScreen.notLoggedInWarning.loginLink': 'Sign in',
}
