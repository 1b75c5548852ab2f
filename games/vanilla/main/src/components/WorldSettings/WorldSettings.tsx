/*
 * Splits the screen's data among the side menu and the tabs, which lie side by side in a grid.
 * Facets carry the data, a few of them derived here, so a changed value reaches a tab without new
 * props. The named tabs go through Tab, which binds their props into a component for TabWrapper;
 * that one compares the name with the path and keeps an opened tab mounted but hidden.
 * useAutofocus moves the focus to the main button when the screen becomes active and no modal is
 * open.
 */
import { useRouteIsActive } from '@pallix/router'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { Grid, useIsAnyModalVisible } from '@pallix/ui'
import { Mount, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FeatureFlag, isTuviBuildSelector, useFeatureFlag } from '@vanilla/engine'
import { useMemo, type ComponentType } from 'react'
import { TabWrapper } from '../TabWrapper'
import { MAIN_BUTTON, type WorldSettingsTab } from './constants'
import { useWorldMode } from './contexts'
import type { WorldSettingsProps } from './props'
import { WorldSettingsSideMenu } from './SideMenu'
import { AdvancedTab } from './tabs/AdvancedTab'
import { BehaviorPacksTab } from './tabs/BehaviorPacksTab'
import { CheatsTab } from './tabs/CheatsTab'
import { CreateTestWorldTabWrapper } from './tabs/CreateTestWorldTab'
import { DebugTab } from './tabs/DebugTab'
import {
  ExperimentalFeaturesActivationWarningModal,
  ExperimentalFeaturesTab,
} from './tabs/ExperimentalFeaturesTab'
import { GeneralTab } from './tabs/GeneralTab'
import { MultiplayerTab } from './tabs/MultiplayerTab'
import { ResourcePacksTab } from './tabs/ResourcePacksTab'
import { ScriptingCodingTab } from './tabs/ScriptingCodingTab'

/** The side menu, and beside it the tab that the path names. */
export function WorldSettings({
  generalData,
  advancedData,
  cheatsData,
  experimentsData,
  multiplayerData,
  worldPacks,
  isUsingTemplate,
  worldSummary,
  onSeedValueChange,
  isSeedChangeLocked,
  onExportTemplate,
  onClearPlayerData,
  ...props
}: WorldSettingsProps) {
  const mode = useWorldMode()
  const isTuviBuild = useSharedFacet(isTuviBuildSelector)
  const hasHardcoreMode = useFeatureFlag(FeatureFlag.HardcoreMode)
  // While the feature flag is off, whatever receives this facet treats a hardcore world as an
  // ordinary one: flag false and isHardcore true give false.
  const isHardcoreMode = useFacetMap(
    ({ isHardcore }) => hasHardcoreMode && isHardcore,
    [hasHardcoreMode],
    [generalData],
  )
  const generatorType = useFacetMap(({ generatorType }) => generatorType, [], [advancedData])
  // Either condition hides the button; an editor world lacks it in any build.
  const showVantalsButton = useFacetMap(
    (isEditorWorld, isTuviBuild) => !isEditorWorld && !isTuviBuild,
    [],
    [props.isEditorWorld, isTuviBuild],
  )
  useAutofocus()

  // Shared by the tabs that spread it. The object is new at each render, but Tab compares the
  // values inside and not the object, so the tabs are kept.
  const notices = {
    isLockedTemplate: props.isLockedTemplate,
    isAchievementsDisabled: props.isAchievementsDisabled,
    achievementsDisabledMessages: props.achievementsDisabledMessages,
    onUnlockTemplateSettings: props.onUnlockTemplateSettings,
    isEditorWorld: props.isEditorWorld,
  }
  // Goes to both pack tabs as it is, notices included; whatever is added here reaches the two
  // alike.
  const packs = {
    ...notices,
    worldPacks,
    multiplayerData,
    onActivatePack: props.onActivatePack,
    onDeactivatePack: props.onDeactivatePack,
    onChangePackPriority: props.onChangePackPriority,
    onClickPackSettings: props.onClickPackSettings,
  }
  // The warning modal stands outside the grid and the tabs, so it does not depend on which tab is
  // open. The scripting tab needs the same two conditions as its menu entry, create mode and
  // isTuviBuild; change them together, or the menu would lead to a tab that isn't there.
  return (
    <>
      <Grid noGutters>
        <Grid.Row fullHeight>
          <Grid.Column wideSize={4} narrowSize={3}>
            <WorldSettingsSideMenu
              generalData={generalData}
              multiplayerData={multiplayerData}
              worldPacks={worldPacks}
              worldPreviewImage={props.worldPreviewImage}
              isHardcoreMode={isHardcoreMode}
              showSpinner={props.isPageLoading}
              showVantalsButton={showVantalsButton}
              isVantalsButtonDisabled={props.isVantalsButtonDisabled}
              onMainActionClick={props.mainActionCallback}
              onMainVantalsActionClick={props.vantalsActionCallback}
            />
          </Grid.Column>
          <Grid.Column wideSize={8} narrowSize={5}>
            <Tab
              name="general"
              component={GeneralTab}
              props={{
                ...notices,
                generalData,
                worldSummary,
                isUsingTemplate,
                isHardcoreMode,
                generatorType,
                onMakeWorldInfinite: props.onMakeWorldInfinite,
                onDuplicateWorld: props.onDuplicateWorld,
                onDeleteWorld: props.onDeleteWorld,
                onExportWorld: props.onExportWorld,
                onOptOut: props.onOptOut,
              }}
            />
            <Tab
              name="experimental"
              component={ExperimentalFeaturesTab}
              props={{ ...notices, experimentsData }}
            />
            <Tab
              name="cheats"
              component={CheatsTab}
              props={{ ...notices, cheatsData, isHardcoreMode }}
            />
            <Tab
              name="advanced"
              component={AdvancedTab}
              props={{
                ...notices,
                advancedData,
                cheatsData,
                isUsingTemplate,
                isHardcoreMode,
                onSeedValueChange,
                isSeedChangeLocked,
              }}
            />
            <Tab
              name="multiplayer"
              component={MultiplayerTab}
              props={{
                ...notices,
                multiplayerData,
                worldPacks,
                onDeactivatePack: props.onDeactivatePack,
              }}
            />
            {mode === 'create' && (
              <Mount when={isTuviBuild}>
                <Tab
                  name="scripting-coding"
                  component={ScriptingCodingTab}
                  props={{ ...notices, cheatsData }}
                />
              </Mount>
            )}
            <Tab name="resource-packs" component={ResourcePacksTab} props={packs} />
            <Tab name="behavior-packs" component={BehaviorPacksTab} props={packs} />
            <Tab
              name="debug"
              component={DebugTab}
              props={{ ...notices, onExportTemplate, onClearPlayerData }}
            />
            {import.meta.env.DEV && (
              <CreateTestWorldTabWrapper
                generalData={generalData}
                advancedData={advancedData}
                cheatsData={cheatsData}
              />
            )}
          </Grid.Column>
        </Grid.Row>
      </Grid>
      <ExperimentalFeaturesActivationWarningModal experimentsData={experimentsData} />
    </>
  )
}

interface TabProps<P extends object> {
  name: WorldSettingsTab
  component: ComponentType<P>
  /**
   * Its values must keep their identity between renders: a function written inline would be new
   * each time and make the tab begin anew.
   */
  props: P
}

/** One tab. It is the same component, and keeps its state, for as long as its props are the same objects. */
function Tab<P extends object>({ name, component: Content, props }: TabProps<P>) {
  // The values are the dependencies, so the keys have to be the same, in the same order, at each
  // render: React expects a dependency list of constant length. With { a, b } unchanged the
  // function is reused; a new b gives another component type, which React mounts afresh, dropping
  // the tab's state.
  const ContentWithProps = useMemo(
    () => () => <Content {...props} />,
    [Content, ...Object.values(props)],
  )
  return <TabWrapper tab={name} component={ContentWithProps} />
}

/**
 * Whoever comes to the screen can go on at once, or first answers the dialog that lies over it. Who comes back to
 * it goes on where they were.
 */
function useAutofocus() {
  const setFocusedId = useSetFocusedId()
  const isModalVisible = useIsAnyModalVisible()
  useFacetEffect(
    (isActive) => {
      // The modal's state is read at this moment with get() and not listed among the facets, so
      // closing a modal later does not run the effect and move the focus. An unknown state is not
      // true and so counts as no modal.
      if (isActive && isModalVisible.get() !== true) setFocusedId(MAIN_BUTTON, true)
    },
    [setFocusedId, isModalVisible],
    [useRouteIsActive()],
  )
}
