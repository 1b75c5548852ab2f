/*
 * Draws the screen on which a server or a subscription is chosen, with its loading overlay, modals
 * and empty state. `useServerForWorld` holds the flow: a press on a subscription calls `ask`, the
 * confirmation calls `confirm`, and `taskState` then mounts the busy or the error modal, with
 * `giveUp` as the way out of each. The tab in the path decides header, list and empty message
 * alike. Once `isPlaced` is true the overlay covers the screen again, and `goBack` no longer
 * switches tabs.
 */
import { useCallback, type ComponentType } from 'react'
import { useLocalization } from '@pallix/localization'
import { Narration } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  activeUnpairedParentVantalsWorldsSelector,
  activeVantalsWorldsSelector,
  buildSettingsFacet,
  createNewWorldFacet,
  unpairedVantalsListFacet,
  VantalsListState,
  vantalsListSharedFacet,
} from '@vanilla/engine'
import { LoadingOverlay } from '../../components/LoadingOverlay'
import { VantalsCannotContactVantalsErrorModal } from '../../components/VantalsErrorModals'
import { VantalsCreatingVantalModal } from '../../components/VantalsLoadingModals'
import { VantalsPreviewCreateModal } from '../../components/VantalsPreviewCreateModal'
import { VantalsEmptyMessage } from '../../components/VantalsEmptyMessage'
import { TabWrapper } from '../../components/TabWrapper'
import { PREVIEW_VANTAL_LIST_ALIAS, PreviewVantalList } from './PreviewVantalList'
import { useBack } from './useBack'
import { useIsSubscriptionsTab } from './useIsSubscriptionsTab'
import { useServerForWorld } from './useServerForWorld'
import { VantalSubscriptionList } from './VantalSubscriptionList'

/**
 * Where a world goes: onto one of the player's preview servers, or onto a new one that is made from a
 * subscription. Without a world to place, the new server is all there is to it.
 */
export function ChooseVantalRoute() {
  const { t } = useLocalization('ChooseVantalRoute')
  const { isAsking, taskState, isPlaced, ask, confirm, giveUp } = useServerForWorld()
  const goBack = useBack(isPlaced)
  const header = useHeader()
  // The header is the parameter of the spoken sentence, so the narration follows a change of tab
  // just as the title does.
  const narration = useFacetMap((header) => t('.screen', [header]), [t], [header])
  // Either list can hold the screen back, whichever tab is shown: with the servers there and the
  // subscriptions still Loading, the overlay stays. After placement it remains until the player is
  // off the screen, and since the lists and modals are mounted only when this is false, nothing
  // more can be chosen meanwhile.
  const isLoading = useFacetMap(
    (isPlaced, servers, subscriptions) =>
      isPlaced || [servers.state, subscriptions.state].includes(VantalsListState.Loading),
    [],
    [
      isPlaced,
      useSharedFacet(vantalsListSharedFacet),
      useSharedFacet(unpairedVantalsListFacet),
      // What the choice is for: before that is known, a press on a server would be lost.
      useSharedFacet(createNewWorldFacet),
    ],
  )
  // Keeps its identity for as long as `ask` does. A function made anew at each render would be a
  // new component type to React, which would unmount the list and build it again.
  const Subscriptions = useCallback(() => <VantalSubscriptionList onItemClick={ask} />, [ask])
  return (
    <GlassPane>
      <Narration text={narration} interruptible={false} />
      <Mount when={isLoading}>
        <LoadingOverlay onBack={goBack} />
      </Mount>
      <Mount when={isLoading} condition={false}>
        <NavigationBarLayout
          onBackButton={goBack}
          backButtonHint={t('.backButtonHint')}
          center={<Typography type="header5A">{header}</Typography>}
          gamepadAlias="choose-vantal-route"
          delegateByAlias={PREVIEW_VANTAL_LIST_ALIAS}
        >
          <Grid>
            <Grid.Row fullHeight>
              <Choice subscriptions={Subscriptions} onGiveUp={goBack} />
            </Grid.Row>
            <InputLegend.Space extraSpace={<Spacing size={1} />} />
          </Grid>
        </NavigationBarLayout>
        <Mount when={isAsking}>
          <VantalsPreviewCreateModal.Component onConfirm={confirm} onClose={giveUp} />
        </Mount>
        <Mount when={taskState} condition={FacetTaskState.FAILED}>
          <VantalsCannotContactVantalsErrorModal.Component onClickClose={giveUp} />
        </Mount>
        <Mount when={taskState} condition={FacetTaskState.RUNNING}>
          <VantalsCreatingVantalModal onClickClose={giveUp} />
        </Mount>
      </Mount>
    </GlassPane>
  )
}

function useHeader(): Facet<string> {
  const { t } = useLocalization('ChooseVantalRoute')
  return useFacetMap(
    (isSubscriptionsTab, { isBetaBuild }) => {
      // The tab is settled first, so the kind of build makes a difference only to the title of the
      // servers.
      if (isSubscriptionsTab) return t('.chooseAVantalSubscription')
      return t(isBetaBuild ? '.chooseABetaVantal' : '.chooseAPreviewVantal')
    },
    [t],
    [useIsSubscriptionsTab(), useSharedFacet(buildSettingsFacet)],
  )
}

interface ChoiceProps {
  /**
   * A component type, not an element, because `TabWrapper` takes it that way; it should be the
   * same function from render to render.
   */
  subscriptions: ComponentType
  /**
   * Called by the button of the empty message. With the shown list empty, `useBack` never finds
   * two filled lists, so this leaves the screen and does not switch tabs.
   */
  onGiveUp: () => void
}

/** The list of the tab, or why there is none. */
function Choice({ subscriptions, onGiveUp }: ChoiceProps) {
  const { t } = useLocalization('ChooseVantalRoute')
  // A tablet gives the list 10 wide columns after 1 empty one, other windows 8 after 2. The narrow
  // sizes are the same for both.
  const isTablet = useWindowBreakpoint() === 'tablet'
  const isSubscriptionsTab = useIsSubscriptionsTab()
  // Counts only the list of the current tab: with no subscriptions and three servers, the
  // subscriptions tab is empty and the other is not.
  const isEmpty = useFacetMap(
    (isSubscriptionsTab, subscriptions, servers) =>
      (isSubscriptionsTab ? subscriptions : servers).length === 0,
    [],
    [
      isSubscriptionsTab,
      useSharedFacet(activeUnpairedParentVantalsWorldsSelector),
      useSharedFacet(activeVantalsWorldsSelector),
    ],
  )
  // Follows the same order as `useHeader`, so the message and the header speak of the same kind of
  // thing.
  const emptyTitle = useFacetMap(
    (isSubscriptionsTab, { isBetaBuild }) => {
      if (isSubscriptionsTab) return t('.emptyState.noSubscriptionErrorTitle')
      return t(
        isBetaBuild
          ? '.emptyState.noVantalsErrorTitle.beta'
          : '.emptyState.noVantalsErrorTitle.preview',
      )
    },
    [t],
    [isSubscriptionsTab, useSharedFacet(buildSettingsFacet)],
  )
  return (
    <>
      <Mount when={isEmpty} condition={false}>
        <Grid.Column wideSize={isTablet ? 1 : 2} narrowSize={0} />
        <Grid.Column wideSize={isTablet ? 10 : 8} narrowSize={8}>
          <TabWrapper tab="vantal-subscriptions" component={subscriptions} />
          <TabWrapper tab="preview-vantals" component={PreviewVantalList} />
        </Grid.Column>
      </Mount>
      <Mount when={isEmpty}>
        <VantalsEmptyMessage
          title={emptyTitle}
          text={t('.emptyState.message')}
          button={{
            text: t('.emptyState.tryAgain'),
            inputLegend: t('.select'),
            // The lists come by themselves; where the player has come from, they can begin anew.
            onClick: onGiveUp,
          }}
        />
      </Mount>
    </>
  )
}
