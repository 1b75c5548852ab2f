/**
 * Maps localization keys to the English words of the multiplayer settings: who can join, what
 * those players may do, and how the world behaves on a local network. The choices for friends and
 * for friends of friends have three descriptions each, a general one and two for particular
 * platforms, so a change of meaning has to be made in all three. The choice for invited players
 * has a single description. The narration keys are sentences of their own, which tell that the
 * settings below became changeable or stopped being so, and they have to stay in step with what
 * the switch does.
 */
export default {
  'hbui.CreateNewWorld.multiplayer.multiplayerGameTitle': 'Multiplayer',
  'hbui.CreateNewWorld.multiplayer.multiplayerGameDescription':
    'Others can join this world while you play in it.',
  'hbui.CreateNewWorld.multiplayer.narrationMultiplayerAdditionalSettingsEnabled':
    'The settings below can be changed',
  'hbui.CreateNewWorld.multiplayer.narrationMultiplayerAdditionalSettingsDisabled':
    'The settings below can no longer be changed',
  'hbui.CreateNewWorld.multiplayer.settingsTitle': 'Players who join',
  'hbui.CreateNewWorld.multiplayer.narrationComponentTypeSectionHeader': 'Section',
  'hbui.CreateNewWorld.multiplayer.multiplayerSettingsDisabledNarrationHint':
    'Switch on multiplayer to change this',

  'hbui.CreateNewWorld.multiplayer.playerAccessTitle': 'Who can join',
  'hbui.CreateNewWorld.multiplayer.halvernPlayerAccessTitle': 'Who can join by Halvern account',
  'hbui.CreateNewWorld.multiplayer.nintendoPlayerAccessTitle': 'Who can join on Nintendo Switch',
  'hbui.CreateNewWorld.multiplayer.playstationPlayerAccessTitle':
    'Who can join on PlayStation Network',
  'hbui.CreateNewWorld.multiplayer.playerAccessInvitedLabel': 'Invited players',
  'hbui.CreateNewWorld.multiplayer.playerAccessInvitedDescription':
    'Only players whom you have invited can join.',
  'hbui.CreateNewWorld.multiplayer.playerAccessFriendsLabel': 'Friends',
  'hbui.CreateNewWorld.multiplayer.playerAccessFriendsDescription':
    'Your friends can join without being invited.',
  'hbui.CreateNewWorld.multiplayer.nintendoPlayerAccessFriendsDescription':
    'Your friends on Nintendo Switch can join without being invited.',
  'hbui.CreateNewWorld.multiplayer.playstationPlayerAccessFriendsDescription':
    'Your friends on PlayStation Network can join without being invited.',
  'hbui.CreateNewWorld.multiplayer.playerAccessFriendsOfFriendsLabel': 'Friends of friends',
  'hbui.CreateNewWorld.multiplayer.playerAccessFriendsOfFriendsDescription':
    'Your friends can join, and the friends of everybody who plays here.',
  'hbui.CreateNewWorld.multiplayer.nintendoPlayerAccessFriendsOfFriendsDescription':
    'Your friends on Nintendo Switch can join, and the friends of everybody who plays here.',
  'hbui.CreateNewWorld.multiplayer.playstationPlayerAccessFriendsOfFriendsDescription':
    'Your friends on PlayStation Network can join, and the friends of everybody who plays here.',

  'hbui.CreateNewWorld.multiplayer.halvernSignInButtonTitle':
    'Play with friends on other platforms',
  'hbui.CreateNewWorld.multiplayer.halvernSignInButtonLabel': 'Sign in',

  'hbui.CreateNewWorld.multiplayer.playerPermissionsTitle': 'What they may do',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsVisitorLabel': 'Visitor',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsVisitorDescription':
    'They look around, and change nothing.',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsMemberLabel': 'Member',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsMemberDescription':
    'They build, gather and fight as you do.',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsOperatorLabel': 'Operator',
  'hbui.CreateNewWorld.multiplayer.playerPermissionsOperatorDescription':
    'They use commands, and may send others away. Turns off achievements.',

  'hbui.CreateNewWorld.multiplayer.visibleToLanPlayersTitle': 'Visible on the local network',
  'hbui.CreateNewWorld.multiplayer.visibleToLanPlayersDescription':
    'Players nearby find this world in their list.',
  'hbui.CreateNewWorld.multiplayer.friendlyFireTitle': 'Friendly fire',
  'hbui.CreateNewWorld.multiplayer.friendlyFireDescription': 'Players can hurt each other.',
}
