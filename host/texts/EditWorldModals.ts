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
}
