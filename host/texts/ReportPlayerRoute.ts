export default {
  'hbui.ReportPlayerRoute.title': 'Report %1',
  'hbui.ReportPlayerRoute.warningTitle': 'Report %1?',
  'hbui.ReportPlayerRoute.unknownGamertag': 'this player',
  'hbui.ReportPlayerRoute.next': 'Next',
  'hbui.ReportPlayerRoute.cancel': 'Cancel',
  'hbui.ReportPlayerRoute.warningReportAnyway': 'Report anyway',
  'hbui.ReportPlayerRoute.friendWarningText':
    '%1 is your friend. Perhaps it helps to talk about it first?',
  'hbui.ReportPlayerRoute.reportLimitWarningText1': 'You have sent many reports lately.',
  'hbui.ReportPlayerRoute.reportLimitWarningText2':
    'Please report only what breaks the rules: reports without a reason can get your own account banned.',

  'hbui.ReportPlayerRoute.whereReportDescription':
    'We are sorry that something went wrong. Where did it happen?',
  'hbui.ReportPlayerRoute.whereReport': 'Choose a place',
  'hbui.ReportPlayerRoute.areaChat': 'In the chat',
  'hbui.ReportPlayerRoute.areaWorld': 'In a world',
  'hbui.ReportPlayerRoute.areaGamertag': 'In the gamertag',

  'hbui.ReportPlayerRoute.chatSelectionLimitReached':
    'You can send up to four messages with a report.',
  'hbui.ReportPlayerRoute.confirmSelection': 'Confirm',

  'hbui.ReportPlayerRoute.whyReport': 'Why do you report %1?',
  'hbui.ReportPlayerRoute.reasonInsults': 'Insults',
  'hbui.ReportPlayerRoute.reasonThreats': 'Threats',
  'hbui.ReportPlayerRoute.reasonSpam': 'Advertising or spam',
  'hbui.ReportPlayerRoute.reasonDestruction': 'Destroying what others have built',
  'hbui.ReportPlayerRoute.reasonCheating': 'Cheating',
  'hbui.ReportPlayerRoute.reasonGamertag': 'The name is offensive',
  'hbui.ReportPlayerRoute.attestation': 'What I report is true',
  'hbui.ReportPlayerRoute.report': 'Send report',
  'hbui.ReportPlayerRoute.reportConfirmation':
    'Thank you. Your report has been sent, and people will look at it.',
}
