/**
 * Collects the notices that appear beside a world's settings, about achievements, experiments,
 * storage, hardcore rules and playing with others. The text of a link is kept apart from its
 * notice, so whoever shows the notice has to pair the two, for instance the skin warning with
 * "Change skin". Hardcore worlds have a different sentence for each tab, since each tab is
 * affected in another way. The multiplayer warnings tell apart being offline, not being signed in
 * to the console's network, and being barred by settings or a missing subscription, because the
 * player has to do something different in each case.
 */
export default {
  'hbui.Notifications.achievementsDisabled': 'Achievements are off in this world.',
  'hbui.Notifications.readMoreLink': 'Why?',
  'hbui.Notifications.changeSkinLink': 'Change skin',
  'hbui.Notifications.experimentsWarning.informationMessage':
    'Experiments can break a world. Keep a copy of yours.',
  'hbui.Notifications.unlockSettingsMessage': 'This template comes with settings of its own.',
  'hbui.Notifications.unlockSettingsLink': 'Unlock them',
  'hbui.Notifications.notEnoughStorage': 'There is little room left on this device.',
  'hbui.Notifications.freeSpace': 'Make room',
  'hbui.Notifications.hardcoreMode.generalTab':
    'This is a hardcore world: it is hard, and there is only one life.',
  'hbui.Notifications.hardcoreMode.advancedTab': 'Hardcore worlds set some of this for you.',
  'hbui.Notifications.hardcoreMode.cheatsTab': 'There are no cheats in a hardcore world.',

  'hbui.Notifications.multiplayerWarnings.checkInternetConnection':
    'You are offline. Others can’t join you.',
  'hbui.Notifications.multiplayerWarnings.playstationDisconnectedThirdPartyWithSubscription':
    'Sign in to your console’s network, with a subscription, to play with others.',
  'hbui.Notifications.multiplayerWarnings.nintendoDisconnectedThirdPartyWithSubscription':
    'Sign in to your console’s account, with a membership, to play with others.',
  'hbui.Notifications.multiplayerWarnings.nintendoLocalMultiplayerPrivilegesBlockedThirdParty':
    'Your console’s settings do not allow playing with others nearby.',
  'hbui.Notifications.multiplayerWarnings.playstationMultiplayerPrivilegesBlockedThirdParty':
    'Your console’s network does not let you play with others.',
  'hbui.Notifications.multiplayerWarnings.nintendoMultiplayerPrivilegesBlockedThirdParty':
    'Your console’s account does not let you play with others.',
  'hbui.Notifications.multiplayerWarnings.multiplayerPrivilegesBlocked':
    'Your account’s settings do not let you play with others.',
  'hbui.Notifications.multiplayerWarnings.multiplayerPrivilegesBlockedOnConsole':
    'Playing with others on a console needs a subscription.',
  'hbui.Notifications.multiplayerWarnings.playstationCrossPlatformDisabled':
    'Your settings keep out players of other devices.',
  'hbui.Notifications.multiplayerWarnings.nonMultiplayerSkinEquipped':
    'Others can’t see the skin that you wear.',
}
