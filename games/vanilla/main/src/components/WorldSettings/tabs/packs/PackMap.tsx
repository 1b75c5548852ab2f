import { map } from '@pallix/gameface-hacks'
import {
  NO_VALUE,
  shallowArrayEqualityCheck,
  useFacetMap,
  useFacetMemo,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { memo } from 'react'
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

/** Rows follow their packs, so that only one that comes or goes is made or taken away. */
export function PackMap({ packs, narratesPlaces = true, ...props }: PackMapProps) {
  const ids = useFacetUnwrap(
    useFacetMap((packs) => map(packs, ({ id }) => id), [], [packs]),
    shallowArrayEqualityCheck,
  )
  const length = useFacetMap(({ length }) => length, [], [packs])
  if (ids === NO_VALUE) return null
  return ids.map((id, index) => (
    <PackRow
      {...props}
      key={id}
      id={id}
      index={index}
      packs={packs}
      containerListLength={narratesPlaces ? length : undefined}
    />
  ))
}

type PackRowProps = Omit<PackMapProps, 'narratesPlaces'> & Omit<ActivePackProps, 'pack'>

const PackRow = memo(function PackRow({ packs, deactivated = false, ...props }: PackRowProps) {
  const { id, index } = props
  // A row whose pack has just gone is still there until the list is drawn again, and hears nothing.
  const pack = useFacetMemo(
    (packs) => {
      if (index < packs.length && packs[index].id === id) return packs[index]
      for (let other = 0; other < packs.length; other++) {
        if (packs[other].id === id) return packs[other]
      }
      return NO_VALUE
    },
    [id, index],
    [packs],
  )
  return deactivated && id !== ORVANE_TEXTURE_PACK_ID ? (
    <DeactivatedPack pack={pack} index={index} containerListLength={props.containerListLength} />
  ) : (
    <ActivePack {...props} pack={pack} />
  )
})
