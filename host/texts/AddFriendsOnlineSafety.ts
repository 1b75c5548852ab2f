/**
 * Tells in English why friends can't be added, with one text for players who can change the
 * setting themselves and one for those who need a parent.
 */
export default {
  'hbui.FriendsDrawer.AddFriendsOnlineSafety.title': 'You can’t add friends yet',
  'hbui.FriendsDrawer.AddFriendsOnlineSafety.text':
    'The online-safety settings of your account do not allow it. You can change them on the web.',
  'hbui.FriendsDrawer.AddFriendsOnlineSafety.textParental':
    'A parent has to allow it for your account. They can do so on the web.',
  'hbui.FriendsDrawer.AddFriendsOnlineSafety.helpButton': 'How to change this',
}
