/**
 * Presents an opened inbox message, above all the two kinds of invitation: to a running game and
 * to a hosted world. The hosted kind is explained in five numbered notes that build on one
 * another, so they read properly only in the order 0 to 4; the game kind needs a single note. In
 * the notes and the messages after declining, %1 is the person who sent the invitation. In the
 * narration of buttons %1 is the position and %2 the total.
 */
export default {
  'hbui.InboxMessageDetailsRoute.details': 'Message',
  'hbui.InboxMessageDetailsRoute.gameInvite': 'Invitation to a game',
  'hbui.InboxMessageDetailsRoute.vantalInvite': 'Invitation to a Vantal',
  'hbui.InboxMessageDetailsRoute.from': 'From %1',
  'hbui.InboxMessageDetailsRoute.accept': 'Accept',
  'hbui.InboxMessageDetailsRoute.reject': 'Decline',
  'hbui.InboxMessageDetailsRoute.viewProfile': 'View profile',
  'hbui.InboxMessageDetailsRoute.join': 'Join',
  'hbui.InboxMessageDetailsRoute.gameInvitationNote0':
    '%1 is playing and would like you to come along.',
  'hbui.InboxMessageDetailsRoute.invitationNote0':
    '%1 has invited you to a Vantal, a world that is always online.',
  'hbui.InboxMessageDetailsRoute.invitationNote1': 'You can play there whenever you like.',
  'hbui.InboxMessageDetailsRoute.invitationNote2':
    'Once you accept, you find the world on the play screen.',
  'hbui.InboxMessageDetailsRoute.invitationNote3': 'It costs you nothing.',
  'hbui.InboxMessageDetailsRoute.invitationNote4':
    'Other members can see when you are there. You can leave at any time.',
  'hbui.InboxMessageDetailsRoute.gameInvitationRejectedMessage':
    'You have declined the invitation of %1.',
  'hbui.InboxMessageDetailsRoute.vantalsInvitationRejectedMessage':
    'You have declined to become a member of the Vantal of %1.',
  'hbui.InboxMessageDetailsRoute.invitationRejectedMessageDetails':
    'If you change your mind, ask for a new invitation.',
  'hbui.InboxMessageDetailsRoute.narration.buttonSiblings': '%1 of %2',

  'hbui.InboxContentItem.view': 'View',
  'hbui.InboxContentItem.narration.createdBy': 'By %1',
}
