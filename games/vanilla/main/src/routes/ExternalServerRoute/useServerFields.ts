import { useRouteParams } from '@pallix/router'
import { useFacetMap, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import { networkWorldDetailsSharedFacet, NetworkWorldType } from '@vanilla/engine'
import { useCallback } from 'react'

export const DEFAULT_PORT = 19132
export const MAX_PORT = 65535

/** The server that is edited; none when a new one is added. */
export const useServerId = (): Facet<string | undefined> =>
  useFacetMap(({ id }) => id, [], [useRouteParams<{ id?: string }>()])

/** What stands in the form. */
interface ServerTexts {
  name: string
  address: string
  port: string
}

export type ServerFields = ReturnType<typeof useServerFields>

/** A field holds what the player has typed there, and until then what is known of the server. */
export function useServerFields() {
  const [typed, setTyped] = useFacetState<Partial<ServerTexts>>({})
  const [hasChanges, setHasChanges] = useFacetState(false)
  const texts = useFacetMap(
    (typed, { networkDetails }, id): ServerTexts => {
      const { type } = networkDetails
      // The game may still have the details of another one.
      const isKnown = type === NetworkWorldType.External && networkDetails.id === id
      const { name, address, port } = isKnown ? networkDetails : newServer
      return { name, address, port: String(port), ...typed }
    },
    [],
    [typed, useSharedFacet(networkWorldDetailsSharedFacet), useServerId()],
  )
  const noteChange = useCallback(() => setHasChanges(true), [setHasChanges])
  const change = useCallback(
    (text: Partial<ServerTexts>) => {
      typed.setWithCallback((typed) => ({ ...(typed as Partial<ServerTexts>), ...text }))
      noteChange()
    },
    [typed, noteChange],
  )
  const reset = useCallback(() => {
    setTyped({})
    setHasChanges(false)
  }, [setTyped, setHasChanges])
  return { texts, change, hasChanges, noteChange, reset }
}

const newServer = { name: '', address: '', port: DEFAULT_PORT }
