/**
 * Explains why a hosted world can't be joined, in two forms. The first group consists of single
 * sentences that stand alone, and the second splits each error into a title and a message for a
 * dialog. Having too many memberships appears in both: its short key is a string and also the
 * beginning of the longer ones, so the keys can't be turned into nested objects without a clash.
 * Only the unknown error shows a code, through %1, so a code of 42 reads "Error 42".
 */
export default {
  'hbui.JoinVantalsServerError.alreadyMember': 'You are a member of this Vantal already.',
  'hbui.JoinVantalsServerError.vantalExpired': 'The subscription for this Vantal has ended.',
  'hbui.JoinVantalsServerError.vantalClosed': 'Its owner has closed this Vantal for now.',
  'hbui.JoinVantalsServerError.memberOfTooManyVantals':
    'You are a member of too many Vantals. Leave one, and try again.',
  'hbui.JoinVantalsServerError.badInvite':
    'This link doesn’t lead to a Vantal. Make sure that it is complete.',
  'hbui.JoinVantalsServerError.blockedInvite': 'The owner of this Vantal has blocked you.',
  'hbui.JoinVantalsServerError.unexpectedServerResponse':
    'The service is in trouble. Try again in a while.',
  'hbui.JoinVantalsServerError.unknownError': 'Something went wrong. Try again in a while.',
  'hbui.JoinVantalsServerError.anonymousAccount':
    'Sign in to become a member of other people’s Vantals.',

  'hbui.JoinVantalsServerError.memberOfTooManyVantals.title': 'You are a member of too many worlds',
  'hbui.JoinVantalsServerError.memberOfTooManyVantals.message':
    'Leave one of the hosted worlds that you were invited to, and try again.',
  'hbui.JoinVantalsServerError.cannotConnectToVantal.title': 'The world can’t be reached',
  'hbui.JoinVantalsServerError.cannotConnectToVantal.message':
    'Check your connection and try again in a while.',
  'hbui.JoinVantalsServerError.unknown.title': 'The world couldn’t be joined',
  'hbui.JoinVantalsServerError.unknown.message': 'Something went wrong. Try again in a while.',
  'hbui.JoinVantalsServerError.unknown.errorCode': 'Error %1',
  'hbui.JoinVantalsServerError.closeButton': 'Close',
}
