import { KeyedRows } from '@pallix/gamepad-visual'
import { NO_VALUE, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { ActivePack, DeactivatedPack, type ActivePackProps } from './PackListItem'
import { ORVANE_TEXTURE_PACK_ID } from './builtInPack'

export interface PackMapProps extends Omit<
  ActivePackProps,
  'id' | 'pack' | 'index' | 'containerListLength'
> {
  packs: Facet<ArrayLike<ResourcePack>>
  /** The packs do nothing now, except for the one that the game comes with. */
  deactivated?: boolean
  /** Says how long the list is, with the place of each pack in it. */
  narratesPlaces?: boolean
}

const getId = ({ id }: ResourcePack) => id

/** Rows follow their packs, so that only one that comes or goes is made or taken away. */
export function PackMap({ packs, narratesPlaces = true, ...props }: PackMapProps) {
  const length = useFacetMap(({ length }) => length, [], [packs])
  return (
    <KeyedRows array={packs} keyOf={getId}>
      {(pack, index) => (
        <PackRow
          {...props}
          pack={pack}
          place={index}
          containerListLength={narratesPlaces ? length : undefined}
        />
      )}
    </KeyedRows>
  )
}

interface PackRowProps
  extends
    Omit<PackMapProps, 'packs' | 'narratesPlaces'>,
    Pick<ActivePackProps, 'pack' | 'containerListLength'> {
  place: Facet<number>
}

function PackRow({ place, deactivated = false, ...props }: PackRowProps) {
  const { pack, containerListLength } = props
  const id = useFacetUnwrap(useFacetMap(getId, [], [pack]))
  const index = useFacetUnwrap(place)
  if (id === NO_VALUE || index === NO_VALUE) return null
  return deactivated && id !== ORVANE_TEXTURE_PACK_ID ? (
    <DeactivatedPack pack={pack} index={index} containerListLength={containerListLength} />
  ) : (
    <ActivePack {...props} id={id} index={index} />
  )
}
