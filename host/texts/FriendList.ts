/**
 * Heads the groups of the friend list and reads out their sizes. Nothing in the strings chooses a
 * plural, so the caller has to: 1 takes the singular key and gives "1 friend", while 5 takes the
 * multiple key and gives "5 friends". Console variants add a suffix to a key that is a string in
 * its own right, so the keys must stay flat.
 */
export default {
  'hbui.FriendList.online': 'Online (%1)',
  'hbui.FriendList.online.playstation': 'Online on this console (%1)',
  'hbui.FriendList.online.switch': 'Online on this console (%1)',
  'hbui.FriendList.pending': 'Requests (%1)',
  'hbui.FriendList.offline': 'Offline (%1)',
  'hbui.FriendList.narration.online': 'Friends online',
  'hbui.FriendList.narration.online.playstation': 'Friends online on this console',
  'hbui.FriendList.narration.online.switch': 'Friends online on this console',
  'hbui.FriendList.pendingFriends': 'Friend requests',
  'hbui.FriendList.offlineFriends': 'Friends offline',
  'hbui.FriendList.onlineFriendsNumberSingular': '%1 friend',
  'hbui.FriendList.onlineFriendsNumberMultiple': '%1 friends',
  'hbui.FriendList.pendingFriendsNumberSingular': '%1 request',
  'hbui.FriendList.pendingFriendsNumberMultiple': '%1 requests',
  'hbui.FriendList.offlineFriendsNumberSingular': '%1 friend',
  'hbui.FriendList.offlineFriendsNumberMultiple': '%1 friends',
  'hbui.FriendList.noOnlineFriends': 'Nobody is online right now',
  'hbui.FriendList.noOfflineFriends': 'Nobody is away right now',

  'hbui.AddFriendsButton.searchForFriends': 'Find friends',

  'hbui.EmptyFriendList.noFriendsCaption': 'Friends you add will show up here',
}
