/*
 * Stacks the player's inactive packs, the packs of the subscription and a button that leads to the
 * store. The last two hang on chained conditions: the store is left out in a Tuvi build or an
 * editor world, and the subscription needs the store as well as its own support flag. Both lists
 * count their packs for the header and show a message when there are none.
 */
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isTuviBuildSelector, useLocalization } from '@vanilla/engine'
import { Accordion } from '../../../Accordion'
import { AvailablePacks, useExpandableIndex, usePackTab, type AvailablePacksProps } from '../packs'
import { GetMorePacksButton } from './GetMorePacksButton'

/**
 * Both empty messages can be mounted at once, so each needs an alias of its own; ResourcePacksTab
 * assigns them to their collections.
 */
export const EMPTY_AVAILABLE_PACKS_ALIAS = 'empty-available-rp'
export const EMPTY_VANTALS_PLUS_PACKS_ALIAS = 'empty-vantals-plus-rp'

/** What could be added: the player's own packs, those of the subscription, and the store. */
export function AvailableTab() {
  const { worldPacks, isEditorWorld } = usePackTab()
  const { expandedId, toggleExpanded } = useExpandableIndex()
  const hasStore = useFacetMap(
    (isTuviBuild, isEditorWorld) => !isTuviBuild && !isEditorWorld,
    [],
    [useSharedFacet(isTuviBuildSelector), isEditorWorld],
  )
  // Builds on hasStore, so the subscription's list cannot appear without the store button. An
  // editor world hides both, even when vantalsPlusSupported is true.
  const hasSubscription = useFacetMap(
    (hasStore, { vantalsPlusSupported }) => hasStore && vantalsPlusSupported,
    [],
    [hasStore, worldPacks],
  )
  // Both lists receive the same expanded id and the same toggle, so they work on one shared state
  // instead of one each.
  const list = { expandedPackId: expandedId, onExpand: toggleExpanded }
  return (
    <>
      <OwnPackList {...list} />
      <Mount when={hasSubscription}>
        <TrovelPackList {...list} />
      </Mount>
      <Mount when={hasStore}>
        <Spacing size={2} />
        <GetMorePacksButton />
      </Mount>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}

type PackListProps = Pick<AvailablePacksProps, 'expandedPackId' | 'onExpand'>

function OwnPackList(props: PackListProps) {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { worldPacks } = usePackTab()
  const packs = useFacetMap(({ availableTexturePacks }) => availableTexturePacks, [], [worldPacks])
  // Feeds the accordion's header and also the Mount below, which compares it with 0 to decide on
  // the empty message.
  const count = useFacetMap(({ length }) => length, [], [packs])
  // None is left, or there never was one.
  const areAllActive = useFacetMap(
    ({ activeTexturePacks }) => activeTexturePacks.length > 0,
    [],
    [worldPacks],
  )
  // The empty message mounts only at a count of 0, and only then does areAllActive mean what it
  // says. With three active packs and none available, the text is that everything is activated;
  // with none of either, that the player owns no packs.
  return (
    <Accordion
      label={t('.inactivePacksAccordionHeader')}
      count={count}
      narrationHint={t('.inactivePacksAccordionHint')}
      onExpandNarrationHint={t('.inactivePacksOnExpandAccordionHint')}
    >
      <Mount when={count} condition={0}>
        <EmptyStateMessage
          gamepadAlias={EMPTY_AVAILABLE_PACKS_ALIAS}
          title={useFacetMap(
            (areAllActive) =>
              t(areAllActive ? '.activatedAllPacksMessageTitle' : '.userOwnsNoPacksMessageTitle'),
            [t],
            [areAllActive],
          )}
          text={useFacetMap(
            (areAllActive) =>
              t(
                areAllActive
                  ? '.activatedAllPacksMessageDescription'
                  : '.userOwnsNoMessageDescription',
              ),
            [t],
            [areAllActive],
          )}
        />
      </Mount>
      <AvailablePacks {...props} packs={packs} collectionKey="available" />
    </Accordion>
  )
}

function TrovelPackList(props: PackListProps) {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { worldPacks } = usePackTab()
  // The key 'vantals' given to AvailablePacks below travels with these packs to their activate
  // buttons, so it has to name the collection that is read here.
  const packs = useFacetMap(({ vantalsTexturePacks }) => vantalsTexturePacks, [], [worldPacks])
  const count = useFacetMap(({ length }) => length, [], [packs])
  return (
    <Accordion
      label={t('.trovelPacksAccordionHeader')}
      count={count}
      narrationHint={t('.trovelPacksAccordionHint')}
      onExpandNarrationHint={t('.trovelPacksOnExpandAccordionHint')}
    >
      <Mount when={count} condition={0}>
        <EmptyStateMessage
          gamepadAlias={EMPTY_VANTALS_PLUS_PACKS_ALIAS}
          title={t('.trovelPacksEmptyTitle')}
          text={t('.trovelPacksEmptyBody')}
        />
      </Mount>
      <AvailablePacks {...props} packs={packs} collectionKey="vantals" narratesPlaces={false} />
    </Accordion>
  )
}
