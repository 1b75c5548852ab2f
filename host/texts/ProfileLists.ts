export default {
  'hbui.StatListItem.compareNarration': 'You %1, them %2',
  'hbui.StatListItem.itemNarration': '%1 of %2',

  'hbui.CompareStatsRoute.header': 'Compare statistics',
  'hbui.CompareStatsRoute.playerItemsNarration': 'Players',
  'hbui.CompareStatsRoute.playerItemsListRole': 'List',

  'hbui.ProfileFriendsListRoute.headerSelf': 'My friends',
  'hbui.ProfileFriendsListRoute.headerOther': 'Friends of %1',
  'hbui.ProfileFollowersListRoute.header': 'My followers',
}
