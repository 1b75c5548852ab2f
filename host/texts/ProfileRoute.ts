export default {
  'hbui.ProfileRoute.headerSelf': 'My profile',
  'hbui.ProfileRoute.headerOther': 'Profile of %1',
  'hbui.ProfileRoute.narration.title': 'Profile',
  'hbui.ProfileRoute.overviewTabButtonLabel': 'Overview',
  'hbui.ProfileRoute.statsTabButtonLabel': 'Statistics',
  'hbui.ProfileRoute.tabNarration': '%1 tab, %2 of %3',

  'hbui.ProfileRoute.loadErrorTitle': 'This profile can’t be shown',
  'hbui.ProfileRoute.loadErrorMessage':
    'No player could be found. Check your connection and try again.',
  'hbui.ProfileRoute.errorRetryButton': 'Try again',
  'hbui.ProfileRoute.noInternetErrorMessage':
    'You are offline. Connect to the internet to see profiles.',
  'hbui.ProfileRoute.needPermissionErrorTitle': 'This profile is private',
  'hbui.ProfileRoute.needPermissionErrorMessage':
    'Privacy settings keep you from seeing it, either yours or those of this player.',
  'hbui.ProfileRoute.learnMoreButton': 'Learn more',
  'hbui.ProfileRoute.profileUnavailableErrorTitle': 'Nothing to see here yet',
  'hbui.ProfileRoute.notLoggedInHVAErrorMessage':
    'Sign in with your Halvern account to see profiles, friends and achievements.',
  'hbui.ProfileRoute.signInButton': 'Sign in',
  'hbui.ProfileRoute.platformOnlyProfileErrorMessage':
    'This player plays with a console account only, which has no profile here.',

  'hbui.ProfileRoute.feedbackButton': 'Give feedback',
  'hbui.ProfileRoute.feedbackText': 'Profiles are new. Tell us what you think of them.',
  'hbui.ProfileRoute.addFollowerBackBanner': '%1 has added you as a friend. Add them too?',
  'hbui.ProfileRoute.linkedAccountHeader': 'Linked account',
  'hbui.ProfileRoute.playStationAccount': 'PlayStation account',
  'hbui.ProfileRoute.nintendoAccount': 'Nintendo account',
  'hbui.ProfileRoute.listItemFractionValue': '%1/%2',
  'hbui.ProfileRoute.friendsItemLabel': 'Friends',
  'hbui.ProfileRoute.friendsNarration': 'Friends: %1',
  'hbui.ProfileRoute.friendsInputLegend': 'See friends',
  'hbui.ProfileRoute.followersItemLabel': 'Followers',
  'hbui.ProfileRoute.followersNarration': 'Followers: %1',
  'hbui.ProfileRoute.followersInputLegend': 'See followers',
  'hbui.ProfileRoute.screenshotsItemLabel': 'Screenshots',
  'hbui.ProfileRoute.screenshotsNarration': 'Screenshots: %1 of %2',
  'hbui.ProfileRoute.screenshotsInputLegend': 'See screenshots',
  'hbui.ProfileRoute.achievementsItemLabel': 'Achievements',
  'hbui.ProfileRoute.achievementsNarration': 'Achievements: %1 of %2',
  'hbui.ProfileRoute.plimbitNarration': '%1 of %2 points',
  'hbui.ProfileRoute.achievementsInputLegend': 'See achievements',
  'hbui.ProfileRoute.achievementsInPreviewTitle': 'No achievements in previews',
  'hbui.ProfileRoute.achievementsInPreviewDesc':
    'This is a preview of the game. Achievements are waiting in the released one.',
  'hbui.ProfileRoute.suggestedAchievementsListLabel': 'What to try next',
  'hbui.ProfileRoute.completedAchievementsListLabel': 'Latest achievements',

  'hbui.ProfileRoute.compareStats': 'Compare with mine',
}
