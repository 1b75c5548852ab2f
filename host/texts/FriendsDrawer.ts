/**
 * Fills the friends drawer and explains why it may have no friends to show: no connection, no
 * sign-in, account restrictions or a drawer that isn't ready. A restriction that a parent must
 * lift has its own banner text, because the player can't resolve it alone. The title with an
 * amount and the separate friend count read the same, so rewording one leaves the other behind.
 */
export default {
  'hbui.FriendsDrawer.title': 'Friends',
  'hbui.FriendsDrawer.titleWithAmount': 'Friends online: %1',
  'hbui.FriendsDrawer.friendsDrawerName': 'Friends drawer',
  'hbui.FriendsDrawer.numberOfFriends': 'Friends online: %1',
  'hbui.FriendsDrawer.backButton': 'Close',
  'hbui.FriendsDrawer.closeButtonNarrationHint': 'Goes back to the screen behind',
  'hbui.FriendsDrawer.noInternetMessage':
    'Your friends show up here as soon as you are online again.',
  'hbui.FriendsDrawer.multiplayerBanner.text':
    'The online-safety settings of your account do not let you join your friends.',
  'hbui.FriendsDrawer.multiplayerBanner.textParental':
    'A parent has to allow it before you can join your friends.',
  'hbui.FriendsDrawer.multiplayerBanner.learnMore': 'How to change this',
  'hbui.FriendsDrawer.emptyStateTitle': 'Your friends are moving in',
  'hbui.FriendsDrawer.emptyStateBody':
    'This drawer isn’t ready yet. You find your friends in the old design.',
  'hbui.FriendsDrawer.emptyStateButtonLabel': 'Use the old design',
  'hbui.FriendsDrawer.emptyStateButtonInputLegend': 'Select',

  'hbui.FriendsDrawer.notLoggedInMessage.title': 'Play with your friends',
  'hbui.FriendsDrawer.notLoggedInMessage.text':
    'Sign in to see who is online, and to join them wherever they play.',
  'hbui.FriendsDrawer.notLoggedInMessage.button': 'Sign in',
  'hbui.FriendsDrawer.notLoggedInMessage.inputLegend': 'Sign in',
}
