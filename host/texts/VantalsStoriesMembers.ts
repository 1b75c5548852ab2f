/**
 * Maps text keys to the English wording of a member list: its search box, filter, sort orders,
 * group headings and spoken search results. The search hints are split by outcome, because one
 * sentence can't serve a cleared search, no hit, one hit and several hits. When more members match
 * than are shown, %1 is the number shown and %2 the total, so 25 and 40 give "Showing 25 of 40
 * members found". In the plain multi-result hint %1 is the number found, so the two can't share
 * their arguments.
 */
export default {
  'hbui.VantalsStories.members.search': 'Search by name',
  'hbui.VantalsStories.members.enumeration': '%1 of %2',

  'hbui.VantalsStories.members.filter.title': 'Show',
  'hbui.VantalsStories.members.allMembers': 'All members',
  'hbui.VantalsStories.members.onlineMembers': 'Online',
  'hbui.VantalsStories.members.vantalStoriesMembers': 'Using stories',
  'hbui.VantalsStories.members.optedOutMembers': 'Not using stories',

  'hbui.VantalsStories.members.sort.title': 'Sort by',
  'hbui.VantalsStories.members.recentlyPlayed': 'Recently played',
  'hbui.VantalsStories.members.leastRecentlyPlayed': 'Least recently played',
  'hbui.VantalsStories.members.fromAtoZ': 'A to Z',
  'hbui.VantalsStories.members.fromZtoA': 'Z to A',

  'hbui.VantalsStories.members.vantalOwner': 'Owner',
  'hbui.VantalsStories.members.vantalMembers': 'Members',
  'hbui.VantalsStories.members.noMembersFound': 'Nobody found',
  'hbui.VantalsStories.members.manage': 'Manage members',

  'hbui.VantalsStories.members.searchResult.name': 'Search result',
  'hbui.VantalsStories.members.searchResult.role': 'Notice',
  'hbui.VantalsStories.members.searchResult.hint.cleared': 'Showing everybody again',
  'hbui.VantalsStories.members.searchResult.hint.noResult': 'Nobody found',
  'hbui.VantalsStories.members.searchResult.hint.oneResult': 'One member found',
  'hbui.VantalsStories.members.searchResult.hint.multiResult': '%1 members found',
  'hbui.VantalsStories.members.searchResult.hint.multiResultTooManyPlayers':
    'Showing %1 of %2 members found',
}
