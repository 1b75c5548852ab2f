import { useRouteIsInBackground, useRoutePathname } from '@pallix/router'
import {
  Mount,
  NO_VALUE,
  useFacetCallback,
  useFacetEffect,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
} from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldEditorFacet, worldPackagesFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { hasLoadFailed } from '../../components/EditWorldErrorModal'
import { useEditor, useWorldID } from '../../hooks'
import { EditWorldRouteSettings } from './EditWorldRouteSettings'

/** The settings of one of the player's worlds, and what else can be done with it. */
export function EditWorldRoute() {
  const worldId = useFacetUnwrap(useWorldID())
  const visit = useFacetUnwrap(useVisit())
  // Nothing of one world or visit may reach the next: what was changed there would be saved here.
  return worldId !== NO_VALUE && <StoredWorld key={`${String(visit)} ${worldId}`} id={worldId} />
}

/** Counts how often the player has come here. They can be back before the screen has slid out. */
function useVisit() {
  const [visit, setVisit] = useFacetState(1)
  const hasLeft = useRef(false)
  useFacetEffect(
    (isCovered, path) => {
      const isHere = isCovered || path.startsWith('/edit-world/')
      if (isHere && hasLeft.current) setVisit((visit) => visit + 1)
      hasLeft.current = !isHere
    },
    [setVisit],
    [useRouteIsInBackground(), useRoutePathname()],
  )
  return visit
}

/** Holds the world open in the game for as long as it is mounted. */
function StoredWorld({ id }: { id: string }) {
  const editor = useSharedFacet(worldEditorFacet)
  const packages = useSharedFacet(worldPackagesFacet)
  // Before that the game may still tell of the last world.
  const [isOpen, setIsOpen] = useFacetState(false)
  const loadState = useEditor(({ loadWorldTaskState }) => loadWorldTaskState)

  const load = useFacetCoroutine(
    (editor, packages) =>
      function* () {
        editor.loadWorld(id)
        setIsOpen(true)
        yield loadState
        packages.loadPacksData(id)
      },
    [],
    [editor, packages],
  )
  const close = useFacetCallback((editor) => () => editor.closeWorld(id), [id], [editor])
  useFacetLayoutEffect(
    () => {
      void load()
      return close
    },
    // Once: loading a world again drops what the player has changed.
    [],
    [useFacetMap(() => true, [], [editor, packages])],
  )

  const isReady = useFacetMap(
    (isOpen, editor, packages) =>
      isOpen && ((editor.worldIsInitialized && packages.isInitialized) || hasLoadFailed(editor)),
    [],
    [isOpen, editor, packages],
  )
  return (
    <Mount when={isReady}>
      <EditWorldRouteSettings worldId={id} />
    </Mount>
  )
}
