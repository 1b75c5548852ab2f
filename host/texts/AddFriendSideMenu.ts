/**
 * Words the ways in which others can find the player: sharing, copying the gamertag, or a code.
 * `shareText` is different from the rest, as it addresses the friend and not the player. In the
 * hint for the code, `%1` is whose profile it leads to.
 */
export default {
  'hbui.AddFriendSideMenu.shareButton': 'Share my profile',
  'hbui.AddFriendSideMenu.shareText': 'Add me as a friend, and let’s build something!',
  'hbui.AddFriendSideMenu.copyGamertagButton': 'Copy my gamertag',
  'hbui.AddFriendSideMenu.gamertagCopied': 'Gamertag copied',
  'hbui.AddFriendSideMenu.narration.group': 'How others find you',
  'hbui.AddFriendSideMenu.narration.QRHint': 'A code that leads to the profile of %1',
  'hbui.AddFriendSideMenu.narration.buttonSiblings': '%1 of %2',
  'hbui.AddFriendSideMenu.narration.shareButtonHint': 'Opens what your device offers for sharing',
}
