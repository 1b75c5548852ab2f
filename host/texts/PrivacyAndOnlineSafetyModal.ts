export default {
  'hbui.PrivacyAndOnlineSafetyModal.header': 'Your settings have to allow this',
  'hbui.PrivacyAndOnlineSafetyModal.fromOnlineSafety':
    'You, or your parents, can change this on the web, in the online-safety settings of your account.',
  'hbui.PrivacyAndOnlineSafetyModal.toAccessVantals': 'To play in hosted worlds:',
  'hbui.PrivacyAndOnlineSafetyModal.toAccessVantalsStories': 'To read the stories of a world:',
  'hbui.PrivacyAndOnlineSafetyModal.toAccessVantalsNumbered': '1. To play in hosted worlds:',
  'hbui.PrivacyAndOnlineSafetyModal.toAccessVantalsStoriesNumbered':
    '2. To read the stories of a world:',
  'hbui.PrivacyAndOnlineSafetyModal.multiplayerPermissionMessage':
    'Allow “Play with people outside the family”.',
  'hbui.PrivacyAndOnlineSafetyModal.clubPermissionMessage': 'Allow “Create and join clubs”.',
  'hbui.PrivacyAndOnlineSafetyModal.qrCodeHint':
    'Scan the code on the screen with a phone to get there.',
  'hbui.PrivacyAndOnlineSafetyModal.tryAgain': 'Try again',
  'hbui.PrivacyAndOnlineSafetyModal.buttonAction': 'Open',
  'hbui.PrivacyAndOnlineSafetyModal.linkButtonHint': 'Opens your browser',
  'hbui.PrivacyAndOnlineSafetyModal.externalLinkText': 'Open settings',
}
