/*
 * Lays out the first tab of the settings from top to bottom: banners, name, game mode, difficulty,
 * hardcore mode and the actions on the stored world. The parts share the generalData facet, which
 * they read and write directly, so a change in one shows up in the others without passing through
 * this component. What is shown depends on whether a world is created or edited, on the kind of
 * build, on the generator and on whether it is an editor world. Nearly all parts are mounted
 * deferred, so that the tab needn't build everything at once.
 */
import { DeferredMount, DeferredMountWithCallback } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { SectionHeader } from '@pallix/ui'
import { Mount, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { buildSettingsFacet, FeatureFlag, GeneratorType, useFeatureFlag } from '@vanilla/engine'
import { HardcoreModeMessageTab } from '../../../Notifications'
import { VanillaTextField } from '../../../VanillaTextField'
import { MAX_WORLD_NAME_LENGTH } from '../../constants'
import { useWorldMode } from '../../contexts'
import { useSetting } from '../../useSetting'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { DesignPreviewPanel } from './DesignPreviewPanel'
import { DifficultyToggles } from './DifficultyToggles'
import { FileManagementButtons } from './FileManagementButtons'
import { GameModeToggles } from './GameModeToggles'
import { HardcoreModeToggle } from './HardcoreModeToggle'
import { MakeInfinitePanel } from './MakeInfinitePanel'
import { PermissionBanners } from './PermissionBanners'
import type { GeneralTabProps } from './props'

/** The name of the world, how it is played, and what else can be done with it. */
export function GeneralTab(props: GeneralTabProps) {
  // Two namespaces: one for the tab itself, the other only for its name in the side menu, which
  // the narrator reads.
  const { t } = useLocalization('CreateNewWorld.general')
  const { t: tMenu } = useLocalization('CreateNewWorldSideMenu')
  const { generalData, isLockedTemplate, isHardcoreMode, isEditorWorld, worldSummary } = props
  // A plain boolean, unlike the facets below. That is why the layout tests it with && and leaves
  // the facets to Mount.
  const isEditing = useWorldMode() === 'edit'
  const hasHardcoreMode = useFeatureFlag(FeatureFlag.HardcoreMode)
  const isUnfinished = useFacetMap(
    ({ isDevBuild, isPreviewBuild }) => isDevBuild || isPreviewBuild,
    [],
    [useSharedFacet(buildSettingsFacet)],
  )
  // Only worlds of the legacy generator have an end, so the panel for making them infinite depends
  // on this. The layout adds that the world has to be an edited one.
  const isLimited = useFacetMap(
    (generator) => generator === GeneratorType.Legacy,
    [],
    [props.generatorType],
  )
  // The feature flag is a plain value and has to be in the dependencies, or the result would keep
  // the flag of an earlier render. With the flag on, an ordinary world gets the switch and an
  // editor world doesn't.
  const canBeHardcore = useFacetMap(
    (isEditorWorld) => hasHardcoreMode && !isEditorWorld,
    [hasHardcoreMode],
    [isEditorWorld],
  )
  // The notice is for hardcore worlds that already exist. While one is being created this stays
  // undefined, even with the switch turned on.
  const messageTab = useFacetMap(
    (isHardcore) => (isHardcore && isEditing ? HardcoreModeMessageTab.GENERAL_TAB : undefined),
    [isEditing],
    [isHardcoreMode],
  )

  // The order of the children is the order on the page. Game mode and difficulty sit in
  // DeferredMountWithCallback because they report the end of their mounting through
  // useNotifyMountComplete; the other parts don't, and use the plain DeferredMount. Keep wrapper
  // and component paired when moving or adding one. Conditions stand outside the deferred mount,
  // so a part that isn't due doesn't take a turn.
  return (
    <WorldSettingsTabContainer
      {...props}
      narrationText={tMenu('.generalTabLabel')}
      hardcoreModeMessageTab={messageTab}
    >
      <PermissionBanners />
      {isEditing && (
        <Mount when={isUnfinished}>
          <DeferredMount>
            <DesignPreviewPanel onOptOut={props.onOptOut} />
          </DeferredMount>
        </Mount>
      )}
      <Mount when={isEditorWorld}>
        <DeferredMount>
          <SectionHeader title={t('.projectHeader')} />
        </DeferredMount>
      </Mount>
      <DeferredMount>
        <WorldName
          generalData={generalData}
          isLockedTemplate={isLockedTemplate}
          isEditorWorld={isEditorWorld}
        />
      </DeferredMount>
      <Mount when={isEditorWorld}>
        <DeferredMount>
          <SectionHeader
            title={t('.exportSettingsHeader')}
            description={t('.exportSettingsDescription')}
          />
        </DeferredMount>
      </Mount>
      <DeferredMountWithCallback>
        <GameModeToggles
          generalData={generalData}
          isLockedTemplate={isLockedTemplate}
          isUsingTemplate={props.isUsingTemplate}
          achievementsDisabledMessages={props.achievementsDisabledMessages}
          isHardcoreMode={isHardcoreMode}
        />
      </DeferredMountWithCallback>
      <DeferredMountWithCallback>
        <DifficultyToggles
          generalData={generalData}
          isLockedTemplate={isLockedTemplate}
          isHardcoreMode={isHardcoreMode}
        />
      </DeferredMountWithCallback>
      <Mount when={canBeHardcore}>
        <DeferredMount>
          <HardcoreModeToggle generalData={generalData} editingWorld={isEditing} />
        </DeferredMount>
      </Mount>
      {isEditing && (
        <Mount when={isLimited}>
          <DeferredMount>
            <MakeInfinitePanel onMakeWorldInfinite={props.onMakeWorldInfinite} />
          </DeferredMount>
        </Mount>
      )}
      {isEditing && worldSummary && (
        <DeferredMount>
          <FileManagementButtons
            worldSummary={worldSummary}
            onDuplicateWorld={props.onDuplicateWorld}
            onDeleteWorld={props.onDeleteWorld}
            onExportWorld={props.onExportWorld}
          />
        </DeferredMount>
      )}
    </WorldSettingsTabContainer>
  )
}

/** What is made for the game's editor is called a project. */
function WorldName({
  generalData,
  isLockedTemplate,
  isEditorWorld,
}: Pick<GeneralTabProps, 'generalData' | 'isLockedTemplate' | 'isEditorWorld'>) {
  // The name can be edited in place through useSetting, which reads and writes worldName on
  // generalData. A locked template disables the field.
  const { t } = useLocalization('CreateNewWorld.general')
  const [worldName, setWorldName] = useSetting(generalData, 'worldName')
  // Unwrapped, because the translation keys are picked while rendering and need a plain value.
  // Only a real true counts, so anything else falls back to the wording for ordinary worlds.
  const isProject = useFacetUnwrap(isEditorWorld) === true
  return (
    <VanillaTextField
      label={t(isProject ? '.editor.worldNameTitle' : '.worldNameTitle')}
      placeholder={t(isProject ? '.editor.worldNamePlaceholder' : '.worldNamePlaceholder')}
      maxLength={MAX_WORLD_NAME_LENGTH}
      value={worldName}
      onChange={setWorldName}
      filterProfanity
      disabled={isLockedTemplate}
    />
  )
}
