/**
 * Takes the player from entering an invitation link to becoming a member, with a text for the wait
 * while the link is checked and one for success.
 */
export default {
  'hbui.JoinVantalsServer.title': 'Join a Vantal',
  'hbui.JoinVantalsServer.inputLabel': 'Invitation link',
  'hbui.JoinVantalsServer.inputDescription': 'The owner of the Vantal can send you one.',
  'hbui.JoinVantalsServer.inputPlaceholder': 'Enter the link here',
  'hbui.JoinVantalsServer.helpButtonLabel': 'How it works',
  'hbui.JoinVantalsServer.joinButtonLabel': 'Join',
  'hbui.JoinVantalsServer.verifyingLinkModalTitle': 'Looking at the link',
  'hbui.JoinVantalsServer.successSnackbar': 'You are a member now',
}
