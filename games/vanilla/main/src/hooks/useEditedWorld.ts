import { useRouteParams } from '@pallix/router'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { worldEditorFacet, type WorldEditorFacet } from '@vanilla/engine'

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

/** Whether a stored world is open, which is then the one that a hosted server is chosen for. */
export const isEditingWorld = ({ currentWorldId }: WorldEditorFacet) =>
  currentWorldId !== 'uninitialized'
