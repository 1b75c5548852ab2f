import { joinNarration, type GetNarrationText } from '@pallix/narrator'
import {
  createFacet,
  isFacet,
  mapFacetsLightweight,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { useMemo } from 'react'
import { useShouldShowParentalPermission } from '../hooks'
import type { VisiblePlayer } from '../PlayerAvatarWrapper'
import type { WorldTagItem } from '../TagWrapper'

/** What a world's row and its card are given alike. */
export interface WorldItemProps {
  id: Facet<string>
  title: Facet<string>
  /** A second line under the name. */
  subtitle?: FacetProp<string>
  /** Path of the world's own picture; without one it gets the picture of all new worlds. */
  imageSrc?: FacetProp<string | undefined>
  /** The world still lies in the cloud. */
  requiresCloudSync?: FacetProp<boolean>
  tags: Facet<readonly WorldTagItem[]>
  /** Starts or joins the world. */
  onWorldClick: () => void
  /** Without it the world can't be edited. */
  onEdit?: (id: string) => void
  /** The world's place among all that are shown, from 1. */
  narrationIndex: FacetProp<number>
  containerListLength: Facet<number>
  /** Other players can join: whoever may not play with others can't start it. */
  isMultiplayerWorld: Facet<boolean>
  totalAmountOfPlayers?: FacetProp<number>
  worldFull?: FacetProp<boolean>
  playersOnline?: FacetProp<readonly VisiblePlayer[]>
  isHardcore?: FacetProp<boolean>
}

/** False until the account is known: a world can be played unless somebody has forbidden it. */
export function useIsPlayForbidden(isMultiplayerWorld: Facet<boolean>): Facet<boolean> {
  const isDenied = useShouldShowParentalPermission()
  return useMemo(
    () =>
      createFacet({
        initialValue: false,
        startSubscription: mapFacetsLightweight(
          [isMultiplayerWorld, isDenied],
          (isMultiplayerWorld, isDenied) => isMultiplayerWorld && isDenied,
        ).observe,
      }),
    [isMultiplayerWorld, isDenied],
  )
}

/**
 * The words of a world are put together when somebody reads them: of the hundreds on a screen, that
 * is one at a time.
 */
export const narrateWorld =
  (
    { title, tags, narrationIndex, containerListLength }: WorldItemProps,
    componentRole: () => string,
    position: (parameters: string[]) => string,
  ): GetNarrationText =>
  () => {
    const length = read(containerListLength) ?? 0
    return joinNarration(
      read(title),
      componentRole(),
      length > 0 && position([String(read(narrationIndex)), String(length)]),
      Array.from(read(tags) ?? [], ({ label }) => label).join(', '),
    )
  }

/** Observed for a moment, since some facets have a value only then. */
export function read<T>(prop: FacetProp<T>): T | undefined {
  if (!isFacet(prop)) return prop
  let value: T | undefined
  prop.observe((current) => (value = current))()
  return value
}
