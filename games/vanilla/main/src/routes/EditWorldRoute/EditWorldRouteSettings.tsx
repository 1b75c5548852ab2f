/*
 * Joins the settings of the open world to everything a player can start from them. What the game
 * holds flows from the editor and packages facets through `useStoredWorld` into
 * `WorldSettingsWrapper` as props, and the presses come back through the callbacks beside them.
 * One result of `useActions` is handed to the hooks whose presses must not overlap, while clearing
 * player data, opting out and unlocking a template run outside it. The questions and notices that
 * the hooks return are rendered next to the wrapper, because an action that waits for an answer
 * goes on only when its dialog can be shown.
 */
import { createStaticFacet, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { ExportType, worldEditorFacet, worldPackagesFacet } from '@vanilla/engine'
import { useAchievementsDisabledMessagesOfWorld } from '../../components/Notifications'
import { WorldModeContext, WorldSettingsWrapper } from '../../components/WorldSettings'
import { useEditor, useEditWorldData } from '../../hooks'
import { EditWorldModals } from './EditWorldModals'
import {
  useActions,
  useClearPlayerData,
  useDelete,
  useDuplicate,
  useExport,
  useIsBackLocked,
  useLeave,
  useMakeInfinite,
  useOptOut,
  usePlay,
  usePlayOnVantal,
} from './operations'
import { usePackActions } from './usePackActions'

/**
 * The wrapper takes facets here, not plain booleans. Made once outside the component, they stay
 * the same over all renders.
 */
const always = createStaticFacet(true)
const never = createStaticFacet(false)

/** The screen on which players change a world of theirs. */
export function EditWorldRouteSettings({ worldId }: { worldId: string }) {
  const world = useStoredWorld()
  const packActions = usePackActions(worldId)
  const isBackLocked = useIsBackLocked()
  // Called once for the whole screen: the flag that shuts out presses during the way back lives
  // inside this result, so a hook that got a second one would not notice it.
  const actions = useActions()
  const { back, isLeaving, leaveQuestion } = useLeave(worldId, actions)
  const play = usePlay(worldId, actions)
  const { playOnVantal, hasJoined, subscriptionNotice } = usePlayOnVantal(worldId, actions)
  const { duplicate, duplicateQuestion } = useDuplicate(worldId, actions)
  const deleteWorld = useDelete(worldId, actions)
  const { exportWorld, exportQuestion } = useExport(worldId, ExportType.Regular, actions)
  // A second call, since each one keeps its own pending answer. Its question has to be rendered
  // below as well, or exporting a changed world as a template would wait for a dialog that nobody
  // sees.
  const template = useExport(worldId, ExportType.Template, actions)
  const makeInfinite = useMakeInfinite(worldId, actions)
  const { clearPlayerData, clearPlayerDataQuestion } = useClearPlayerData(worldId)
  const { optOut, optOutQuestion } = useOptOut(worldId)
  const unlockTemplateSettings = useUnlockTemplateSettings()

  return (
    <WorldModeContext.Provider value="edit">
      <WorldSettingsWrapper
        {...world}
        {...packActions}
        renderPage={always}
        isSeedChangeLocked={never}
        backButtonCallback={back}
        backButtonDisabled={isBackLocked}
        mainActionCallback={play}
        vantalsActionCallback={playOnVantal}
        isVantalsButtonDisabled={isLeaving}
        onUnlockTemplateSettings={unlockTemplateSettings}
        onMakeWorldInfinite={makeInfinite}
        onDuplicateWorld={duplicate}
        onDeleteWorld={deleteWorld}
        onExportWorld={exportWorld}
        onExportTemplate={template.exportWorld}
        onClearPlayerData={clearPlayerData}
        onOptOut={optOut}
      />
      <EditWorldModals hasJoined={hasJoined} />
      {leaveQuestion}
      {duplicateQuestion}
      {exportQuestion}
      {template.exportQuestion}
      {clearPlayerDataQuestion}
      {subscriptionNotice}
      {optOutQuestion}
    </WorldModeContext.Provider>
  )
}

/** What the game holds of the open world, part by part. */
function useStoredWorld() {
  const sections = useEditWorldData()
  const worldPacks = useFacetMap(
    ({ worldPacksData }) => worldPacksData,
    [],
    [useSharedFacet(worldPackagesFacet)],
  )
  const achievementsDisabledMessages = useAchievementsDisabledMessagesOfWorld({
    ...sections,
    worldPacks,
  })
  return {
    ...sections,
    worldPacks,
    achievementsDisabledMessages,
    isAchievementsDisabled: useEditor((editor) => editor.isAchievementsEditDisabled),
    isUsingTemplate: useEditor(({ worldData }) => worldData.isUsingTemplate),
    isLockedTemplate: useEditor(({ worldData }) => worldData.lockedTemplate),
    isEditorWorld: useEditor(({ isEditorWorld }) => isEditorWorld),
    worldSummary: useEditor(({ worldSummary }) => worldSummary),
    worldPreviewImage: useEditor(({ worldSummary }) => worldSummary.worldIconPath),
  }
}

const useUnlockTemplateSettings = () =>
  useFacetCallback(
    ({ worldData }) =>
      () => {
        // Assigns to the game's own record, and only if the template is locked, so a press on an
        // unlocked one writes nothing.
        if (worldData.lockedTemplate) worldData.lockedTemplate = false
      },
    [],
    [useSharedFacet(worldEditorFacet)],
  )
