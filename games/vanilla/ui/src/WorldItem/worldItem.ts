import { joinNarration, type GetNarrationText } from '@pallix/narrator'
import { createFacet, mapFacetsLightweight, type Facet, type FacetProp } from '@pallix/vessa'
import { useMemo } from 'react'
import { read } from '../helper/read'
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
  playersOnline?: FacetProp<ArrayLike<VisiblePlayer>>
  isHardcore?: FacetProp<boolean>
}

/** Names the item that a world has, wherever it stands, so that the focus can go with the world. */
export const getWorldAlias = (id: string) => `world-${id}`
export const getEditWorldAlias = (id: string) => `edit-world-${id}`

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

/** What is said of a world before its buttons. */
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
