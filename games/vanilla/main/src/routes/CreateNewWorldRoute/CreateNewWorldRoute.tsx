import { useCallback } from 'react'
import { InputMethod } from '@pallix/device-information'
import { inputFacet } from '@pallix/engine'
import { useRouterAPI } from '@pallix/router'
import { Mount, useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, optionsFacet, resourcePacksFacet } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import { useAchievementsDisabledMessagesOfWorld } from '../../components/Notifications'
import {
  IsWorldTemplateLoading,
  WorldModeContext,
  WorldSettingsWrapper,
} from '../../components/WorldSettings'
import { LoseYourChangesModal, TemplateErrorModal } from '../../components/WorldSettings/modals'
import { CREATION_TIME, useActOnce, useCreation, useModalOfScreen } from '../../hooks'
import { CreateNewWorldModals } from './CreateNewWorldModals'
import { useApplyWorldTemplate } from './useApplyWorldTemplate'
import { useHostedCreation } from './useHostedCreation'
import { usePackActions } from './usePackActions'

/** The screen on which players make a new world. */
export function CreateNewWorldRoute() {
  const hostedCreation = useHostedCreation()
  const world = useNewWorld()
  const packActions = usePackActions()
  const templateError = useModalOfScreen(TemplateErrorModal)
  const isTemplateLoading = useApplyWorldTemplate(templateError.show)
  const unlockTemplateSettings = useUnlockTemplateSettings()
  const changeSeed = useChangeSeed()
  // The buttons are still there until the game opens the world, leads on to the servers or says no.
  const createOnce = useActOnce(
    useCreation(
      ({ createWorldError, createOnVantalsError }) =>
        createWorldError ?? createOnVantalsError ?? null,
    ),
    CREATION_TIME,
  )
  const { back, leave, unlessAsked, leaveQuestion } = useLeave(createOnce, hostedCreation.giveUp)
  const createWorld = useCreateWorld(createOnce, hostedCreation.giveUp)
  const createOnVantals = useCallback(
    // Players whose account is refused hear no more of it, and may ask again.
    () => createOnce(hostedCreation.create, false),
    [createOnce, hostedCreation.create],
  )

  return (
    <WorldModeContext.Provider value="create">
      <IsWorldTemplateLoading.Provider value={isTemplateLoading}>
        <WorldSettingsWrapper
          {...world}
          {...packActions}
          isPageLoading={isTemplateLoading}
          onUnlockTemplateSettings={unlockTemplateSettings}
          onSeedValueChange={changeSeed}
          backButtonCallback={back}
          backButtonDisabled={false}
          mainActionCallback={() => unlessAsked(createWorld)}
          vantalsActionCallback={() => unlessAsked(createOnVantals)}
        />
        <CreateNewWorldModals {...hostedCreation} />
        <Mount when={templateError.isVisible}>
          <TemplateErrorModal.Component onClose={leave} />
        </Mount>
        {leaveQuestion}
      </IsWorldTemplateLoading.Provider>
    </WorldModeContext.Provider>
  )
}

/** What the game holds of the next world, part by part. */
function useNewWorld() {
  const worldPacks = useSharedFacet(resourcePacksFacet)
  const experimentsData = useCreation(({ worldCreationData }) => worldCreationData.betaFeatures)
  const sections = {
    generalData: useCreation(({ worldCreationData }) => worldCreationData.general),
    advancedData: useCreation(({ worldCreationData }) => worldCreationData.advanced),
    cheatsData: useCreation(({ worldCreationData }) => worldCreationData.cheats),
    multiplayerData: useCreation(({ worldCreationData }) => worldCreationData.multiplayer),
  }
  const achievementsDisabledMessages = useAchievementsDisabledMessagesOfWorld({
    ...sections,
    experimentsData,
    worldPacks,
  })
  return {
    ...sections,
    experimentsData,
    worldPacks,
    achievementsDisabledMessages,
    isAchievementsDisabled: useCreation(({ isAchievementsDisabled }) => isAchievementsDisabled),
    isUsingTemplate: useCreation(({ isUsingTemplate }) => isUsingTemplate),
    isLockedTemplate: useCreation(({ isLockedTemplate }) => isLockedTemplate),
    isSeedChangeLocked: useCreation(
      ({ isUsingTemplate, isRandomSeedAllowed }) => isUsingTemplate && !isRandomSeedAllowed,
    ),
    isEditorWorld: useCreation(({ isEditorWorld }) => isEditorWorld),
    worldPreviewImage: useCreation(({ worldPreviewImagePath }) => worldPreviewImagePath ?? ''),
    renderPage: useCreation(({ consumeResetFlag }) => !consumeResetFlag),
  }
}

/** Back, with a question if the player has changed anything. */
function useLeave(createOnce: ReturnType<typeof useActOnce>, giveUpHostedCreation: () => void) {
  const { goBack } = useRouterAPI()
  const { isVisible, show, hide } = useModalOfScreen(LoseYourChangesModal)
  const leave = useCallback(
    // Nothing is created from then on, and a world that is on its way is not left, unless it never comes.
    () =>
      createOnce(() => {
        giveUpHostedCreation()
        goBack()
      }, false),
    [createOnce, giveUpHostedCreation, goBack],
  )
  const back = useFacetCallback(
    (creation) => () => (creation.checkIfUserHasChangedSettings() ? show() : leave()),
    [leave, show],
    [useSharedFacet(createNewWorldFacet)],
  )
  const leaveQuestion = (
    <Mount when={isVisible}>
      <LoseYourChangesModal.Component onLeave={leave} onClose={hide} />
    </Mount>
  )
  // A press can be faster than the question, and would meet what lies behind it.
  const unlessAsked = (create: () => void) => {
    if (isVisible.get() !== true) create()
  }
  return { back, leave, unlessAsked, leaveQuestion }
}

const useUnlockTemplateSettings = () =>
  useFacetCallback(
    (creation) => () => creation.unlockTemplateSettings(),
    [],
    [useSharedFacet(createNewWorldFacet)],
  )

/** Another seed is another world, which the picture of a chosen one does not show. */
const useChangeSeed = () =>
  useFacetCallback(
    (creation) => (seed: string) => {
      const { advanced } = creation.worldCreationData
      if (creation.worldPreviewImagePath && seed !== advanced.worldSeed) {
        creation.worldPreviewImagePath = ''
      }
      advanced.worldSeed = seed
    },
    [],
    [useSharedFacet(createNewWorldFacet)],
  )

/** On a touch screen the first world starts with a question, whose screen then creates it. */
function useCreateWorld(
  createOnce: ReturnType<typeof useActOnce>,
  giveUpHostedCreation: () => void,
) {
  const { push } = useRouterAPI()
  const reportPress = useReportPress()
  return useFacetCallback(
    (creation, { showTouchControlSelectionScreen }, { currentInputType }) =>
      () =>
        createOnce(() => {
          // The player may have turned back while choosing a server: the next choice is for another world.
          giveUpHostedCreation()
          if (showTouchControlSelectionScreen && currentInputType === InputMethod.TOUCH) {
            creation.inWorldCreation = true
            push('/touch-control-selection')
          } else {
            reportPress('Create_World_Button_PallixUI')
            creation.createWorld()
          }
        }),
    [createOnce, push, reportPress, giveUpHostedCreation],
    [useSharedFacet(createNewWorldFacet), useSharedFacet(optionsFacet), useSharedFacet(inputFacet)],
  )
}
