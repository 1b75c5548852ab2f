import { useRouteIsActive } from '@pallix/router'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { PostStatus, vantalStoriesSettingsFacet } from '@vanilla/engine'
import {
  VantalsCannotContactVantalsErrorModal,
  VantalsRateLimitErrorModal,
} from '../VantalsErrorModals'
import { VantalsStoryContactingVantalsLoadingModal } from '../VantalsLoadingModals'

const stages: Partial<Record<PostStatus, 'busy' | 'failed' | 'rate limit'>> = {
  [PostStatus.InProgress]: 'busy',
  [PostStatus.Uploading]: 'busy',
  [PostStatus.InputInvalid]: 'failed',
  [PostStatus.InternalError]: 'failed',
  [PostStatus.UploadFailed]: 'failed',
  [PostStatus.PostingFailed]: 'failed',
  [PostStatus.RateLimit]: 'rate limit',
}

export interface SavingModalsProps {
  /** The player doesn't wait for the end. */
  onStopWaiting: () => void
  onFailureClosed: () => void
}

/** What the player sees of the settings on their way to the service. */
export function SavingModals({ onStopWaiting, onFailureClosed }: SavingModalsProps) {
  const stage = useFacetMap(
    (isActive, { currentPostState }) => (isActive ? stages[currentPostState] : undefined),
    [],
    [useRouteIsActive(), useSharedFacet(vantalStoriesSettingsFacet)],
  )
  return (
    <>
      <Mount when={stage} condition="busy">
        <VantalsStoryContactingVantalsLoadingModal onClickClose={onStopWaiting} />
      </Mount>
      <Mount when={stage} condition="failed">
        <VantalsCannotContactVantalsErrorModal.Component onClickClose={onFailureClosed} />
      </Mount>
      <Mount when={stage} condition="rate limit">
        <VantalsRateLimitErrorModal.Component onClickClose={onFailureClosed} />
      </Mount>
    </>
  )
}
