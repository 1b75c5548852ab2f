/**
 * Maps localization keys to the English words of the dialogs around a new world: failed creation,
 * hardcore, deletion, leaving, and packs that can't be used as they are. Key names are a poor
 * guide to what a button says: continueButton of deleteWorldModal keeps the world,
 * removeInputLegend of resourcePacksPlatformLockedModal reads 'Activate', and
 * behaviorPacksRemoveModal also asks about adding a pack. The placeholders %1 and %2 stand for
 * packs; the singular message has one and the plural has two, so a rewording must keep their
 * number. A key may stand in only one file of this folder.
 */
export default {
  'hbui.CreateNewWorld.createWorldError.notEnoughStorage.title': 'No room for another world',
  'hbui.CreateNewWorld.createWorldError.notEnoughStorage.message':
    'This device is full. Delete something you no longer need, then create your world. Your settings stay as they are.',
  'hbui.CreateNewWorld.createWorldError.close': 'Go back',

  'hbui.CreateNewWorld.createOnVantalsError.unassignedDevVersion.title':
    'This Vantal has no version yet',
  'hbui.CreateNewWorld.createOnVantalsError.unassignedDevVersion.message':
    'A Vantal that is not for sale runs the version of the game that you choose for it.',
  'hbui.CreateNewWorld.createOnVantalsError.unassignedDevVersion.message2':
    'Choose one under the developer options of the Vantal.',
  'hbui.CreateNewWorld.createOnVantalsError.memberOfTooManyVantals.title': 'Too many Vantals',
  'hbui.CreateNewWorld.createOnVantalsError.memberOfTooManyVantals.message':
    'You can’t be a member of any more. Leave one of them, then try again.',
  'hbui.CreateNewWorld.createOnVantalsError.cannotConnectToVantal.title':
    'The Vantal can’t be reached',
  'hbui.CreateNewWorld.createOnVantalsError.cannotConnectToVantal.message':
    'Check your connection and try again in a few minutes.',
  'hbui.CreateNewWorld.createOnVantalsError.crossPlatformRestricted.title':
    'You play on your own platform only',
  'hbui.CreateNewWorld.createOnVantalsError.crossPlatformRestricted.message':
    'A Vantal is open to players from everywhere, and your account does not allow that.',
  'hbui.CreateNewWorld.createOnVantalsError.crossPlatformRestricted.message2':
    'You can change this in the settings of your platform.',
  'hbui.CreateNewWorld.createOnVantalsError.unknown.title': 'The world was not created',
  'hbui.CreateNewWorld.createOnVantalsError.unknown.message':
    'Something went wrong. Your settings are still here, so you can try again.',
  'hbui.CreateNewWorld.createOnVantalsError.close': 'Go back',

  'hbui.CreateNewWorld.hardcoreModeWorldModal.title': 'Create a hardcore world?',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.body': 'You have one life, and your world has too:',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.bodyListItem1':
    'The difficulty is hard, and cheats are off.',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.bodyListItem2':
    'When you die you can only look around.',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.bodyListItem3': 'None of this can be changed later.',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.doNotShowAgain': 'Don’t show this again',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.createWorld': 'Create world',
  'hbui.CreateNewWorld.hardcoreModeWorldModal.goBack': 'Go back',

  'hbui.CreateNewWorld.leavingCNWForMarketplaceModal.title': 'Go to the store?',
  'hbui.CreateNewWorld.leavingCNWForMarketplaceModal.message':
    'You leave the settings of your new world. Come back and they are as you left them.',
  'hbui.CreateNewWorld.leavingCNWForMarketplaceModal.cancel': 'Stay here',
  'hbui.CreateNewWorld.leavingCNWForMarketplaceModal.continue': 'Go to the store',

  'hbui.CreateNewWorld.deleteWorldModal.title': 'Delete this world?',
  'hbui.CreateNewWorld.deleteWorldModal.message':
    'It will be gone for good, with everything that was built in it.',
  'hbui.CreateNewWorld.deleteWorldModal.continueButton': 'Keep it',
  'hbui.CreateNewWorld.deleteWorldModal.continueInputLegend': 'Keep it',
  'hbui.CreateNewWorld.deleteWorldModal.deleteButton': 'Delete',
  'hbui.CreateNewWorld.deleteWorldModal.deleteInputLegend': 'Delete',

  'hbui.CreateNewWorld.loseYourChangesModal.title': 'Leave without creating?',
  'hbui.CreateNewWorld.loseYourChangesModal.message':
    'Your world has not been created yet. If you leave now, its settings are lost.',
  'hbui.CreateNewWorld.loseYourChangesModal.continueButton': 'Keep editing',
  'hbui.CreateNewWorld.loseYourChangesModal.continueInputLegend': 'Keep editing',
  'hbui.CreateNewWorld.loseYourChangesModal.leaveButton': 'Leave',
  'hbui.CreateNewWorld.loseYourChangesModal.leaveInputLegend': 'Leave',

  'hbui.CreateNewWorld.optBackModal.title': 'Switch to the old screen?',
  'hbui.CreateNewWorld.optBackModal.message':
    'What you have changed here is not saved. You can come back to this screen at any time.',
  'hbui.CreateNewWorld.optBackModal.stayButton': 'Stay here',
  'hbui.CreateNewWorld.optBackModal.stayInputLegend': 'Stay',
  'hbui.CreateNewWorld.optBackModal.goBackButton': 'Use the old screen',
  'hbui.CreateNewWorld.optBackModal.goBackInputLegend': 'Switch',

  'hbui.CreateNewWorld.behaviorPacksRemoveModal.activateTitle': 'Add this pack?',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.messageActivate':
    'It changes how your world works. What it changes can’t be undone, even if you remove the pack later.',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.dontAddPackLabel': 'Leave it out',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.addPackLabel': 'Add pack',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.deactivateTitle': 'Remove this pack?',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.messageDeactivate':
    'Everything that came with it disappears from your world, for good.',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.keepLabel': 'Keep it',
  'hbui.CreateNewWorld.behaviorPacksRemoveModal.removeLabel': 'Remove pack',

  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.titleSingular':
    'A pack is in the way of multiplayer',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.titlePlural':
    'Some packs are in the way of multiplayer',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.messageSingular':
    '%1 works only on this platform. Remove it so that others can join.',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.messagePlural':
    '%1 and %2 work only on this platform. Remove them so that others can join.',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.removeButtonSingular':
    'Remove it and turn on multiplayer',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.removeButtonPlural':
    'Remove them and turn on multiplayer',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.removeInputLegend': 'Remove',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.goBackButton': 'Go back',
  'hbui.CreateNewWorld.multiplayerPlatformLockedModal.closeInputLegend': 'Go back',

  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.title': 'This pack is for playing alone',
  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.body':
    '%1 works only on this platform. Turn off multiplayer to use it.',
  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.turnOffMultiplayerAndApplyPackButton':
    'Turn off multiplayer and activate',
  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.removeInputLegend': 'Activate',
  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.goBackButton': 'Go back',
  'hbui.CreateNewWorld.resourcePacksPlatformLockedModal.closeInputLegend': 'Go back',

  'hbui.CreateNewWorld.resourcePacksDependencyWarningModal.title': 'This pack needs others',
  'hbui.CreateNewWorld.resourcePacksDependencyWarningModal.body':
    'It was made to work with packs that you don’t have. Without them, parts of it may be missing.',
  'hbui.CreateNewWorld.resourcePacksDependencyWarningModal.goBackButton': 'Go back',
  'hbui.CreateNewWorld.resourcePacksDependencyWarningModal.closeInputLegend': 'Go back',
  'hbui.CreateNewWorld.resourcePacksDependencyWarningModal.activatePackButton': 'Activate anyway',

  'hbui.CreateNewWorld.packDownloadModal.confirmationTitle': 'Download this pack?',
  'hbui.CreateNewWorld.packDownloadModal.confirmationBodyActivate':
    '%1 is not on this device yet. It is activated as soon as it is here.',
  'hbui.CreateNewWorld.packDownloadModal.confirmationDownloadAndActivateButton':
    'Download and activate',

  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleMemoryTitle': 'Not enough memory',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleMemoryBody':
    'This pack needs more memory than this device has.',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleRayTracingTitle': 'Ray tracing is missing',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleRayTracingBody':
    'This pack is made for devices with ray tracing, and this one has none.',
  'hbui.CreateNewWorld.resourcePacks.errorNoStoreTitle': 'The store can’t be reached',
  'hbui.CreateNewWorld.resourcePacks.errorNoStoreBody':
    'This pack comes from the store. Check your connection and try again.',
  'hbui.CreateNewWorld.resourcePacks.errorRequiredDependencyTitle': 'Another pack needs this one',
  'hbui.CreateNewWorld.resourcePacks.errorRequiredDependencyBody':
    'Remove the pack that builds on it first.',
  'hbui.CreateNewWorld.resourcePacks.errorFileAccessTitle': 'The pack can’t be opened',
  'hbui.CreateNewWorld.resourcePacks.errorFileAccessBody':
    'The game is not allowed to read its files. Install the pack again to mend this.',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleVersionTitle':
    'Made for another version of the game',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleVersionHighBody':
    'Update the game to use this pack.',
  'hbui.CreateNewWorld.resourcePacks.errorIncompatibleVersionLowBody':
    'This pack is too old for your version. Look for a newer one.',
  'hbui.CreateNewWorld.resourcePacks.errorIncompleteTitle': 'Part of the pack is missing',
  'hbui.CreateNewWorld.resourcePacks.errorIncompleteBody':
    'It was not copied completely. Install it again.',
  'hbui.CreateNewWorld.resourcePacks.errorUnsupportedFormatTitle': 'This is not a pack',
  'hbui.CreateNewWorld.resourcePacks.errorUnsupportedFormatBody':
    'The game can’t read files of this kind.',
  'hbui.CreateNewWorld.resourcePacks.errorReadingTitle': 'The pack can’t be read',
  'hbui.CreateNewWorld.resourcePacks.errorReadingBody':
    'Its manifest has a mistake. Ask the people who made the pack.',

  'hbui.CreateNewWorld.dlcCheckErrorModal.buttonSelectInputLegend': 'Select',
}
