/**
 * Words the inbox settings, from filtering invitations and counting unread messages to cleaning
 * up. Deleting asks for confirmation first, and the question promises that unread messages stay,
 * so the action behind it has to pick out the read ones only.
 */
export default {
  'hbui.InboxSettingsRoute.title': 'Inbox settings',
  'hbui.InboxSettingsRoute.onlyShowFriends': 'Only invitations from friends',
  'hbui.InboxSettingsRoute.categories': 'Unread messages',
  'hbui.InboxSettingsRoute.categoriesDescription':
    'Choose where the inbox shows how many messages you have not read.',
  'hbui.InboxSettingsRoute.showMessages': 'Count messages',
  'hbui.InboxSettingsRoute.showInvites': 'Count invitations',
  'hbui.InboxSettingsRoute.markAllRead': 'Mark all as read',
  'hbui.InboxSettingsRoute.deleteAllRead': 'Delete all read messages',
  'hbui.InboxSettingsRoute.deleteReadConfirmation.header': 'Delete all read messages?',
  'hbui.InboxSettingsRoute.deleteReadConfirmation.dialogText':
    'Messages that you have not read yet stay.',
  'hbui.InboxSettingsRoute.deleteReadConfirmation.deleteConfirm': 'Delete',
  'hbui.InboxSettingsRoute.deleteReadConfirmation.cancel': 'Keep them',
}
