export default {
  'hbui.PlayerCard.cardNarration': 'Player',
  'hbui.PlayerCard.online': 'Online',
  'hbui.PlayerCard.offline': 'Offline',
  'hbui.PlayerCard.blocked': 'Blocked',
  'hbui.PlayerCard.muted': 'Muted',
  'hbui.PlayerCard.dressingRoomButton': 'Dressing room',
  'hbui.PlayerCard.joinButton': 'Join',
  'hbui.PlayerCard.addFriendButton': 'Add friend',
  'hbui.PlayerCard.friendsButton': 'Friends',
  'hbui.PlayerCard.addedButton': 'Added',
  'hbui.PlayerCard.optionsButton': 'Options',
  'hbui.PlayerCard.buttonSiblings': '%1 of %2',

  'hbui.JoinServerWarningModal.title': 'Leave your world?',
  'hbui.JoinServerWarningModal.text':
    'Others are playing in your world. It closes for them when you join another one.',
  'hbui.JoinServerWarningModal.continue': 'Join anyway',
  'hbui.JoinServerWarningModal.cancel': 'Stay here',
}
