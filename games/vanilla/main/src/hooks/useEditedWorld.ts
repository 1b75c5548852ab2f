import { stateContext, useRouteParams } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { worldEditorFacet, type WorldEditorFacet } from '@vanilla/engine'
import { useContext } from 'react'

/** The world that the path names. */
export const useWorldID = (): Facet<string> =>
  useFacetMap(({ id }) => decodeURIComponent(id), [], [useRouteParams<{ id: string }>()])

/** The settings of the stored world that is being edited, by section. */
export const useEditWorldData = () => ({
  generalData: useEditor(({ worldData }) => worldData.general),
  advancedData: useEditor(({ worldData }) => worldData.advanced),
  cheatsData: useEditor(({ worldData }) => worldData.cheats),
  experimentsData: useEditor(({ worldData }) => worldData.betaFeatures),
  multiplayerData: useEditor(({ worldData }) => worldData.multiplayer),
})

/** The function has to do the same at every call: it is remembered. */
export const useEditor = <T>(select: (editor: WorldEditorFacet) => T): Facet<T> =>
  useFacetMap(select, [], [useSharedFacet(worldEditorFacet)])

/**
 * Whether the way here leads through the settings of a stored world, which is then the one that a hosted
 * server is chosen for. The game's editor can't tell: it also keeps worlds that nobody is at any more.
 */
export const useIsEditingWorld = (): Facet<boolean> =>
  useFacetMap(
    ({ list }) => {
      for (let index = list.length - 1; index >= 0; index--) {
        const { pathname } = list[index]
        if (pathname.startsWith('/edit-world/')) return true
        // From there it is for the new world, whatever lies behind.
        if (pathname.startsWith('/create-new-world/')) return false
      }
      return false
    },
    [],
    [useContext(stateContext)],
  )
