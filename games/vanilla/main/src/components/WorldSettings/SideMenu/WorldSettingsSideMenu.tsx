/*
 * Lays out the column from which a world is entered and its settings are browsed. Build settings,
 * feature flags and the world mode decide the wording, the look of the buttons and the list of
 * tabs, while the world's own data arrives as facets. Both buttons send their action through
 * whenAgreed, which may hold it back until the hardcore warning is answered. A separate effect
 * brings the column back to the top when the picture changes.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useIsDisplayed } from '@pallix/scaling'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Button, SideMenu } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  Mount,
  useFacetLayoutEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  buildSettingsFacet,
  DifficultyEnum,
  ENABLE_CREATE_WORLD_GRAY_BUTTON,
  FeatureFlag,
  GameMode,
  useFeatureFlag,
  useLocalization,
  type GeneralWorldSettings,
} from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { useShouldShowParentalPermission } from '@vanilla/ui'
import { useRef, type RefObject } from 'react'
import { MAIN_BUTTON, SECONDARY_BUTTON, SIDE_MENU } from '../constants'
import { useWorldMode } from '../contexts'
import { isMultiplayerOn } from '../multiplayer'
import type { HardcoreProps, WorldSettingsProps } from '../props'
import { getMenuItems } from './menuItems'
import { SideMenuItem } from './SideMenuItem'
import { useHardcoreWarning } from './useHardcoreWarning'
import { WorldImage } from './WorldImage'

export interface WorldSettingsSideMenuProps
  extends
    HardcoreProps,
    Pick<
      WorldSettingsProps,
      | 'generalData'
      | 'multiplayerData'
      | 'worldPacks'
      | 'worldPreviewImage'
      | 'isVantalsButtonDisabled'
    > {
  onMainActionClick: () => void
  onMainVantalsActionClick: () => void
  showSpinner?: Facet<boolean>
  showVantalsButton: Facet<boolean>
}

/**
 * Made once for the module: created inside the component as a default value, it would be a new
 * facet at each render.
 */
const no = createStaticFacet(false)

/**
 * Keyed by the world mode; the hint is shared by both buttons of a mode.
 */
const texts = {
  create: { main: '.create', vantals: '.createOnVantal', hint: '.narrationCreateButtonHint' },
  edit: { main: '.play', vantals: '.playOnVantal', hint: '.narrationPlayButtonHint' },
}

/** The world's picture, the ways into the world, and the list of the tabs. */
export function WorldSettingsSideMenu({
  generalData,
  multiplayerData,
  worldPacks,
  worldPreviewImage,
  isHardcoreMode,
  isVantalsButtonDisabled = no,
  onMainActionClick,
  onMainVantalsActionClick,
  showSpinner = no,
  showVantalsButton,
}: WorldSettingsSideMenuProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const mode = useWorldMode()
  const isSecondVariant = useFeatureFlag(FeatureFlag.NewEditWorldScreenSecondVariant)
  const isVantalsButtonGray = useFeatureFlag(ENABLE_CREATE_WORLD_GRAY_BUTTON)
  const mainText = t(texts[mode].main)
  // The second variant changes this text for an existing world alone; in create mode it remains
  // '.createOnVantal'.
  const vantalsText = t(
    mode === 'edit' && isSecondVariant ? '.playOnVantalSecondVariant' : texts[mode].vantals,
  )
  const hint = useWorldHint(generalData, isHardcoreMode)

  // Blocks both buttons, but just while multiplayer is on: turning it off lifts this block for a
  // player who still needs permission.
  const isMultiplayerForbidden = useFacetMap(
    (needsPermission, multiplayer) => needsPermission && isMultiplayerOn(multiplayer),
    [],
    [useShouldShowParentalPermission(), multiplayerData],
  )
  // Low storage blocks this button but is not among the reasons listed for the other one, which
  // has isVantalsButtonDisabled instead.
  const isMainButtonDisabled = useFacetMap(
    ({ isStorageLow }, isForbidden) => isStorageLow || isForbidden,
    [],
    [useSharedFacet(deviceInformationFacet), isMultiplayerForbidden],
  )
  const items = useFacetMap(
    ({ isDevBuild, isTuviBuild }) =>
      getMenuItems({ mode, isDevBuild, isTuviBuild, isSecondVariant }),
    [mode, isSecondVariant],
    [useSharedFacet(buildSettingsFacet)],
  )
  // The warning has to stay in the tree below, or show() would have nothing to display and a held
  // action could not be confirmed.
  const { whenAgreed, warning } = useHardcoreWarning(isHardcoreMode)
  const scrollRef = useRef<HTMLElement>(null)
  useScrollToNewPicture(scrollRef, worldPreviewImage)

  return (
    <SideMenu
      loading={showSpinner}
      scrollViewRef={scrollRef}
      gamepadAlias={SIDE_MENU}
      // While this one is disabled, the first that is not takes the focus.
      delegateFocusByAlias={MAIN_BUTTON}
    >
      <SideMenu.Item>
        <WorldImage
          worldPreviewImage={worldPreviewImage}
          isHardcoreMode={isHardcoreMode}
          isCreateWorld={mode === 'create'}
        />
        <Spacing size={2} />
        <Button
          variant={isSecondVariant ? 'secondary' : 'hero'}
          gamepadAlias={MAIN_BUTTON}
          disabled={isMainButtonDisabled}
          // Somebody who has opened the settings twice as quickly hasn't seen them yet.
          waitsToBeRead
          onClick={() => whenAgreed(onMainActionClick)}
          inputLegend={mainText}
          narrationSuffix={hint}
          linebreak
        >
          {mainText}
        </Button>
        <Mount when={showVantalsButton}>
          <Spacing size={1} />
          <SemanticTokensProvider collection={vantalsCollection}>
            <Button
              variant={isVantalsButtonGray ? 'secondary' : 'primary'}
              gamepadAlias={SECONDARY_BUTTON}
              disabled={useFacetMap(
                (...reasons) => reasons.includes(true),
                [],
                [isVantalsButtonDisabled, isMultiplayerForbidden],
              )}
              onClick={() => whenAgreed(onMainVantalsActionClick)}
              inputLegend={vantalsText}
              narrationSuffix={hint}
              linebreak
            >
              {vantalsText}
            </Button>
          </SemanticTokensProvider>
        </Mount>
        <Spacing size={2} />
      </SideMenu.Item>
      <SideMenu.ItemList
        items={items}
        renderItem={({ item }) => <SideMenuItem item={item} worldPacks={worldPacks} />}
      />
      {warning}
    </SideMenu>
  )
}

const gameModes = {
  [GameMode.ADVENTURE]: '.gameModeAdventureLabel',
  [GameMode.CREATIVE]: '.gameModeCreativeLabel',
  [GameMode.SURVIVAL]: '.gameModeSurvivalLabel',
  [GameMode.UNKNOWN]: '.gameModeUnknownLabel',
}

const difficulties = {
  [DifficultyEnum.PEACEFUL]: '.difficultyPeacefulLabel',
  [DifficultyEnum.EASY]: '.difficultyEasyLabel',
  [DifficultyEnum.NORMAL]: '.difficultyNormalLabel',
  [DifficultyEnum.HARD]: '.difficultyHardLabel',
}

/** Says which world a button is about to make or open. */
function useWorldHint(generalData: Facet<GeneralWorldSettings>, isHardcoreMode: Facet<boolean>) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  const { t: tGeneral } = useLocalization('CreateNewWorld.general')
  const mode = useWorldMode()
  // Fills the hint with game mode, difficulty and name, in that order. A hardcore survival world
  // without a name yields the texts of '.gameModeSurvivalLabel', '.hardcoreModeTitle' and
  // '.worldNamePlaceholder': hardcore takes the place of the difficulty, and the placeholder that
  // of an empty name.
  return useFacetMap(
    ({ gameMode, difficulty, worldName }, isHardcoreMode) =>
      t(texts[mode].hint, [
        tGeneral(gameModes[gameMode]),
        tGeneral(isHardcoreMode ? '.hardcoreModeTitle' : difficulties[difficulty]),
        worldName || tGeneral('.worldNamePlaceholder'),
      ]),
    [t, tGeneral, mode],
    [generalData, isHardcoreMode],
  )
}

/** A new picture is worth seeing: it tells of the seed or template that was chosen. */
function useScrollToNewPicture(scrollRef: RefObject<HTMLElement>, picture: Facet<string>) {
  // Undefined at first, so the first picture counts as new. It is written once the scroll has
  // happened, not before, so a picture that came while the menu was hidden is still due when the
  // menu is displayed.
  const seen = useRef<string>()
  useFacetLayoutEffect(
    (picture, isDisplayed) => {
      // Coming back with the same picture leaves the player's scroll position alone.
      if (!isDisplayed || picture === seen.current) return
      let frame: number | undefined
      const scroll = () => {
        const column = scrollRef.current
        // True for a missing element as well as for a height of 0; a scroll would have no effect
        // yet, so it is tried again in the next frame.
        if (!column?.clientHeight) {
          // Not laid out yet.
          frame = requestAnimationFrame(scroll)
        } else {
          column.scrollTop = 0
          seen.current = picture
        }
      }
      scroll()
      // A newer picture or a hidden menu cancels the waiting frame; otherwise the old closure
      // would keep trying and mark an outdated picture as seen.
      return () => {
        if (frame !== undefined) cancelAnimationFrame(frame)
      }
    },
    [scrollRef],
    [picture, useIsDisplayed()],
  )
}
