export default {
  'hbui.PlayScreen.outOfStorageModal.title': 'Your storage is almost full',
  'hbui.PlayScreen.outOfStorageModal.body':
    'A running world needs room to save. Delete something that you no longer need, then start it again.',
  'hbui.PlayScreen.outOfStorageModal.close': 'Got it',
  'hbui.PlayScreen.outOfStorageModal.closeInputLegend': 'Close',

  'hbui.PlayScreen.nonMultiplayerSkinModal.title': 'Others can’t see your skin',
  'hbui.PlayScreen.nonMultiplayerSkinModal.body':
    'Your skin can’t be shown on other platforms, so nobody from there can join you.',
  'hbui.PlayScreen.nonMultiplayerSkinModal.continueAction': 'Play anyway',
  'hbui.PlayScreen.nonMultiplayerSkinModal.changeAction': 'Change skin',

  'hbui.PlayScreen.experimentalWorldLoadingModal.title': 'This world has experiments',
  'hbui.PlayScreen.experimentalWorldLoadingModal.bodyFirstParagraph':
    'It was last played in an older version of the game, and its experiments may have changed since.',
  'hbui.PlayScreen.experimentalWorldLoadingModal.bodySecondParagraph':
    'Parts of the world may break. Make a copy first if you want to be safe.',
  'hbui.PlayScreen.experimentalWorldLoadingModal.goBackButtonText': 'Go back',
  'hbui.PlayScreen.experimentalWorldLoadingModal.back': 'Go back',
  'hbui.PlayScreen.experimentalWorldLoadingModal.loadWorld': 'Play anyway',
  'hbui.PlayScreen.experimentalWorldLoadingModal.action': 'Play',

  'hbui.PlayScreen.updateWorldModal.title': 'This world gets an update',
  'hbui.PlayScreen.updateWorldModal.body':
    'It comes from an older version of the game. Once it has been updated, it can’t go back.',
  'hbui.PlayScreen.updateWorldModal.checkboxTitle': 'Keep a copy of the old world',
  'hbui.PlayScreen.updateWorldModal.action': 'Update and play',

  'hbui.PlayScreen.copyingWorldModal.title': 'Copying your world',
  'hbui.PlayScreen.copyingWorldModal.body': 'It starts as soon as the copy is safe.',

  'hbui.PlayScreen.insufficientDiskSpaceModal.title': 'No room for a copy',
  'hbui.PlayScreen.insufficientDiskSpaceModal.body':
    'Your world was neither copied nor started. Make some room, then try again.',
  'hbui.PlayScreen.insufficientDiskSpaceModal.action': 'Got it',
  'hbui.PlayScreen.insufficientDiskSpaceModal.secondaryAction': 'Manage storage',

  'hbui.PlayScreen.unknownErrorModal.title': 'The copy failed',
  'hbui.PlayScreen.unknownErrorModal.body': 'Your world was not started, and is as it was.',
  'hbui.PlayScreen.unknownErrorModal.errorCode': 'Error code: %1',
  'hbui.PlayScreen.unknownErrorModal.action': 'Close',

  'hbui.PlayScreen.unexpectedLaunchErrorModal.title': 'Your world didn’t start',
  'hbui.PlayScreen.unexpectedLaunchErrorModal.body':
    'The game could not find it. Restart the game and try again.',
  'hbui.PlayScreen.unexpectedLaunchErrorModal.body2': 'Error code: %1',
  'hbui.PlayScreen.unexpectedLaunchErrorModal.close': 'Close',

  'hbui.PlayScreen.cloudSyncWorldProgressModal.title': 'Fetching your world from the cloud',
  'hbui.PlayScreen.cloudSyncWorldConnectionError.title': 'Your world is still in the cloud',
  'hbui.PlayScreen.cloudSyncWorldConnectionError.text':
    'It could not be fetched. Check your connection and try again.',
  'hbui.PlayScreen.cloudSyncWorldConnectionError.close': 'Close',

  'hbui.PlayScreen.importWorldProgressModal.title': 'Importing a world',
  'hbui.PlayScreen.importWorldProgressModal.body': 'You will find it among your worlds.',
  'hbui.PlayScreen.importWorldErrorModal.unknownError.title': 'The import failed',
  'hbui.PlayScreen.importWorldErrorModal.unknownError.body':
    'The file could not be read as a world. Try another one.',
  'hbui.PlayScreen.importWorldErrorModal.close': 'Close',

  'hbui.FriendsDrawer.joinFriendServerErrorModal.blockedByVersion.title': 'Not the same version',
  'hbui.FriendsDrawer.joinFriendServerErrorModal.blockedByVersion.message':
    'You and your friend need the same version of the game. Update yours, or ask your friend to.',
  'hbui.FriendsDrawer.joinFriendServerErrorModal.UnknownError.title': 'You can’t join this world',
  'hbui.FriendsDrawer.joinFriendServerErrorModal.UnknownError.message':
    'Something went wrong on the way. Try again in a moment.',
  'hbui.FriendsDrawer.joinFriendServerErrorModal.cancel': 'Close',
}
