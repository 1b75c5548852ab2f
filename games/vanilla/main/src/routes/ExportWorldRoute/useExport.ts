import { useRef } from 'react'
import { useLocalization } from '@pallix/localization'
import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  ExportWorldFlags,
  ExportWorldResult,
  ExportWorldStatus,
  worldOperationsFacet,
} from '@vanilla/engine'
import { hasLoadFailed } from '../../components/EditWorldErrorModal'
import { useEditor, useEditWorldData, useLeadBack, useNotify, useWorldID } from '../../hooks'

export type ExportOptions = ReturnType<typeof useExport>['options']

/** What the player asks for, the call for it, and what becomes of that. */
export function useExport(isRegularExport: Facet<boolean>) {
  const operations = useSharedFacet(worldOperationsFacet)
  const { generalData } = useEditWorldData()
  const clearPlayerData = useFacetState(false)
  const forceHardcoreMode = useFacetState(false)
  const exportAsTemplate = useFacetState(false)
  // There, a player without their data would get the life back that they have lost.
  const mustKeepPlayerData = useFacetMap(
    (isRegular, { isHardcore }) => isRegular && isHardcore,
    [],
    [isRegularExport, generalData],
  )

  const loadState = useLoadState()
  const startExport = useFacetCoroutine(
    (operations, worldId, isPlayerDataCleared, mustKeepPlayerData, isHardcore, isTemplate) =>
      function* () {
        yield loadState
        // A second press can come before the game's own dialog.
        if (operations.exportWorldStatus !== ExportWorldStatus.Idle) return
        const { None, ClearPlayerData, ForceHardcoreMode } = ExportWorldFlags
        const flags =
          (isPlayerDataCleared && !mustKeepPlayerData ? ClearPlayerData : None) |
          (isHardcore ? ForceHardcoreMode : None)
        if (isTemplate) operations.exportWorldAsTemplate(worldId, flags)
        else operations.exportWorld(worldId, flags)
      },
    [],
    [
      operations,
      useWorldID(),
      clearPlayerData[0],
      mustKeepPlayerData,
      forceHardcoreMode[0],
      exportAsTemplate[0],
    ],
  )

  const leave = useLeave()
  useHandleResult(exportAsTemplate[0], leave)
  useFacetEffect(
    (loadState) => {
      // The settings tell of it, and closing that leads away from them: there is nothing to export.
      if (loadState === FacetTaskState.FAILED) leave()
    },
    [leave],
    [loadState],
  )
  return {
    options: { clearPlayerData, mustKeepPlayerData, forceHardcoreMode, exportAsTemplate },
    errorTitle: useErrorTitle(),
    startExport,
    leave,
  }
}

/** Changes that are not to be saved are gone once the world has been loaded again. */
const useLoadState = () =>
  useEditor((editor) => {
    if (editor.loadWorldTaskState === FacetTaskState.RUNNING) return FacetTaskState.RUNNING
    return hasLoadFailed(editor) ? FacetTaskState.FAILED : FacetTaskState.DONE
  })

function useLeave() {
  const leadBack = useLeadBack()
  return useFacetCoroutine(
    (operations) =>
      function* () {
        operations.clearExportWorldResult()
        yield* leadBack()
      },
    [leadBack],
    [useSharedFacet(worldOperationsFacet)],
  )
}

function useHandleResult(exportAsTemplate: Facet<boolean>, leave: () => void) {
  const { t } = useLocalization('EditWorld.notificationToasts')
  const isFresh = useRef(true)
  const notify = useNotify()
  useFacetEffect(
    (operations, isTemplate) => {
      if (isFresh.current) {
        // An earlier export may have ended after the player had left. It is not about this visit.
        isFresh.current = false
        operations.clearExportWorldResult()
      } else if (operations.exportWorldResult === ExportWorldResult.Ok) {
        notify(t(isTemplate ? '.exportedTemplate' : '.exportedWorld'))
        leave()
      } else if (operations.exportWorldResult === ExportWorldResult.Cancelled) {
        operations.clearExportWorldResult()
      }
    },
    [notify, t, leave],
    [useSharedFacet(worldOperationsFacet), exportAsTemplate],
  )
}

const errorTitles: Partial<Record<ExportWorldResult, string>> = {
  [ExportWorldResult.NeedToRemoveVRHeadset]: '.needToRemoveVRHeadset.title',
  [ExportWorldResult.IncorrectWorldId]: '.incorrectWorldID.title',
}
const noErrors: readonly ExportWorldResult[] = [ExportWorldResult.Ok, ExportWorldResult.Cancelled]

/** Nothing while there is no error. */
function useErrorTitle() {
  const { t } = useLocalization('ExportWorld.error')
  return useFacetMap(
    ({ exportWorldResult }) =>
      exportWorldResult == null || noErrors.includes(exportWorldResult)
        ? undefined
        : t(errorTitles[exportWorldResult] ?? '.unknownError.title'),
    [t],
    [useSharedFacet(worldOperationsFacet)],
  )
}
