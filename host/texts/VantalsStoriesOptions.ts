/**
 * Supplies the wording around a single story or comment: like and comment counts, the menu for
 * deleting, notifying the owner or reporting, and the outcome of each. Counts come in singular and
 * plural, so 1 takes "%1 like" and 5 takes "%1 likes"; zero has no text of its own. Each
 * confirmation message has a twin ending in .narration with the same words, and an edit to one
 * must be repeated in the other to keep screen and speech alike. Deleting a comment has its own
 * branch of keys, whereas notify and report keep one branch and add .comment variants. Failure
 * titles state what remains unchanged.
 */
export default {
  'hbui.VantalsStories.feedPost.totalLike': '%1 like',
  'hbui.VantalsStories.feedPost.totalLikes': '%1 likes',
  'hbui.VantalsStories.feedPost.totalComment': '%1 comment',
  'hbui.VantalsStories.feedPost.totalComments': '%1 comments',
  'hbui.VantalsStories.feedPost.likeHint': 'Tells the others that you like it',
  'hbui.VantalsStories.feedPost.unlikeHint': 'Takes your like back',
  'hbui.VantalsStories.feedPost.likeStoryComment': '%1',
  'hbui.VantalsStories.feedPost.button': 'Button',

  'hbui.VantalsStories.feedPost.options.enumeration': '%1 of %2',
  'hbui.VantalsStories.feedPost.options.delete': 'Delete story',
  'hbui.VantalsStories.feedPost.options.delete.title': 'Delete this story?',
  'hbui.VantalsStories.feedPost.options.delete.message':
    'It goes for everybody on the server, with all its comments.',
  'hbui.VantalsStories.feedPost.options.delete.message.narration':
    'It goes for everybody on the server, with all its comments.',
  'hbui.VantalsStories.feedPost.options.delete.cancel': 'Keep it',
  'hbui.VantalsStories.feedPost.options.delete.cancel.description': 'The story stays',
  'hbui.VantalsStories.feedPost.options.comment.delete': 'Delete comment',
  'hbui.VantalsStories.feedPost.options.comment.delete.title': 'Delete this comment?',
  'hbui.VantalsStories.feedPost.options.comment.delete.message':
    'It goes for everybody on the server.',
  'hbui.VantalsStories.feedPost.options.comment.delete.message.narration':
    'It goes for everybody on the server.',
  'hbui.VantalsStories.feedPost.options.comment.delete.cancel': 'Keep it',
  'hbui.VantalsStories.feedPost.options.comment.delete.cancel.description': 'The comment stays',

  'hbui.VantalsStories.feedPost.options.notify': 'Tell the owner',
  'hbui.VantalsStories.feedPost.options.notify.title': 'Tell the server’s owner?',
  'hbui.VantalsStories.feedPost.options.notify.message':
    'The owner hears that somebody is unhappy with this story, and can delete it.',
  'hbui.VantalsStories.feedPost.options.notify.message.narration':
    'The owner hears that somebody is unhappy with this story, and can delete it.',
  'hbui.VantalsStories.feedPost.options.notify.message.comment':
    'The owner hears that somebody is unhappy with this comment, and can delete it.',
  'hbui.VantalsStories.feedPost.options.notify.message.comment.narration':
    'The owner hears that somebody is unhappy with this comment, and can delete it.',
  'hbui.VantalsStories.feedPost.options.notify.confirm': 'Tell the owner',
  'hbui.VantalsStories.feedPost.options.notify.cancel': 'Cancel',
  'hbui.VantalsStories.feedPost.options.notify.cancel.description': 'The owner hears nothing',
  'hbui.VantalsStories.feedPost.options.notify.toast': 'The owner has been told',

  'hbui.VantalsStories.feedPost.options.report': 'Report to Zentro',
  'hbui.VantalsStories.feedPost.options.report.title': 'Report to Zentro?',
  'hbui.VantalsStories.feedPost.options.report.message': 'Zentro will look at this story.',
  'hbui.VantalsStories.feedPost.options.report.message.narration':
    'Zentro will look at this story.',
  'hbui.VantalsStories.feedPost.options.report.message.comment':
    'Zentro will look at this comment.',
  'hbui.VantalsStories.feedPost.options.report.message.comment.narration':
    'Zentro will look at this comment.',
  'hbui.VantalsStories.feedPost.options.report.confirm': 'Report story',
  'hbui.VantalsStories.feedPost.options.report.confirm.comment': 'Report comment',
  'hbui.VantalsStories.feedPost.options.report.cancel': 'Cancel',
  'hbui.VantalsStories.feedPost.options.report.cancel.description': 'Nothing is reported',

  'hbui.VantalsStories.feedPost.options.failed.deleteTitle': 'The story is still there',
  'hbui.VantalsStories.feedPost.options.failed.deleteMessage':
    'It couldn’t be deleted. Try again later.',
  'hbui.VantalsStories.feedPost.options.failed.comment.deleteTitle': 'The comment is still there',
  'hbui.VantalsStories.feedPost.options.failed.comment.deleteMessage':
    'It couldn’t be deleted. Try again later.',
  'hbui.VantalsStories.feedPost.options.failed.comment.close': 'Close',
  'hbui.VantalsStories.feedPost.options.failed.notifyTitle': 'The owner hasn’t been told',
  'hbui.VantalsStories.feedPost.options.failed.notifyMessage':
    'The message didn’t get through. Try again later.',
  'hbui.VantalsStories.feedPost.options.failed.reportTitle': 'Nothing has been reported',
  'hbui.VantalsStories.feedPost.options.failed.reportMessage':
    'The report didn’t get through. Try again later.',
  'hbui.VantalsStories.feedPost.options.failed.close': 'Close',

  'hbui.VantalsStories.ReportResultModal.title.success': 'Thanks for telling us',
  'hbui.VantalsStories.ReportResultModal.title.fail': 'Nothing has been reported',
  'hbui.VantalsStories.ReportResultModal.text.role': 'Text',
  'hbui.VantalsStories.ReportResultModal.text.success': 'Zentro will look at your report.',
  'hbui.VantalsStories.ReportResultModal.text.fail':
    'The report didn’t get through. Try again later.',
  'hbui.VantalsStories.ReportResultModal.button.close': 'Close',
  'hbui.VantalsStories.ReportResultModal.button.inputLegend': 'Close',
}
