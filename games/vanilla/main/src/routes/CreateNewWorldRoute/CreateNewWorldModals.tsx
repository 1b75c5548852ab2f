import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, resourcePacksFacet, ResourcePacksFacetStatus } from '@vanilla/engine'
import { MountWhile } from '../../components/MountWhile'
import { ResourcePacksDownloadProgressModal } from '../../components/PackDownloadModals'
import {
  CreateOnVantalsErrorModal,
  CreateWorldErrorModal,
} from '../../components/WorldSettings/modals'

/** What the game is busy with, or could not do. The last one lies on top. */
export function CreateNewWorldModals() {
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
    </>
  )
}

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
      onCancel={useFacetCallback((packs) => () => packs.cancelDownload(), [], [packs])}
    />
  )
}
