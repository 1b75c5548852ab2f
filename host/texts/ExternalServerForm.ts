/**
 * Covers the whole path of an external server entry: the form, its input errors, the notices
 * afterwards and the questions before deleting or leaving. The two port notices report a value
 * that has already been put in place of the typed one, so %1 takes the new port, not the rejected
 * one. The error text names 1 to 65535, the 16-bit port range without 0, so an entry of 70000 is
 * too high. Leaving an edited server offers saving or discarding, but for a server not yet added
 * the string under saveChangesButton reads "Keep editing", so that button has to stay in the form.
 */
export default {
  'hbui.PlayScreen.serverTab.serverForm.newServerNarration': 'Add a server',
  'hbui.PlayScreen.serverTab.serverForm.editServerNarration': 'Edit a server',
  'hbui.PlayScreen.serverTab.serverForm.newServerTitle': 'Add server',
  'hbui.PlayScreen.serverTab.serverForm.editServerTitle': 'Edit server',
  'hbui.PlayScreen.serverTab.serverForm.serverNameLabel': 'Name',
  'hbui.PlayScreen.serverTab.serverForm.serverNamePlaceholder': 'What you want to call it',
  'hbui.PlayScreen.serverTab.serverForm.serverAddressLabel': 'Address',
  'hbui.PlayScreen.serverTab.serverForm.serverAddressPlaceholder': 'Such as play.example.org',
  'hbui.PlayScreen.serverTab.serverForm.serverPortLabel': 'Port',
  'hbui.PlayScreen.serverTab.serverForm.serverPortInvalidValue':
    'That was no port. It is %1 again.',
  'hbui.PlayScreen.serverTab.serverForm.serverPortNotWithinRange':
    'That was too high. The port is now %1.',
  'hbui.PlayScreen.serverTab.serverForm.addServerButton': 'Add',
  'hbui.PlayScreen.serverTab.serverForm.addAndPlayButton': 'Add and play',
  'hbui.PlayScreen.serverTab.serverForm.deleteServerButton': 'Delete',
  'hbui.PlayScreen.serverTab.serverForm.saveChangesButton': 'Save',
  'hbui.PlayScreen.serverTab.serverForm.serverAddedNotification': 'Server added',
  'hbui.PlayScreen.serverTab.serverForm.serverEditedNotification': 'Server saved',
  'hbui.PlayScreen.serverTab.serverForm.serverDeletedNotification': 'Server deleted',

  'hbui.PlayScreen.serverTab.addServerError.title': 'That didn’t work',
  'hbui.PlayScreen.serverTab.addServerError.nameError': 'Give the server a name.',
  'hbui.PlayScreen.serverTab.addServerError.addressError': 'Enter the server’s address.',
  'hbui.PlayScreen.serverTab.addServerError.portError': 'Enter a port from 1 to 65535.',
  'hbui.PlayScreen.serverTab.addServerError.genericError':
    'Something went wrong. Try again in a while.',
  'hbui.PlayScreen.serverTab.addServerError.closeButton': 'OK',

  'hbui.PlayScreen.serverTab.confirmDeletion.title': 'Delete this server?',
  'hbui.PlayScreen.serverTab.confirmDeletion.message':
    'It goes from your list. The server itself stays where it is.',
  'hbui.PlayScreen.serverTab.confirmDeletion.goBackButton': 'Go back',
  'hbui.PlayScreen.serverTab.confirmDeletion.deleteButton': 'Delete',
  'hbui.PlayScreen.serverTab.confirmDeletion.deleteButtonInputLegend': 'Delete',

  'hbui.PlayScreen.serverTab.unsavedChanges.title': 'Save your changes?',
  'hbui.PlayScreen.serverTab.unsavedChanges.message':
    'You have changed something about the server.',
  'hbui.PlayScreen.serverTab.unsavedChanges.discardChangesButton': 'Discard',
  'hbui.PlayScreen.serverTab.unsavedChanges.discardChangesButtonInputLegend': 'Discard',
  'hbui.PlayScreen.serverTab.unsavedChanges.saveChangesButton': 'Save',
  'hbui.PlayScreen.serverTab.unsavedChanges.saveChangesButtonInputLegend': 'Save',

  'hbui.PlayScreen.serverTab.unsavedAddChanges.title': 'The server isn’t added yet',
  'hbui.PlayScreen.serverTab.unsavedAddChanges.message':
    'If you leave now, what you have entered is lost.',
  'hbui.PlayScreen.serverTab.unsavedAddChanges.discardChangesButton': 'Leave',
  'hbui.PlayScreen.serverTab.unsavedAddChanges.discardChangesButtonInputLegend': 'Leave',
  'hbui.PlayScreen.serverTab.unsavedAddChanges.saveChangesButton': 'Keep editing',
  'hbui.PlayScreen.serverTab.unsavedAddChanges.saveChangesButtonInputLegend': 'Keep editing',
}
