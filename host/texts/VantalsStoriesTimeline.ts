/**
 * Explains the timeline and why it may have nothing to show. Being switched off by the owner and
 * having no play recorded are worded apart, since only the first depends on a setting. The span of
 * four weeks is written out in both the empty message and the information message, so the two must
 * stay equal.
 */
export default {
  'hbui.VantalsStories.messages.timelineOff.title': 'The timeline is off',
  'hbui.VantalsStories.messages.timelineOff.body':
    'The owner of this server has switched it off for everybody.',
  'hbui.VantalsStories.messages.timelineEmpty.title': 'Nobody has played yet',
  'hbui.VantalsStories.messages.timelineEmpty.body':
    'Whoever plays on this server shows up here for four weeks.',

  'hbui.VantalsStories.Timeline.Information.narrationHint': 'About the timeline',
  'hbui.VantalsStories.Timeline.Information.title': 'About the timeline',
  'hbui.VantalsStories.Timeline.Information.message':
    'See who was on this server in the last four weeks, and when. Everybody on the server can see it. Its owner can switch it off in the settings.',
  'hbui.VantalsStories.Timeline.Information.learnMore': 'Learn more',
  'hbui.VantalsStories.Timeline.Information.close': 'Close',
}
