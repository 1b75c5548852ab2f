/**
 * Guides the player through exporting a world, either as a plain copy or as a template, up to the
 * closing toast or error. World and template have separate labels and toasts, so a change to one
 * wording usually concerns its twin. Some keys share their prefixes with the texts for editing a
 * world, and a new key must not repeat one from there. The description for clearing player data is
 * itself a string and also the beginning of a longer key for hardcore worlds; that works because
 * the keys are flat, and nesting them by their dots would make the two collide.
 */
export default {
  'hbui.EditWorld.exportWorldFlow.exportWorldNarration': 'Export world',
  'hbui.EditWorld.exportWorldFlow.exportWorldTemplateNarration': 'Export world as a template',
  'hbui.EditWorld.exportWorldFlow.exportWorldLabel': 'Export World',
  'hbui.EditWorld.exportWorldFlow.exportWorldTemplateLabel': 'Export Template',
  'hbui.EditWorld.exportWorldFlow.headerTitle': 'What goes into the file',
  'hbui.EditWorld.exportWorldFlow.headerDescription':
    'The file is a copy: your world stays as it is.',
  'hbui.EditWorld.exportWorldFlow.exportationSettingsGroup': 'Group of settings',
  'hbui.EditWorld.exportWorldFlow.clearPlayerDataDescription':
    'Leaves out what players carry and where they are. Everybody begins anew.',
  'hbui.EditWorld.exportWorldFlow.clearPlayerDataDescription.alreadyInHardcoreMode':
    'Players of a hardcore world keep their data: one life is all they have.',
  'hbui.EditWorld.exportWorldFlow.exportHardcoreModeTitle': 'Hardcore',
  'hbui.EditWorld.exportWorldFlow.exportHardcoreModeDescription':
    'Whoever plays the copy has one life.',
  'hbui.EditWorld.exportWorldFlow.exportAsTemplateTitle': 'Template',
  'hbui.EditWorld.exportWorldFlow.exportAsTemplateDescription':
    'Others can begin new worlds from the file.',
  'hbui.EditWorld.exportWorldFlow.cancel': 'Cancel',
  'hbui.EditWorld.exportWorldFlow.cancelHint': 'Goes back without a file',
  'hbui.EditWorld.exportWorldFlow.exportButtonLabel': 'Export',
  'hbui.EditWorld.exportWorldFlow.exportTemplateButtonLabel': 'Export template',
  'hbui.EditWorld.exportWorldFlow.buttonsEnumaration': '%1 of %2',

  'hbui.EditWorld.notificationToasts.exportedWorld': 'Your world is in the file',
  'hbui.EditWorld.notificationToasts.exportedTemplate': 'Your template is in the file',

  'hbui.ExportWorld.error.needToRemoveVRHeadset.title':
    'Take off your headset first. You choose the file on the screen.',
  'hbui.ExportWorld.error.incorrectWorldID.title': 'This world is no longer there.',
  'hbui.ExportWorld.error.unknownError.title':
    'The world wasn’t exported. Check that there is enough space, and try again.',
}
