import { useRouteIsActive } from '@pallix/router'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { PostStatus, vantalStoriesSettingsFacet } from '@vanilla/engine'
import { getPostingState } from '../../helper/storiesStatus'
import {
  VantalsCannotContactVantalsErrorModal,
  VantalsRateLimitErrorModal,
} from '../VantalsErrorModals'
import { VantalsStoryContactingVantalsLoadingModal } from '../VantalsLoadingModals'

/**
 * Tells, at a press, whether the settings are on their way already: the dialog that says so appears a
 * moment after the press that has sent them.
 */
export const useIsSavingSettings = () =>
  useFacetCallback(
    ({ currentPostState }) =>
      () =>
        getPostingState(currentPostState) === 'posting',
    [],
    [useSharedFacet(vantalStoriesSettingsFacet)],
    false,
  )

export interface SavingModalsProps {
  /** The player doesn't wait for the end. */
  onStopWaiting: () => void
  onFailureClosed: () => void
}

/** What the player sees of the settings on their way to the service. */
export function SavingModals({ onStopWaiting, onFailureClosed }: SavingModalsProps) {
  const state = useFacetMap(
    // Settings that have arrived are for the screen to deal with.
    (isActive, { currentPostState: status }) =>
      isActive && status !== PostStatus.Success ? getPostingState(status) : 'idle',
    [],
    [useRouteIsActive(), useSharedFacet(vantalStoriesSettingsFacet)],
  )
  return (
    <>
      <Mount when={state} condition="posting">
        <VantalsStoryContactingVantalsLoadingModal onClickClose={onStopWaiting} />
      </Mount>
      <Mount when={state} condition="failed">
        <VantalsCannotContactVantalsErrorModal.Component onClickClose={onFailureClosed} />
      </Mount>
      <Mount when={state} condition="rateLimit">
        <VantalsRateLimitErrorModal.Component onClickClose={onFailureClosed} />
      </Mount>
    </>
  )
}
