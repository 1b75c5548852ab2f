import { useRouteParams } from '@pallix/router'
import { useFacetMap, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet, NetworkWorldType } from '@vanilla/engine'
import { useCallback } from 'react'

export const DEFAULT_PORT = 19132
export const MAX_PORT = 65535

/** The server that is edited; none when a new one is added. */
export const useServerId = (): Facet<string | undefined> =>
  useFacetMap(({ id }) => id, [], [useRouteParams<{ id?: string }>()])

export interface Field {
  value: Facet<string>
  onChange: (text: string) => void
}

export type ServerFields = ReturnType<typeof useServerFields>

/** What stands in the form: what the player has typed, and before that what is known of the server. */
export function useServerFields() {
  const [hasChanges, setHasChanges] = useFacetState(false)
  const server = useFacetMap(
    ({ networkDetails }, id) =>
      networkDetails.type === NetworkWorldType.External && networkDetails.id === id
        ? networkDetails
        : undefined,
    [],
    [useSharedFacet(networkWorldDetailsSharedFacet), useServerId()],
  )
  const noteChange = useCallback(() => setHasChanges(true), [setHasChanges])
  return {
    name: useField(
      useFacetMap((server) => server?.name ?? '', [], [server]),
      noteChange,
    ),
    address: useField(
      useFacetMap((server) => server?.address ?? '', [], [server]),
      noteChange,
    ),
    port: useField(
      useFacetMap((server) => String(server?.port ?? DEFAULT_PORT), [], [server]),
      noteChange,
    ),
    hasChanges,
    noteChange,
  }
}

function useField(known: Facet<string>, noteChange: () => void): Field {
  const [typed, setTyped] = useFacetState<string | null>(null)
  return {
    value: useFacetMap((typed, known) => typed ?? known, [], [typed, known]),
    onChange: useCallback(
      (text) => {
        setTyped(text)
        noteChange()
      },
      [setTyped, noteChange],
    ),
  }
}
