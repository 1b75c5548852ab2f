import { useLocalization } from '@pallix/localization'
import { useRouteIsActive } from '@pallix/router'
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
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  networkWorldJoinerFacet,
  vantalWorldUploaderFacet,
  worldEditorFacet,
  worldOperationsFacet,
  worldPackagesFacet,
  type WorldEditorFacet,
} from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { noop } from 'es-toolkit'
import { useState } from 'react'
import { hasLoadFailed } from '../../components/EditWorldErrorModal'
import { useEditor, useWorldID } from '../../hooks'
import { ActivatePackFromURL } from './ActivatePackFromURL'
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
  // Before that the game may still tell of what it has held until then.
  const [isOpen, setIsOpen] = useFacetState(false)
  const loading = useEditor((editor) =>
    isLoading(editor) ? FacetTaskState.RUNNING : FacetTaskState.DONE,
  )

  const load = useFacetCoroutine(
    (editor, packages) =>
      function* () {
        // A new world can still be on its way to the disk, and what becomes of that is not for here.
        if (editor.saveLocalWorldTaskState !== FacetTaskState.IDLE)
          editor.clearSaveLocalWorldTaskState()
        editor.loadWorld(id)
        yield loading
        if (editor.loadWorldTaskState === FacetTaskState.DONE) packages.loadPacksData(id)
        setIsOpen(true)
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
    (isOpen, isActive, editor, packages) =>
      isOpen &&
      // Whoever comes back from an export before the changes are gone would change or keep those.
      !(isActive && isLoading(editor)) &&
      ((editor.worldIsInitialized && packages.isInitialized) || hasLoadFailed(editor)),
    [],
    [
      isOpen,
      useRouteIsActive(),
      editor,
      packages,
      // Every press in the settings needs it: before that is known, none would do anything.
      useSharedFacet(worldOperationsFacet),
    ],
  )
  // The way to a hosted server needs both, and a game may lack them: they are asked for, not waited for.
  useFacetEffect(
    noop,
    [],
    [useSharedFacet(vantalWorldUploaderFacet), useSharedFacet(networkWorldJoinerFacet)],
  )
  return (
    <>
      {useFacetUnwrap(isReady) === true ? <EditWorldRouteSettings worldId={id} /> : <Loading />}
      {/* The settings can go and come again, and the pack is in the world by then. */}
      <Mount when={isOpen}>
        <ActivatePackFromURL worldId={id} />
      </Mount>
    </>
  )
}

const isLoading = ({ loadWorldTaskState }: WorldEditorFacet) =>
  loadWorldTaskState === FacetTaskState.RUNNING

/** The frame alone, for the way back: a large world can take long. */
function Loading() {
  const { t } = useLocalization('CreateNewWorld')
  return <VanillaScreenLayout title={t('.editTitle')}>{() => null}</VanillaScreenLayout>
}
