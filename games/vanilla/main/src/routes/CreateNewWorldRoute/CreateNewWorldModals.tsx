/*
 * Mounts the modals of the world creation screen for as long as the state behind them holds; none
 * is opened by a call. Pack download and creation errors are read straight from the game's facets,
 * whereas the modals for a preview server follow `previewVantal.state`, which moves elsewhere.
 * Several can be there at once, so the order of the elements matters. Each preview server modal
 * has `giveUp` as its way out.
 */
import { useRouteIsActive } from '@pallix/router'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  createNewWorldFacet,
  createPreviewVantalFacet,
  resourcePacksFacet,
  ResourcePacksFacetStatus,
} from '@vanilla/engine'
import { MountWhile } from '../../components/MountWhile'
import { ResourcePacksDownloadProgressModal } from '../../components/PackDownloadModals'
import { VantalsCannotContactVantalsErrorModal } from '../../components/VantalsErrorModals'
import {
  VantalsCreatingVantalModal,
  VantalsFetchingVantalInformationModal,
} from '../../components/VantalsLoadingModals'
import { VantalsPreviewCreateModal } from '../../components/VantalsPreviewCreateModal'
import { VantalsPreviewSubscriptionNeededModal } from '../../components/VantalsPreviewSubscriptionNeededModal'
import {
  CreateOnVantalsErrorModal,
  CreateWorldErrorModal,
} from '../../components/WorldSettings/modals'
import { useClear } from '../../hooks'
import {
  CreateNewWorldOnPreviewVantalState,
  type PreviewVantalCreation,
} from './useCreateNewWorldOnPreviewVantal'

const {
  LOADING_VANTALS_LIST,
  SUBSCRIPTION_NEEDED,
  AWAITING_CONFIRMATION,
  CONFIRMED,
  AWAITING_WORLD_CREATION,
} = CreateNewWorldOnPreviewVantalState

/** What the game is busy with, or could not do. The last one lies on top. */
export function CreateNewWorldModals(props: PreviewVantalModalsProps) {
  return (
    <>
      <MountWhile
        game={resourcePacksFacet}
        holds={({ resourcePackToDownload, status }) =>
          resourcePackToDownload != null &&
          (status === ResourcePacksFacetStatus.StartDownload ||
            status === ResourcePacksFacetStatus.DownloadingResourcePacks)
        }
      >
        <PackDownloadProgress />
      </MountWhile>
      <MountWhile
        game={createNewWorldFacet}
        holds={({ createWorldError }) => createWorldError != null}
      >
        <CreateWorldErrorModal.Component />
      </MountWhile>
      <MountWhile
        game={createNewWorldFacet}
        holds={({ createOnVantalsError }) => createOnVantalsError != null}
      >
        <CreateOnVantalsErrorModal.Component />
      </MountWhile>
      <PreviewVantalModals {...props} />
    </>
  )
}

export interface PreviewVantalModalsProps {
  /**
   * Its `state` picks the modal, and its `confirm` answers the one for AWAITING_CONFIRMATION.
   */
  previewVantal: PreviewVantalCreation
  /** Ends the creation on a hosted server. */
  giveUp: () => void
}

/** On the way to a preview server for the world. */
function PreviewVantalModals({
  previewVantal: { state, confirm },
  giveUp,
}: PreviewVantalModalsProps) {
  // Two states share one modal, so it stays mounted when CONFIRMED turns into
  // AWAITING_WORLD_CREATION, where a mount for each state would close it and open it again.
  const isCreating = useFacetMap(
    (state) => state === CONFIRMED || state === AWAITING_WORLD_CREATION,
    [],
    [state],
  )
  // Read from the game's task and not from `state`, so it can be true along with any of the
  // others; it is mounted last for that reason. The check of the route keeps a failure from
  // opening a modal here while another screen is the active one.
  const hasFailed = useFacetMap(
    ({ createPreviewVantalFromSubscriptionTaskState }, isActive) =>
      isActive && createPreviewVantalFromSubscriptionTaskState === FacetTaskState.FAILED,
    [],
    [useSharedFacet(createPreviewVantalFacet), useRouteIsActive()],
  )
  return (
    <>
      <Mount when={state} condition={SUBSCRIPTION_NEEDED}>
        <VantalsPreviewSubscriptionNeededModal.Component onClose={giveUp} />
      </Mount>
      <Mount when={state} condition={AWAITING_CONFIRMATION}>
        <VantalsPreviewCreateModal.Component onConfirm={confirm} onClose={giveUp} />
      </Mount>
      <Mount when={isCreating}>
        <VantalsCreatingVantalModal onClickClose={giveUp} />
      </Mount>
      <Mount when={state} condition={LOADING_VANTALS_LIST}>
        <VantalsFetchingVantalInformationModal onClickClose={giveUp} />
      </Mount>
      <Mount when={hasFailed}>
        <VantalsCannotContactVantalsErrorModal.Component onClickClose={giveUp} />
      </Mount>
    </>
  )
}

/**
 * Download and import make up half of the bar each: a finished download with the import at 0.4
 * gives (1 + 0.4) / 2 = 0.7. The modal speaks of importing from the moment the download reaches 1
 * until the import does too, so 0.5 and 0 show as a download at 0.25. If the pack is gone from the
 * facet while this is still mounted, the title is empty.
 */
function PackDownloadProgress() {
  const packs = useSharedFacet(resourcePacksFacet)
  return (
    <ResourcePacksDownloadProgressModal.Component
      title={useFacetMap(
        ({ resourcePackToDownload }) => resourcePackToDownload?.title ?? '',
        [],
        [packs],
      )}
      percentage={useFacetMap(
        ({ downloadProgress, importProgress }) => (downloadProgress + importProgress) / 2,
        [],
        [packs],
      )}
      isImportingPack={useFacetMap(
        ({ downloadProgress, importProgress }) => downloadProgress >= 1 && importProgress < 1,
        [],
        [packs],
      )}
      onCancel={useClear(resourcePacksFacet, (packs) => packs.cancelDownload())}
    />
  )
}
