/*
 * Mounts one of three dialogs according to the posting state: progress, a general failure or a
 * rate limit. The state is derived from the game's status and not kept here, so a dialog goes away
 * only when that status changes. For the two error dialogs this is what closing does, by asking
 * the game to clear the status.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouteIsActive } from '@pallix/router'
import { Modal } from '@pallix/ui'
import { Mount } from '@pallix/vessa'
import { WaitingModal } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'
import { VantalsRateLimitErrorModal } from '../../components/VantalsErrorModals'
import { useLoopedNarration } from '../../components/VantalsLoadingModals'
import { useClearPosting, usePostingState } from './usePosting'

/** Tell how the posting goes. None lies over another screen, which could not be left then. */
export function PostingModals() {
  const state = usePostingState()
  return (
    <Mount when={useRouteIsActive()}>
      <Mount when={state} condition="posting">
        <PostingStoryProgressModal.Component />
      </Mount>
      <Mount when={state} condition="failed">
        <PostingStoryErrorModal.Component />
      </Mount>
      <Mount when={state} condition="rateLimit">
        <VantalsRateLimitErrorModal.Component onClickClose={useClearPosting()} />
      </Mount>
    </Mount>
  )
}

/**
 * Takes no part in ending the wait: the mount in PostingModals removes it once the state is no
 * longer 'posting'.
 */
export const PostingStoryProgressModal = registerModal(function PostingStoryProgressModal() {
  const { t } = useLocalization('VantalsNewStoryRoute.modals')
  const title = t('.postingStoryTitle')
  useLoopedNarration(title)
  return (
    <WaitingModal
      title={title}
      contentAlias="posting-story-progress-content-focus"
      closeAlias="posting-story-progress-close-focus"
    >
      <Modal.Spinner />
    </WaitingModal>
  )
})

export const PostingStoryErrorModal = registerModal(function PostingStoryErrorModal() {
  const { t } = useLocalization('VantalsNewStoryRoute.modals')
  // The button and the dialog's own way of closing share this callback. A way out that skipped it
  // would leave the state at 'failed', and the dialog would stay mounted.
  const close = useClearPosting()
  return (
    <MessageModal
      title={t('.errorModalTitle')}
      text={t('.errorModalBody')}
      buttons={[
        {
          label: t('.close'),
          variant: 'secondary',
          gamepadAlias: 'pop-up-modal-postingStoryErrorModal',
          onClick: close,
        },
      ]}
      onClose={close}
    />
  )
})
