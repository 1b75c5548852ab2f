/**
 * Supplies the comments screen, from the field and the post button to the narration that explains
 * why an empty comment can't be sent yet.
 */
export default {
  'hbui.VantalsStories.CommentsScreen.header': 'Comments',
  'hbui.VantalsStories.CommentsScreen.vantalEvent': 'News from the server',
  'hbui.VantalsStories.CommentsScreen.writeYourComment': 'Write a comment',
  'hbui.VantalsStories.CommentsScreen.post': 'Post',
  'hbui.VantalsStories.CommentsScreen.select': 'Select',
  'hbui.VantalsStories.CommentsScreen.textFieldEmptyStateNarration':
    'Write something before you post it',
}
