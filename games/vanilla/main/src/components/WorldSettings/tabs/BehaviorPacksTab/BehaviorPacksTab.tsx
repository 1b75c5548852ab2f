/*
 * Shows a world's behaviour packs under two nested tabs, one for active and one for available
 * packs, or a single message when there are neither. The provider wraps the whole tab and receives
 * the pack type, the props and the gamepad aliases, and AvailableTab gets its packs back out
 * through usePackTab instead of through props. Which branch is mounted depends on the worldPacks
 * facet, so the tab swaps between lists and message when the packs change, without being opened
 * again.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage, TabBar } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap } from '@pallix/vessa'
import { PackType, useLocalization } from '@vanilla/engine'
import large from '../../../../images/worldSettings/no-behaviour-packs-art.png'
import small from '../../../../images/worldSettings/no-behaviour-packs-art-small.png'
import { useMessageArt } from '../../../messageArt'
import type { PackTabProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import {
  ActivePacks,
  AvailablePacks,
  PackTabProvider,
  PackTabs,
  PackTabWrapper,
  useExpandableIndex,
  usePackTab,
  type PackListGamepadAliases,
} from '../packs'

/**
 * Namespace for the focus aliases of the two tab buttons. PackTabs must get the same value that
 * getFocusAlias gets below, or the aliases in the map would point at no button.
 */
const ALIAS_NAMESPACE = 'cnw-bp'
const EMPTY_ACTIVE_PACKS_ALIAS = 'empty-active-bp'
const EMPTY_AVAILABLE_PACKS_ALIAS = 'empty-available-bp'

/**
 * Pairs the tab buttons of each list with the message that stands in for it when it is empty. The
 * message aliases are the same constants that the messages are given when they render, so change
 * them in one place only.
 */
const packsGamepadAliases: PackListGamepadAliases = {
  active: {
    tabsAlias: TabBar.getFocusAlias(ALIAS_NAMESPACE, 'active'),
    emptyStateMessageAlias: EMPTY_ACTIVE_PACKS_ALIAS,
  },
  available: {
    tabsAlias: TabBar.getFocusAlias(ALIAS_NAMESPACE, 'available'),
    emptyStateMessageAlias: EMPTY_AVAILABLE_PACKS_ALIAS,
  },
}

/** What the world does differently. */
export function BehaviorPacksTab(props: PackTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const title = t('.behaviorPacksTabLabel')
  // One pack in either list is enough. With 0 active and 3 available the tabs appear and the
  // active one handles its own emptiness; only 0 and 0 leads to NoPacksMessage.
  const hasPacks = useFacetMap(
    ({ activeBehaviorPacks, availableBehaviorPacks }) =>
      activeBehaviorPacks.length > 0 || availableBehaviorPacks.length > 0,
    [],
    [props.worldPacks],
  )
  return (
    <PackTabProvider
      packType={PackType.Behavior}
      packsGamepadAliases={packsGamepadAliases}
      props={props}
    >
      <WorldSettingsTabContainer {...props} nestedRoutes narrationText={title}>
        <DeferredMount>
          <Mount when={hasPacks}>
            {/* Room for the hints on the corners of the tabs. */}
            <Spacing size={2} />
            <PackTabs
              gamepadAliasNamespace={ALIAS_NAMESPACE}
              path="behavior-packs"
              narrationTitle={title}
            />
            <Spacing size={2} />
            <PackTabWrapper filter="active">
              <ActiveTab />
            </PackTabWrapper>
            <PackTabWrapper filter="available">
              <AvailableTab />
            </PackTabWrapper>
            <Spacing size={2} />
          </Mount>
          <Mount when={hasPacks} condition={false}>
            <NoPacksMessage />
          </Mount>
        </DeferredMount>
      </WorldSettingsTabContainer>
    </PackTabProvider>
  )
}

function ActiveTab() {
  return (
    <>
      <ActivePacks
        texts="CreateNewWorld.behaviorPacks"
        emptyStateMessageAlias={EMPTY_ACTIVE_PACKS_ALIAS}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}

function AvailableTab() {
  const { t } = useLocalization('CreateNewWorld.behaviorPacks')
  const { worldPacks } = usePackTab()
  // One expanded id is kept for the whole list, so at most one pack is open at a time.
  const { expandedId, toggleExpanded } = useExpandableIndex()
  const packs = useFacetMap(
    ({ availableBehaviorPacks }) => availableBehaviorPacks,
    [],
    [worldPacks],
  )
  return (
    <>
      <Mount when={useFacetMap(({ length }) => length === 0, [], [packs])}>
        <EmptyStateMessage
          gamepadAlias={EMPTY_AVAILABLE_PACKS_ALIAS}
          title={t('.activatedAllPacksMessageTitle')}
          text={t('.activatedAllPacksMessageDescription')}
        />
      </Mount>
      <AvailablePacks
        packs={packs}
        collectionKey="available"
        expandedPackId={expandedId}
        onExpand={toggleExpanded}
        narratesPlaces={false}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}

function NoPacksMessage() {
  // Borrows the alias of the empty active list. The two do not clash, because this message is
  // mounted only while hasPacks is false and ActiveTab only while it is true.
  const { t } = useLocalization('CreateNewWorld.behaviorPacks')
  return (
    <EmptyStateMessage
      borderless
      gamepadAlias={EMPTY_ACTIVE_PACKS_ALIAS}
      title={t('.noPacksAvailableTitle')}
      text={t('.noPacksAvailableBody')}
      {...useMessageArt({ large, small })}
    />
  )
}
