/**
 * Holds the English texts for finding and adding friends, under five key prefixes. Four groups of
 * players run through them: `recommendedFriends`, `recentlyPlayedWith`, `followers` and
 * `gamertagSearch`. Each has a heading, a spoken count ending in `Suggestions`, a message for an
 * empty group, and a text for the empty panel, so a new group needs all four. In
 * `noSuggestionsMessagefollowers` the group's name follows directly, with its small letter, and
 * the key has to stay that way. The hint about three letters only states the limit; nothing here
 * enforces it. The errors tell a failed search, a search without a result and two kinds of blocked
 * account apart.
 */
export default {
  'hbui.AddFriendRoute.header': 'Add friends',
  'hbui.AddFriendRoute.search': 'Search',
  'hbui.AddFriendRoute.searchCantLoad': 'The search didn’t work',
  'hbui.AddFriendRoute.error': 'Error',
  'hbui.AddFriendRoute.unknownError': 'Check your connection and try again',
  'hbui.AddFriendRoute.noGamertagFound': 'No player found',
  'hbui.AddFriendRoute.emptyState': 'Nothing to show',
  'hbui.AddFriendRoute.refineSearch': 'Check the spelling, or try another name',
  'hbui.AddFriendRoute.addFriendTutorialModal.title': 'Find your friends',
  'hbui.AddFriendRoute.addFriendTutorialModal.body':
    'Search for a gamertag, or let a friend scan your code. Once you have added each other you can play together.',
  'hbui.AddFriendRoute.addFriendTutorialModal.checkbox': 'Don’t show this again',
  'hbui.AddFriendRoute.addFriendTutorialModal.close': 'Got it',

  'hbui.AddFriendSearchByGamertag.searchGamertagDescription': 'Find players by their gamertag',
  'hbui.AddFriendSearchByGamertag.searchGamertag': 'Gamertag',
  'hbui.AddFriendSearchByGamertag.narration.searchBar': 'Search field for gamertags',
  'hbui.AddFriendSearchByGamertag.narration.searchGamertagHint': 'Type three letters or more',

  'hbui.AddFriendAccordion.recommendedFriends': 'You may know',
  'hbui.AddFriendAccordion.recentlyPlayedWith': 'Played with lately',
  'hbui.AddFriendAccordion.followers': 'Followers',
  'hbui.AddFriendAccordion.gamertagSearch': 'Found',
  'hbui.AddFriendAccordion.recommendedFriendsSuggestions': '%1 players whom you may know',
  'hbui.AddFriendAccordion.recentlyPlayedWithSuggestions': '%1 players with whom you have played',
  'hbui.AddFriendAccordion.followersSuggestions': '%1 players who follow you',
  'hbui.AddFriendAccordion.gamertagSearchSuggestions': '%1 players found',
  'hbui.AddFriendAccordion.noSuggestionsFound': 'Nobody here yet',
  'hbui.AddFriendAccordion.noSuggestionsMessagerecommendedFriends':
    'There is nobody to suggest right now',
  'hbui.AddFriendAccordion.noSuggestionsMessagerecentlyPlayedWith':
    'Players whom you meet in worlds show up here',
  'hbui.AddFriendAccordion.noSuggestionsMessagefollowers': 'Players who add you show up here',
  'hbui.AddFriendAccordion.noSuggestionsMessagegamertagSearch': 'Try another name',
  'hbui.AddFriendAccordion.genericOnExpandNarrationHint': 'Go down to hear the players',
  'hbui.AddFriendAccordion.backToTop': 'Back to top',
  'hbui.AddFriendAccordion.loadMoreResults': 'Show more',
  'hbui.AddFriendAccordion.narration.enumeration': '%1 of %2',

  'hbui.AddFriendAccordionEmptyPanel.noSuggestionsFound': 'Nobody here yet',
  'hbui.AddFriendAccordionEmptyPanel.recommendedFriends': 'There is nobody to suggest right now.',
  'hbui.AddFriendAccordionEmptyPanel.recentlyPlayedWith':
    'Players whom you meet in worlds show up here.',
  'hbui.AddFriendAccordionEmptyPanel.followers': 'Players who add you show up here.',
  'hbui.AddFriendAccordionEmptyPanel.gamertagSearch': 'Try another name.',

  'hbui.AddFriendError.loadErrorTitle': 'The search didn’t work',
  'hbui.AddFriendError.loadErrorMessage': 'Check your connection and try again.',
  'hbui.AddFriendError.tryAgain': 'Try again',
  'hbui.AddFriendError.searchErrorTitle': 'No player found',
  'hbui.AddFriendError.searchErrorMessage':
    'Check the spelling, or ask your friend for the exact gamertag.',
  'hbui.AddFriendError.parentalControlBlockTitle': 'You can’t add friends yet',
  'hbui.AddFriendError.parentalControlBlockMessage':
    'The online-safety settings of your account have to allow it. They can be changed on the web.',
  'hbui.AddFriendError.blockedAddingFriendsTitle': 'Your account can’t add friends',
  'hbui.AddFriendError.blockedAddingFriendsMessage':
    'Adding friends is switched off for your account. The help pages tell what you can do.',
  'hbui.AddFriendError.learnMore': 'Learn more',
}
