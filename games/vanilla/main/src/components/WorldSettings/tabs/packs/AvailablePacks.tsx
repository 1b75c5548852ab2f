/*
 * Wraps PackMap for packs that can be added and publishes their collection key through context,
 * which spares the components in between a prop. Activating is offered only once the template is
 * known to be unlocked.
 */
import { useFacetUnwrap, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { PackMap, type PackMapProps } from './PackMap'
import { PackCollectionKeyContext, type PackCollectionKey } from './packOperations'
import { usePackTab } from './packTab'

export interface AvailablePacksProps extends Pick<
  PackMapProps,
  'expandedPackId' | 'onExpand' | 'narratesPlaces'
> {
  packs: Facet<ArrayLike<ResourcePack>>
  /**
   * Ends up in activatePack, so it must belong to packs.
   */
  collectionKey: PackCollectionKey
}

/** Packs that the world could use as well. */
export function AvailablePacks({ collectionKey, ...props }: AvailablePacksProps) {
  const isActivatable = useFacetUnwrap(usePackTab().isLockedTemplate) === false
  return (
    <PackCollectionKeyContext.Provider value={collectionKey}>
      <PackMap {...props} activatable={isActivatable} />
    </PackCollectionKeyContext.Provider>
  )
}
