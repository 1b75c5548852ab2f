/*
 * Builds the dialogs that ask before deleting, notifying or reporting, and those that tell of a
 * failure. Two factories, `confirmation` and `failure`, take a gamepad alias and sets of text keys
 * and return a registered modal. On rendering, `isCommentOptions` picks the story's or the
 * comment's set. The dialogs only call back; the action and the closing are up to whoever shows
 * them.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { MessageModal } from '../MessageModal'

export interface ConfirmStoryModalProps {
  onConfirm: () => void
  /**
   * Called for the cancel button and also when the dialog is closed in another way.
   */
  onCancel: () => void
  /** The question is about a comment. */
  isCommentOptions?: boolean
}

/** The keys of its texts. */
interface Question {
  title: string
  message: string
  narration: string
  confirm: string
  cancel: string
  cancelDescription: string
}

/**
 * The keys continue the scope that `confirmation` gives to `useLocalization`: `.delete.title`
 * means `VantalsStories.feedPost.options.delete.title`.
 */
const deleting: Question = {
  title: '.delete.title',
  message: '.delete.message',
  narration: '.delete.message.narration',
  confirm: '.delete',
  cancel: '.delete.cancel',
  cancelDescription: '.delete.cancel.description',
}
/**
 * Spelled out in full, as it shares no key with `deleting`.
 */
const deletingComment: Question = {
  title: '.comment.delete.title',
  message: '.comment.delete.message',
  narration: '.comment.delete.message.narration',
  confirm: '.comment.delete',
  cancel: '.comment.delete.cancel',
  cancelDescription: '.comment.delete.cancel.description',
}
const notifying: Question = {
  title: '.notify.title',
  message: '.notify.message',
  narration: '.notify.message.narration',
  confirm: '.notify.confirm',
  cancel: '.notify.cancel',
  cancelDescription: '.notify.cancel.description',
}
/**
 * The overrides have to follow the spread, or the story's keys would win. Title, confirm and both
 * cancel keys remain those of `notifying`.
 */
const notifyingOfComment: Question = {
  ...notifying,
  message: '.notify.message.comment',
  narration: '.notify.message.comment.narration',
}
const reporting: Question = {
  title: '.report.title',
  message: '.report.message',
  narration: '.report.message.narration',
  confirm: '.report.confirm',
  cancel: '.report.cancel',
  cancelDescription: '.report.cancel.description',
}
/**
 * Unlike the notice, the report also has a confirm key of its own for comments. A change to the
 * title or cancel keys in `reporting` shows here too.
 */
const reportingComment: Question = {
  ...reporting,
  message: '.report.message.comment',
  narration: '.report.message.comment.narration',
  confirm: '.report.confirm.comment',
}

/**
 * Each call registers a component of its own, so it belongs at module level; called while
 * rendering, it would give a new component each time. The alias goes to the confirm button alone.
 */
const confirmation = (alias: string, aboutStory: Question, aboutComment: Question) =>
  registerModal(function ConfirmStoryModal({
    onConfirm,
    onCancel,
    isCommentOptions = false,
  }: ConfirmStoryModalProps) {
    const { t } = useLocalization('VantalsStories.feedPost.options')
    const question = isCommentOptions ? aboutComment : aboutStory
    return (
      <MessageModal
        title={t(question.title)}
        text={t(question.message)}
        narrationText={t(question.narration)}
        buttons={[
          {
            label: t(question.confirm),
            variant: 'destructive',
            gamepadAlias: alias,
            onClick: onConfirm,
          },
          {
            label: t(question.cancel),
            variant: 'secondary',
            narrationSuffix: t(question.cancelDescription),
            onClick: onCancel,
          },
        ]}
        onClose={onCancel}
      />
    )
  })

export const ConfirmDeleteStoryModal = confirmation(
  'confirm-delete-story-modal',
  deleting,
  deletingComment,
)
/** Asks before the server's owner hears of it. */
export const ConfirmNotifyStoryModal = confirmation(
  'confirm-notify-story-modal',
  notifying,
  notifyingOfComment,
)
/** No screen asks this so far: reports are written on one of their own. */
export const ConfirmReportStoryModal = confirmation(
  'confirm-report-story-modal',
  reporting,
  reportingComment,
)

export interface StoryFailedModalProps {
  onClose: () => void
  /** It failed for a comment. */
  isCommentOptions?: boolean
}

/** The keys of its texts. */
interface Failure {
  title: string
  message: string
  close: string
}

/**
 * Without `ofComment` the story's keys serve for comments too, and `isCommentOptions` makes no
 * difference.
 */
const failure = (alias: string, ofStory: Failure, ofComment = ofStory) =>
  registerModal(function StoryFailedModal({
    onClose,
    isCommentOptions = false,
  }: StoryFailedModalProps) {
    // One level deeper than the scope of `confirmation`, so keys can't be moved between `Question`
    // and `Failure` sets as they are.
    const { t } = useLocalization('VantalsStories.feedPost.options.failed')
    const { title, message, close } = isCommentOptions ? ofComment : ofStory
    return (
      <MessageModal
        title={t(title)}
        text={t(message)}
        buttons={[{ label: t(close), variant: 'secondary', gamepadAlias: alias, onClick: onClose }]}
        onClose={onClose}
      />
    )
  })

/**
 * The only failure dialog given a separate set for comments.
 */
export const DeleteStoryFailedModals = failure(
  'delete-failed-modal',
  { title: '.deleteTitle', message: '.deleteMessage', close: '.close' },
  {
    title: '.comment.deleteTitle',
    message: '.comment.deleteMessage',
    close: '.comment.close',
  },
)
export const NotifyStoryFailedModals = failure('notify-failed-modal', {
  title: '.notifyTitle',
  message: '.notifyMessage',
  close: '.close',
})
/** Not shown so far: `VantalsStoriesReportResultModal` tells how a report has ended. */
export const ReportStoryFailedModals = failure('report-failed-modal', {
  title: '.reportTitle',
  message: '.reportMessage',
  close: '.close',
})
