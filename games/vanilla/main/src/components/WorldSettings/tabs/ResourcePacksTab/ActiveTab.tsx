/*
 * Lays out two lists of resource packs, those active in this world and below them the player's
 * global ones, each mounted on its own by DeferredMount. The first list can be changed through
 * ActivePacks. The second is there to look at: its PackMap gets no props for dragging, removing or
 * activating.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { NarrationContext } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { ListHeader } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import {
  ActivePacks,
  createGlobalOrvaneTexturePack,
  PackListInfoMessage,
  PackMap,
  useExpandableIndex,
  usePackTab,
} from '../packs'
import { slice } from '@pallix/gameface-hacks'

/**
 * ResourcePacksTab registers the same alias for the active collection, so both sides have to use
 * this constant.
 */
export const EMPTY_LOCAL_ACTIVE_PACKS_ALIAS = 'empty-local-active-rp'

/** Everything that shows in the world, the strongest first. */
export function ActiveTab() {
  return (
    <>
      <DeferredMount>
        <ActiveLocalPacks />
      </DeferredMount>
      <Spacing size={6} />
      <DeferredMount>
        <GlobalPacks />
      </DeferredMount>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}

function ActiveLocalPacks() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  return (
    <NarrationContext text={t('.narrationActiveLocalPacksHeader')}>
      <ListHeader label={t('.localPacksListHeader')} />
      <ActivePacks
        texts="CreateNewWorld.resourcePacks"
        emptyStateMessageAlias={EMPTY_LOCAL_ACTIVE_PACKS_ALIAS}
      />
    </NarrationContext>
  )
}

/** The packs that the player uses in every world, and below all of them the game's own look. */
function GlobalPacks() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { worldPacks } = usePackTab()
  const { expandedId, toggleExpanded } = useExpandableIndex()
  // The built-in pack goes last: two global packs give three entries, and with none the list still
  // has one. Spreading makes a new array, so nothing is added to the world's own collection.
  const packs = useFacetMap(
    ({ globalTexturePacks }) => [...slice(globalTexturePacks), createGlobalOrvaneTexturePack(t)],
    [t],
    [worldPacks],
  )
  // This is the flag that SharedPacksSwitch writes. While it is true the whole list shows as
  // deactivated; a flag without a value yet counts as false.
  const isSwitchedOff = useFacetMap(({ sharedPacks }) => sharedPacks, [], [worldPacks])
  return (
    <NarrationContext text={t('.narrationGlobalPacksHeader')}>
      <ListHeader label={t('.globalPacksListHeader')} />
      <PackMap
        packs={packs}
        deactivated={useFacetUnwrap(isSwitchedOff) === true}
        expandedPackId={expandedId}
        onExpand={toggleExpanded}
        showTechnicalDetailsLink
      />
      <PackListInfoMessage text={t('.globalPacksInfoMessage')} />
    </NarrationContext>
  )
}
