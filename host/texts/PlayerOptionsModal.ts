export default {
  'hbui.PlayerOptionsModal.optionsTitle': 'Options',
  'hbui.PlayerOptionsModal.optionsEnumeration': '%1 of %2',
  'hbui.PlayerOptionsModal.shareMyProfile': 'Share my profile',
  'hbui.PlayerOptionsModal.signOut': 'Sign out',
  'hbui.PlayerOptionsModal.manageAccount': 'Manage account',
  'hbui.PlayerOptionsModal.manageZentroProfile': 'Manage Zentro profile',
  'hbui.PlayerOptionsModal.privacyAndSafety': 'Privacy and online safety',
  'hbui.PlayerOptionsModal.removeFriend': 'Remove friend',
  'hbui.PlayerOptionsModal.block': 'Block',
  'hbui.PlayerOptionsModal.mute': 'Mute',
  'hbui.PlayerOptionsModal.report': 'Report',
  'hbui.PlayerOptionsModal.viewZentroProfile': 'View Zentro profile',

  'hbui.ShareCurrentPlayerProfileModal.title': 'Share my profile',
}
