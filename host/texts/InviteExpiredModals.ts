/**
 * Tells the player that an invitation has expired and that only a new one helps.
 */
export default {
  'hbui.Vantals.InviteExpiredModals.header': 'Too late',
  'hbui.Vantals.InviteExpiredModals.message':
    'This invitation has expired. Ask your friend for a new one.',
  'hbui.Vantals.InviteExpiredModals.ok': 'OK',
}
