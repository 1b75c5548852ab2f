export default {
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
