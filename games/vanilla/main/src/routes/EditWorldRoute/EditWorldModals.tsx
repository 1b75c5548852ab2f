/*
 * Shows dialogs over the edit screen for what the game is doing and for what failed. Progress is
 * read straight from the game's facets, while most failures come from useErrors, which turns them
 * into one boolean facet each. Those booleans both mount the error dialogs and feed telemetry, so
 * the two share one reading of the game's state. Failed joins have a component of their own,
 * because two of them can be answered on the spot, by using mobile data or by changing the skin.
 * The order of the elements matters, since later ones lie on top.
 */
import { useRouterAPI } from '@pallix/router'
import { Modal } from '@pallix/ui'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
  type SharedFacet,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  ExportWorldStatus,
  JoinVantalWorldResult,
  networkWorldJoinerFacet,
  optionsFacet,
  StartLocalWorldResult,
  vantalWorldUploaderFacet,
  worldEditorFacet,
  worldOperationsFacet,
  worldPackagesFacet,
  worldStartupFacet,
} from '@vanilla/engine'
import { useModalTelemetry } from '@vanilla/ui'
import {
  EditWorldErrorModal,
  hasConversionFailed,
  hasDuplicationFailed,
  hasLoadFailed,
  hasSaveFailed,
} from '../../components/EditWorldErrorModal'
import { ExportingWorldModal } from '../../components/ExportingWorldModal'
import { InvalidMultiplayerSkinModal } from '../../components/InvalidMultiplayerSkinModal'
import { JoinVantalsErrorModal } from '../../components/JoinVantalsErrorModal'
import { MobileDataBlockedModal } from '../../components/MobileDataBlockedModal'
import { MountWhile } from '../../components/MountWhile'
import { hasPackDownloadFailed, PackDownloads } from '../../components/PackDownloadModals'
import { UnexpectedLaunchErrorModal } from '../../components/UnexpectedLaunchErrorModal'
import { WorldStartProgress } from '../../components/WorldStartProgress'
import { useClear } from '../../hooks'
import {
  DuplicatingWorldModal,
  MakingInfiniteWorldProgressModal,
  SavingWorldModal,
  UploadVantalsErrorModal,
} from './modals'
import { EditWorldRoute, SCREEN } from './telemetry'

/**
 * In this file RUNNING means a progress dialog is due; errors are told by results and the helpers
 * for failures.
 */
const { RUNNING } = FacetTaskState
const { Ok, MissingDlcDependencies } = StartLocalWorldResult
/**
 * These two join results have dialogs of their own, so the general join error must leave them out.
 */
const { MobileDataBlockedAndNoWifi, InvalidCrossPlatformMultiplayerSkin } = JoinVantalWorldResult

export interface EditWorldModalsProps {
  /** Whether the way led from here onto a hosted server. Other joins fail elsewhere. */
  hasJoined: Facet<boolean>
}

/** What the game is busy with, or could not do. The one that came last lies on top. */
export function EditWorldModals({ hasJoined }: EditWorldModalsProps) {
  // Called once here and handed on to JoinErrors, since each further call would also report to
  // telemetry. `packs` and `launching` are not mounted from it; they serve the reports.
  const errors = useErrors(hasJoined)
  return (
    <>
      <PackDownloads />
      <WorldStartProgress />
      <MountWhile
        game={worldStartupFacet}
        holds={({ startLocalWorldResult: result }) => result != null && result !== Ok}
      >
        <UnexpectedLaunchErrorModal.Component />
      </MountWhile>
      <MountWhile
        game={worldEditorFacet}
        holds={({ saveLocalWorldTaskState }) => saveLocalWorldTaskState === RUNNING}
      >
        <SavingWorldModal.Component />
      </MountWhile>
      <Mount when={errors.editing}>
        <EditWorldErrorModal.Component />
      </Mount>
      <MountWhile
        game={worldOperationsFacet}
        holds={({ duplicateWorldTaskState }) => duplicateWorldTaskState === RUNNING}
      >
        <DuplicatingWorldModal.Component />
      </MountWhile>
      <MountWhile
        game={worldOperationsFacet}
        holds={({ makeWorldInfiniteState }) => makeWorldInfiniteState === RUNNING}
      >
        <MakingInfiniteWorldProgressModal.Component />
      </MountWhile>
      <MountWhile
        game={worldOperationsFacet}
        holds={({ exportWorldStatus: status }) =>
          status === ExportWorldStatus.Setup || status === ExportWorldStatus.Exporting
        }
      >
        <ExportingWorldModal.Component />
      </MountWhile>
      <MountWhile
        game={worldOperationsFacet}
        holds={({ exportWorldStatus }) =>
          exportWorldStatus === ExportWorldStatus.SelectingFileDestination
        }
      >
        <Modal.Overlay />
      </MountWhile>
      <Mount when={errors.uploading}>
        <UploadVantalsErrorModal.Component />
      </Mount>
      <JoinErrors {...errors} />
    </>
  )
}

/** What went wrong on the way into the hosted world that this one was uploaded to. */
function JoinErrors({ joining, mobileData, skin }: ReturnType<typeof useErrors>) {
  const { push } = useRouterAPI()
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  // The id becomes text for joinVantalWorld and the error dialog. A missing one becomes text too,
  // such as 'null', so this value cannot tell whether there was an upload.
  const worldId = useFacetMap(
    ({ uploadedVantalWorldId }) => String(uploadedVantalWorldId),
    [],
    [useSharedFacet(vantalWorldUploaderFacet)],
  )
  // Serves as the close action of the mobile data and skin dialogs, which stay for as long as the
  // join result does.
  const clear = useClear(networkWorldJoinerFacet, (joiner) => joiner.clearJoinVantalTaskState())
  const joinWithMobileData = useFacetCallback(
    (joiner, options, worldId) => () => {
      // Has to be set before the join begins, so that the new attempt is made with mobile data
      // allowed.
      options.useMobileDataOnce = true
      joiner.joinVantalWorld(worldId)
    },
    [],
    [joiner, useSharedFacet(optionsFacet), worldId],
  )
  return (
    <>
      <Mount when={joining}>
        <JoinVantalsErrorModal.Component worldId={worldId} />
      </Mount>
      <Mount when={mobileData}>
        <MobileDataBlockedModal.Component joinServer={joinWithMobileData} onClose={clear} />
      </Mount>
      <Mount when={skin}>
        <InvalidMultiplayerSkinModal.Component
          onClose={clear}
          onChangeSkin={() => push('/persona')}
        />
      </Mount>
    </>
  )
}

/**
 * The empty dependency list means that `holds` must not rely on props or state that change; the
 * callers pass functions that read the game's state alone. The comma in <T,> keeps TSX from
 * reading it as a tag.
 */
const useHolds = <T,>(game: SharedFacet<T>, holds: (state: T) => boolean): Facet<boolean> =>
  useFacetMap(holds, [], [useSharedFacet(game)])

/** Which errors there are. Telemetry hears of all of them whenever one comes or goes. */
function useErrors(hasJoined: Facet<boolean>) {
  // Null until the way has led from here onto a hosted server, which keeps all three join errors
  // false for joins begun elsewhere.
  const joinResult = useFacetMap(
    (hasJoined, { joinVantalResult }) => (hasJoined ? joinVantalResult : null),
    [],
    [hasJoined, useSharedFacet(networkWorldJoinerFacet)],
  )
  // From one join result at most one of `joining`, `mobileData` and `skin` is true. A blocked
  // connection without wifi gives only `mobileData`, an invalid skin only `skin`, any other
  // failure only `joining`, and Ok or null none of them.
  const errors = {
    editing: useFacetMap(
      (editor, operations) =>
        hasLoadFailed(editor) ||
        hasSaveFailed(editor) ||
        hasDuplicationFailed(operations) ||
        hasConversionFailed(operations),
      [],
      [useSharedFacet(worldEditorFacet), useSharedFacet(worldOperationsFacet)],
    ),
    joining: useFacetMap(
      (result) =>
        result != null &&
        result !== JoinVantalWorldResult.Ok &&
        result !== MobileDataBlockedAndNoWifi &&
        result !== InvalidCrossPlatformMultiplayerSkin,
      [],
      [joinResult],
    ),
    mobileData: useFacetMap((result) => result === MobileDataBlockedAndNoWifi, [], [joinResult]),
    skin: useFacetMap((result) => result === InvalidCrossPlatformMultiplayerSkin, [], [joinResult]),
    packs: useHolds(worldPackagesFacet, hasPackDownloadFailed),
    launching: useHolds(
      worldStartupFacet,
      // Missing packs are offered for download, so they are no surprise.
      ({ startLocalWorldResult: result }) =>
        result != null && result !== Ok && result !== MissingDlcDependencies,
    ),
    uploading: useHolds(
      vantalWorldUploaderFacet,
      ({ uploadWorldToVantalError }) => uploadWorldToVantalError != null,
    ),
  }
  // Pairs each error with its name in telemetry. Three share JoinVantalsError, but as no two of
  // them hold together, it is reported at most once in a run. An error added above needs a row
  // here to be reported.
  const names: [EditWorldRoute, Facet<boolean>][] = [
    [EditWorldRoute.WorldEditingError, errors.editing],
    [EditWorldRoute.JoinVantalsError, errors.joining],
    [EditWorldRoute.JoinVantalsError, errors.mobileData],
    [EditWorldRoute.JoinVantalsError, errors.skin],
    [EditWorldRoute.ResourcePackDownloadError, errors.packs],
    [EditWorldRoute.UnexpectedLaunchError, errors.launching],
    [EditWorldRoute.UploadVantalsError, errors.uploading],
  ]
  const report = useModalTelemetry()
  // Runs again when one of the booleans changes, then reports every error that holds. If editing
  // has failed and an upload fails as well, WorldEditingError is sent a second time along with
  // UploadVantalsError.
  useFacetEffect(
    (...isThere) =>
      names.forEach(([modal], index) => {
        // The values arrive in the order of `names`, because the facets below are mapped from that
        // same array; the index joins a value to its modal.
        if (isThere[index]) report({ screen: SCREEN, modal })
      }),
    [report],
    names.map(([, error]) => error),
  )
  return errors
}
