/**
 * Words a report as a sequence: pick the target, pick a reason, add a remark, send. The suffixes
 * feedItem, comment and gamertag recur in the target descriptions, the target options and the
 * remark descriptions, so another kind of target needs an entry in each of these groups. Reasons
 * have two levels: "Something else" in the first list has a second list of finer reasons, under
 * somethingElseOption, which ends in "None of these". The remark is worded as optional, while the
 * hint for the disabled report button makes a reason compulsory. In the titles %1 stands before a
 * possessive, so it has to be a name.
 */
export default {
  'hbui.VantalsStories.ReportFeedItem.screenTitle.feedItem': 'Report %1’s story',
  'hbui.VantalsStories.ReportFeedItem.screenTitle.comment': 'Report %1’s comment',
  'hbui.VantalsStories.ReportFeedItem.error.title': 'There is nothing to report here',
  'hbui.VantalsStories.ReportFeedItem.error.text':
    'Somebody may have deleted it already. Go back and have a look.',
  'hbui.VantalsStories.ReportFeedItem.error.buttonText': 'Go back',
  'hbui.VantalsStories.ReportFeedItem.buttonLegend': 'Select',
  'hbui.VantalsStories.ReportFeedItem.enumeration': '%1 of %2',
  'hbui.VantalsStories.ReportFeedItem.hideContent': 'Hide what it says',

  'hbui.VantalsStories.ReportFeedItem.targetPanel.title': 'What has %1 done?',
  'hbui.VantalsStories.ReportFeedItem.targetPanel.description': 'Say what your report is about.',
  'hbui.VantalsStories.ReportFeedItem.targetPanel.description.feedItem':
    'Zentro will look at the text and the picture.',
  'hbui.VantalsStories.ReportFeedItem.targetPanel.description.comment':
    'Zentro will look at the text.',
  'hbui.VantalsStories.ReportFeedItem.targetPanel.description.gamertag':
    'Zentro will look at the name.',
  'hbui.VantalsStories.ReportFeedItem.targetOptions.title': 'What do you report?',
  'hbui.VantalsStories.ReportFeedItem.targetOption.feedItem': 'This story',
  'hbui.VantalsStories.ReportFeedItem.targetOption.comment': 'This comment',
  'hbui.VantalsStories.ReportFeedItem.targetOption.gamertag': 'The player’s gamertag',

  'hbui.VantalsStories.ReportFeedItem.reasonPanel.title': 'Why do you report it?',
  'hbui.VantalsStories.ReportFeedItem.reasonPanel.description':
    'Choose what comes closest to what is wrong.',
  'hbui.VantalsStories.ReportFeedItem.reasonOptions.title': 'What is wrong?',
  'hbui.VantalsStories.ReportFeedItem.reasonOptions.placeholder': 'Choose a reason',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.sexuallyinappropriate': 'Sexual content',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.violenceorgore': 'Violence',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.harassment': 'Bullying',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.spamoradvertising': 'Spam or advertising',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.terroristorviolentextremist':
    'Terrorism or violent extremism',
  'hbui.VantalsStories.ReportFeedItem.reasonOption.somethingElse': 'Something else',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.imminentharmpersonsorproperty':
    'Somebody is in danger',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.hatespeech': 'Hate speech',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.fraud': 'Fraud',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.cheating': 'Cheating',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.csam': 'Abuse of children',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.drugsoralcohol': 'Drugs or alcohol',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.profanity': 'Bad language',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.selfharmorsuicide':
    'Self-harm or suicide',
  'hbui.VantalsStories.ReportFeedItem.somethingElseOption.other': 'None of these',

  'hbui.VantalsStories.ReportFeedItem.commentPanel.title': 'Tell more',
  'hbui.VantalsStories.ReportFeedItem.commentPanel.placeholder': 'Write here, if you like',
  'hbui.VantalsStories.ReportFeedItem.commentPanel.description.feedItem':
    'The story goes along with your report.',
  'hbui.VantalsStories.ReportFeedItem.commentPanel.description.comment':
    'The comment goes along with your report.',
  'hbui.VantalsStories.ReportFeedItem.commentPanel.description.gamertag':
    'The gamertag goes along with your report.',
  'hbui.VantalsStories.ReportFeedItem.commentPanel.description.addComment':
    'Add what else Zentro should know.',

  'hbui.VantalsStories.ReportFeedItem.reportPanel.title': 'Send your report',
  'hbui.VantalsStories.ReportFeedItem.reportPanel.description':
    'The player doesn’t learn who has sent it.',
  'hbui.VantalsStories.ReportFeedItem.reportPanel.report': 'Report',
  'hbui.VantalsStories.ReportFeedItem.reportPanel.report.disabledHint': 'Choose a reason first',
  'hbui.VantalsStories.ReportFeedItem.reportPanel.cancel': 'Cancel',
}
