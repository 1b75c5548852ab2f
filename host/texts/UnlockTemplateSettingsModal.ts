/**
 * Asks for confirmation before a template's settings are unlocked. The keys begin with
 * hbui.CreateNewWorld rather than with the name of this module, which matters when looking for
 * where a text is defined.
 */
export default {
  'hbui.CreateNewWorld.unlockSettingsModal.title': 'Unlock the settings?',
  'hbui.CreateNewWorld.unlockSettingsModal.message':
    'The makers of this template chose its settings with care. With others it may not work as they meant it to.',
  'hbui.CreateNewWorld.unlockSettingsModal.keepSettings': 'Keep them',
  'hbui.CreateNewWorld.unlockSettingsModal.unlock': 'Unlock',
}
