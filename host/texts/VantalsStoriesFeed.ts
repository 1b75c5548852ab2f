/**
 * Supplies the story feed: adding a story, the list of recent players, and the invitation shown
 * when there are no stories.
 */
export default {
  'hbui.VantalsStories.feed.addStory': 'Add a story',
  'hbui.VantalsStories.feed.recentlyPlayed': 'Recently played',
  'hbui.VantalsStories.feed.recentlyPlayedComponentRole': 'List',
  'hbui.VantalsStories.feed.emptyStoryFeedTitle': 'No stories yet',
  'hbui.VantalsStories.feed.emptyStoryFeedText': 'Write the first one, and the others will see it.',
}
