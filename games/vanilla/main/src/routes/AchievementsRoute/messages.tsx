/*
 * Builds the messages that replace achievements when there is nothing to list. Two of them fill
 * the whole screen row and bring their own grid columns and tracking event. The other two sit
 * inside a tab, where the tab's frame and list already provide the layout and the tracking. All
 * four go through Message, which picks the art and asks for focus.
 */
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage, Grid, type EmptyStateMessageProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useMessageArt, type MessageArt } from '../../components/messageArt'
import allUnlockedSmall from '../../images/achievements/all-unlocked-small.png'
import allUnlocked from '../../images/achievements/all-unlocked.png'
import loadingFailedSmall from '../../images/achievements/loading-failed-small.png'
import loadingFailed from '../../images/achievements/loading-failed.png'
import noneUnlockedSmall from '../../images/achievements/none-unlocked-small.png'
import noneUnlocked from '../../images/achievements/none-unlocked.png'
import notAvailableSmall from '../../images/achievements/not-available-small.png'
import notAvailable from '../../images/achievements/not-available.png'

/**
 * The texts arrive already translated, unlike the art, which stays a pair of sizes until Message
 * resolves it.
 */
interface MessageProps extends Pick<EmptyStateMessageProps, 'title' | 'text' | 'gamepadAlias'> {
  art: MessageArt
}

/**
 * The focus request matters because a message stands where the focusable rows would be. Since
 * autofocus and the art props come after the spread, a caller's props can't override them.
 */
const Message = ({ art, ...props }: MessageProps) => (
  <EmptyStateMessage {...props} autofocus {...useMessageArt(art)} />
)

/** Takes the place of everything else on the screen. */
const MessageForScreen = (props: MessageProps) => (
  <>
    <Grid.Column wideSize={2} narrowSize={1} />
    <Grid.Column wideSize={8} narrowSize={6}>
      <Spacing size={6} />
      <Message {...props} />
    </Grid.Column>
    <RenderTrackingEvent type="meaningful" renderingCompleted />
  </>
)

export function NotAvailableMessage() {
  const { t } = useLocalization('Achievements')
  return (
    <MessageForScreen
      title={t('.notAvailableMessageTitle')}
      text={t('.notAvailableMessage')}
      art={{ large: notAvailable, small: notAvailableSmall }}
      gamepadAlias="ach-not-available-empty-state"
    />
  )
}

/**
 * Mounted for the state 'loading-failed'. It offers no button to try again, so the way on is the
 * layout's back button.
 */
export function LoadingFailedMessage() {
  const { t } = useLocalization('Achievements')
  return (
    <MessageForScreen
      title={t('.errorMessageTitle')}
      text={t('.errorMessage')}
      art={{ large: loadingFailed, small: loadingFailedSmall }}
      gamepadAlias="ach-load-error-empty-state"
    />
  )
}

/**
 * An empty locked list means that everything is completed, hence the art for all unlocked.
 */
export function NothingLockedMessage() {
  const { t } = useLocalization('Achievements')
  return (
    <Message
      title={t('.lockedEmptyTitle')}
      text={t('.lockedEmptyText')}
      art={{ large: allUnlocked, small: allUnlockedSmall }}
      gamepadAlias="ach-locked-empty-state"
    />
  )
}

export function NothingCompletedMessage() {
  const { t } = useLocalization('Achievements')
  return (
    <Message
      title={t('.completedEmptyTitle')}
      text={t('.completedEmptyText')}
      art={{ large: noneUnlocked, small: noneUnlockedSmall }}
      gamepadAlias="ach-completed-empty-state"
    />
  )
}
