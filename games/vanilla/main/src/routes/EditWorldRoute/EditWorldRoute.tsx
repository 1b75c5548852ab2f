import { useLocalization } from '@pallix/localization'
import {
  Mount,
  NO_VALUE,
  useFacetCallback,
  useFacetEffect,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import { worldEditorFacet, worldPackagesFacet } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { useState } from 'react'
import { hasLoadFailed } from '../../components/EditWorldErrorModal'
import { useEditor, useWorldID } from '../../hooks'
import { EditWorldRouteSettings } from './EditWorldRouteSettings'

/**
 * The settings of one of the player's worlds, and what else can be done with it. The game holds the
 * world open for as long as this is mounted, which is for one visit: nothing that was changed in one
 * world, or was not to be saved, may reach the next.
 */
export function EditWorldRoute() {
  const worldId = useWorldID()
  // The path can name the next world before this one is closed.
  const [id] = useState(() => worldId.get())
  return id !== NO_VALUE && <StoredWorld id={id} />
}

function StoredWorld({ id }: { id: string }) {
  const editor = useSharedFacet(worldEditorFacet)
  const packages = useSharedFacet(worldPackagesFacet)
  const [isAskedFor, setIsAskedFor] = useFacetState(false)
  const loadState = useEditor(({ loadWorldTaskState }) => loadWorldTaskState)

  const load = useFacetCoroutine(
    (editor, packages) =>
      function* () {
        // A new world can still be on its way to the disk, and what becomes of that is not for here.
        if (editor.saveLocalWorldTaskState !== FacetTaskState.IDLE)
          editor.clearSaveLocalWorldTaskState()
        editor.loadWorld(id)
        setIsAskedFor(true)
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

  // Until then the game may still tell of another world, such as one that was just created.
  const [isOpen, setIsOpen] = useFacetState(false)
  useFacetEffect(
    (isAskedFor, { loadWorldTaskState, currentWorldId }) => {
      const isLoading = loadWorldTaskState === FacetTaskState.RUNNING
      if (isAskedFor && (!isLoading || currentWorldId === id)) setIsOpen(true)
    },
    [id, setIsOpen],
    [isAskedFor, editor],
  )

  const isReady = useFacetMap(
    (isOpen, editor, packages) =>
      isOpen && ((editor.worldIsInitialized && packages.isInitialized) || hasLoadFailed(editor)),
    [],
    [isOpen, editor, packages],
  )
  return (
    <>
      <Mount when={isReady} condition={false}>
        <Loading />
      </Mount>
      <Mount when={isReady}>
        <EditWorldRouteSettings worldId={id} />
      </Mount>
    </>
  )
}

/** The frame alone, for the way back: a large world can take long. */
function Loading() {
  const { t } = useLocalization('CreateNewWorld')
  return <VanillaScreenLayout title={t('.editTitle')}>{() => null}</VanillaScreenLayout>
}
