/**
 * Holds the wording that leads a player into the stories of a server or lets them decline: a
 * shared link, the join screen with its "learn more" topics, and the dialogs that follow either
 * choice. Each topic has a title and two body texts, numbered in reading order. Declining has
 * separate wording for owners and members, since an owner who stays out leaves the whole server
 * without stories. The member message opens with "Until then", which makes sense only after the
 * sentence about joining later. The four weeks named under the history topic also appear in the
 * timeline's own texts, so both must change together.
 */
export default {
  'hbui.VantalsStories.ShareLink.title': 'You have followed a link',
  'hbui.VantalsStories.ShareLink.message':
    'Play on this server right away, or see first what has happened there.',
  'hbui.VantalsStories.ShareLink.playNow': 'Play now',
  'hbui.VantalsStories.ShareLink.openStories': 'Open the stories',

  'hbui.VantalsStories.OptInNoticeModal.title': 'The owner has yet to join',
  'hbui.VantalsStories.OptInNoticeModal.message.p1':
    'You take part in the stories of this server. They begin once its owner takes part too.',
  'hbui.VantalsStories.OptInNoticeModal.message.p2': 'Ask them about it, then come back.',
  'hbui.VantalsStories.OptInNoticeModal.gotItButton': 'Got it',

  'hbui.VantalsStories.OptInScreen.title': 'See what you have missed',
  'hbui.VantalsStories.OptInScreen.screen': 'Stories',
  'hbui.VantalsStories.OptInScreen.title.suffix': 'Panel',
  'hbui.VantalsStories.OptInScreen.optInButton': 'Join the stories',
  'hbui.VantalsStories.OptInScreen.optInButton.hint': 'Other members will see when you play',
  'hbui.VantalsStories.OptInScreen.maybeLaterButton': 'Maybe later',
  'hbui.VantalsStories.OptInScreen.learnMore.title': 'Learn more',
  'hbui.VantalsStories.OptInScreen.learnMore.dataType': 'Text',
  'hbui.VantalsStories.OptInScreen.learnMore.social.title': 'Tell each other',
  'hbui.VantalsStories.OptInScreen.learnMore.social.body.1':
    'Show the others what you have built, with a picture if you like.',
  'hbui.VantalsStories.OptInScreen.learnMore.social.body.2':
    'They can like your stories and write something below them. Great moments, such as the first diamond, are told by the server itself.',
  'hbui.VantalsStories.OptInScreen.learnMore.members.title': 'Who is here',
  'hbui.VantalsStories.OptInScreen.learnMore.members.body.1':
    'See all members of the server, and who is playing right now.',
  'hbui.VantalsStories.OptInScreen.learnMore.members.body.2':
    'Only those who have joined the stories appear in them. The others are listed by name.',
  'hbui.VantalsStories.OptInScreen.learnMore.history.title': 'Who played when',
  'hbui.VantalsStories.OptInScreen.learnMore.history.body.1':
    'A timeline shows the last four weeks, day by day.',
  'hbui.VantalsStories.OptInScreen.learnMore.history.body.2':
    'Find out when most of your friends are around, and whom you have just missed.',

  'hbui.VantalsStories.OptInModal.title': 'You’re in',
  'hbui.VantalsStories.OptInModal.message':
    'From now on you take part in the stories of this server. You can leave them in their settings at any time.',
  'hbui.VantalsStories.OptInModal.openStoriesButton': 'Open the stories',

  'hbui.VantalsStories.OptOutModal.title': 'No stories?',
  'hbui.VantalsStories.OptOutModal.optInLater':
    'You can join the stories later: just open them again.',
  'hbui.VantalsStories.OptOutModal.vantalOwner.message.para.1':
    'This server is yours. Until you join, nobody on it has stories.',
  'hbui.VantalsStories.OptOutModal.vantalOwner.message.para.2': 'Members will see a note about it.',
  'hbui.VantalsStories.OptOutModal.vantalMember.message':
    'Until then you can’t see what the others tell, and they don’t see when you play.',
  'hbui.VantalsStories.OptOutModal.confirm': 'No stories',
  'hbui.VantalsStories.OptOutModal.cancel': 'Cancel',
  'hbui.VantalsStories.OptOutModal.enumeration': '%1 of %2',
}
