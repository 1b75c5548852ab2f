/**
 * Words the dialogs around editing a world: progress while it is saved, copied or exported,
 * questions before a change, and errors. The keys carry two prefixes, so a search for only one of
 * them misses part of the dialogs. Several texts promise an outcome, such as that nothing is lost
 * when storage is full or that clearing player data can't be undone; they stay true only while the
 * code behind the dialogs behaves that way. Longer messages are split over two keys and need both
 * parts shown in order. The apostrophes are typographic, so they don't end the single-quoted
 * strings.
 */
export default {
  'hbui.CreateNewWorld.editWorldErrorModal.storageError.title': 'Your device is full',
  'hbui.CreateNewWorld.editWorldErrorModal.storageError.description':
    'There was no room to save. Nothing is lost: delete something you no longer need, then try again.',
  'hbui.CreateNewWorld.editWorldErrorModal.unexpectedError.title': 'That did not work',
  'hbui.CreateNewWorld.editWorldErrorModal.unexpectedError.description':
    'Something unexpected went wrong with this world. What was saved before is still there.',
  'hbui.CreateNewWorld.editWorldErrorModal.closeButton': 'Close',

  'hbui.EditWorld.exportingWorldModal.title': 'Exporting your world',
  'hbui.EditWorld.exportingWorldModal.content': 'This can take a while for a large world.',

  'hbui.CreateNewWorld.savingWorldModal.header': 'Saving your world',
  'hbui.CreateNewWorld.duplicateWorld.header': 'Copying %1',
  'hbui.CreateNewWorld.general.makingInfiniteWorldProgressModal': 'Taking the end away',

  'hbui.EditWorld.saveChangesModal.title': 'Save your changes?',
  'hbui.EditWorld.saveChangesModal.message':
    'You have changed the settings of this world. Without saving they go back to what they were.',
  'hbui.EditWorld.saveChangesModal.save': 'Save',
  'hbui.EditWorld.saveChangesModal.saveInputLegend': 'Save',
  'hbui.EditWorld.saveChangesModal.discard': 'Don’t save',
  'hbui.EditWorld.saveChangesModal.discardInputLegend': 'Don’t save',

  'hbui.EditWorld.clearPlayerDataModal.title': 'Clear player data?',
  'hbui.EditWorld.clearPlayerDataModal.descriptionOne':
    'Players begin anew in this world, without what they carried.',
  'hbui.EditWorld.clearPlayerDataModal.descriptionTwo': 'This can’t be undone.',
  'hbui.EditWorld.clearPlayerDataModal.allButton': 'Clear everyone’s',
  'hbui.EditWorld.clearPlayerDataModal.keepButton': 'Clear, but keep mine',

  'hbui.EditWorld.playOnVantalsErrorModal.crossPlatformRestricted.title':
    'You play on your own platform only',
  'hbui.EditWorld.playOnVantalsErrorModal.crossPlatformRestricted.message':
    'A Vantal is open to players from everywhere, and your account does not allow that.',
  'hbui.EditWorld.playOnVantalsErrorModal.crossPlatformRestricted.message2':
    'You can change this in the settings of your platform.',
  'hbui.EditWorld.playOnVantalsErrorModal.memberOfTooManyVantals.title': 'Too many Vantals',
  'hbui.EditWorld.playOnVantalsErrorModal.memberOfTooManyVantals.message':
    'You can’t be a member of any more. Leave one of them, then try again.',
  'hbui.EditWorld.playOnVantalsErrorModal.unknown.title': 'Your world was not uploaded',
  'hbui.EditWorld.playOnVantalsErrorModal.unknown.message':
    'It is safe on this device. Try again in a few minutes.',
  'hbui.EditWorld.playOnVantalsErrorModal.unknown.errorCode': 'Error code: %1',
  'hbui.EditWorld.playOnVantalsErrorModal.closeButton': 'Close',
}
