/**
 * Supplies texts shared by the story screens: loading failures, the roles and presence of members,
 * and the list entries that open a profile. A failure title exists with and without a slot;
 * 'Members' in the first gives 'Members: this couldn’t be loaded'. The online and offline labels
 * carry the 'feed' prefix, although the other texts with that prefix are defined in the module for
 * the feed, so both places need checking before a key is added.
 */
export default {
  'hbui.VantalsStories.messages.title': 'This couldn’t be loaded',
  'hbui.VantalsStories.messages.titleWithArg': '%1: this couldn’t be loaded',
  'hbui.VantalsStories.messages.noInternetBody': 'Connect to the internet, then come back.',
  'hbui.VantalsStories.messages.unknownErrorBody': 'Something went wrong on the way.',
  'hbui.VantalsStories.messages.button': 'Try again',

  'hbui.VantalsStories.members.warning':
    'This server has more members than fit here. Search for those you miss.',
  'hbui.VantalsStories.members.notMemberVantalsStories': 'Doesn’t use stories',
  'hbui.VantalsStories.members.operator': 'Operator',
  'hbui.VantalsStories.members.member': 'Member',
  'hbui.VantalsStories.members.visitor': 'Visitor',
  'hbui.VantalsStories.feed.online': 'Online',
  'hbui.VantalsStories.feed.offline': 'Offline',
  'hbui.VantalsStories.narrationPlayerXOfY': '%1 of %2',
  'hbui.VantalsStories.VantalPlayerListItem.role': 'Button',
  'hbui.VantalsStories.VantalPlayerListItem.viewProfile': 'View profile',
  'hbui.VantalsStories.VantalPlayerListItem.hint': 'Opens the profile',
}
