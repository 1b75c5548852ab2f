/*
 * Draws the death screen for whatever stage the caller says it is in; it runs no timers and
 * changes no stage itself. The stage picks a style class and decides whether the buttons take
 * input. Hardcore mode picks a variant, which holds the texts, aliases, shortcut and the names of
 * the actions. Those names are turned into the caller's handlers at the time of a click, so the
 * same two buttons can respawn, open the menu or exit, depending on the variant.
 */
import { useIsLastInputKeyboard, useSafeZone } from '@pallix/device-information'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { Button, Typography } from '@pallix/ui'
import { Spacing, Spinner } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef } from 'react'
import { GameplayInputLegend } from '../../components/GameplayInputLegend'
import styles from './DeathComponent.module.css'
import { DeathRouteStage } from './DeathRouteStage'
import { RESPAWN_BUTTON_ALIAS, variants, type Variant } from './variants'

/**
 * Taken out by name for the list of stages in which the buttons are enabled.
 */
const { ContentButton, ContentButtonInstant, ContentEnd, End } = DeathRouteStage

/**
 * Stands in for an overlay prop that was left out. It lives outside the component so that each
 * render passes the same facet and subscriptions need not be renewed.
 */
const TRUE_FACET = createStaticFacet(true)

/**
 * The type check demands an entry for each stage, so a new stage can't be added without deciding
 * on its look. An undefined entry is a decision too: clsx leaves it out, and the screen keeps its
 * other classes.
 */
const stageStyles = {
  [DeathRouteStage.Start]: styles.start,
  // The base look: nothing shows.
  [DeathRouteStage.ImmediateRespawnInitialWait]: undefined,
  [DeathRouteStage.OverlayStart]: styles.overlayStart,
  [DeathRouteStage.ContentPrompt]: styles.contentPrompt,
  [DeathRouteStage.ContentButton]: styles.contentButton,
  [DeathRouteStage.ContentEnd]: styles.contentEnd,
  [DeathRouteStage.Respawning]: styles.respawning,
  [DeathRouteStage.ExitingWorld]: styles.exitingWorld,
  [DeathRouteStage.End]: styles.end,
  [DeathRouteStage.Hidden]: styles.hidden,
  [DeathRouteStage.Background]: styles.background,
  [DeathRouteStage.ContentButtonInstant]: styles.contentButtonInstant,
} satisfies Record<DeathRouteStage, string | undefined>

/**
 * Gives undefined for the stage without a class of its own, so callers have to cope with that, as
 * clsx does.
 */
export const stageToStyle = (stage: DeathRouteStage): string | undefined => stageStyles[stage]

/** Also while the buttons fade out, so that their grey look never shows. */
const isButtonEnabled = (stage: DeathRouteStage) =>
  [ContentButton, ContentButtonInstant, ContentEnd, End].includes(stage)

export interface DeathComponentProps {
  /**
   * Drives both the look and the input: in ContentPrompt the buttons are disabled, in
   * ContentButton they are enabled, and in Respawning they are disabled again.
   */
  stage: FacetProp<DeathRouteStage>
  /** What the player died of; may hold formatting codes. */
  deathInfo: FacetProp<string>
  /**
   * Switches the whole variant at once, so texts, aliases and actions can't come from different
   * modes.
   */
  isHardcoreMode: FacetProp<boolean>
  isScreenAnimationEnabled: FacetProp<boolean>
  /**
   * Mounts or unmounts the second button together with the space above it, so the column closes up
   * without it.
   */
  isSecondaryButtonVisible: FacetProp<boolean>
  /** In full VR the game darkens the world itself. */
  shouldShowOverlay?: FacetProp<boolean>
  /**
   * Which button calls this, or one of the next two, is up to the variant's actions and not to the
   * handler's name.
   */
  onClickRespawn: () => void
  onClickGameMenu: () => void
  onClickExit: () => void
  /** Called for clicks beside the buttons. */
  onClickNonInteractive: () => void
}

/** Tells the player of the death and offers what can be done about it. */
export function DeathComponent({
  deathInfo,
  isSecondaryButtonVisible,
  onClickRespawn,
  onClickGameMenu,
  onClickExit,
  onClickNonInteractive,
  ...props
}: DeathComponentProps) {
  const { t } = useLocalization('gameplay.DeathScreen')
  const { top, right, bottom, left } = useSafeZone()
  // Shared by the column and the waiting note, which both have to stay clear of the left and right
  // edges. The top inset goes to the column alone and the bottom inset to the waiting note alone.
  const sides = { marginRight: `${right}px`, marginLeft: `${left}px` }
  const container = useRef<Element>(null)

  const stage = useFacetWrap(props.stage)
  // One facet for both buttons, so they become usable and unusable in the same moment.
  const isButtonDisabled = useFacetMap((stage) => !isButtonEnabled(stage), [], [stage])
  // Both results are constants of another module, so this selects and never builds a variant. What
  // the variant holds is read through further maps below, and follows when the mode changes.
  const variant = useFacetMap(
    (isHardcore) => (isHardcore ? variants.hardcore : variants.ordinary),
    [],
    [useFacetWrap(props.isHardcoreMode)],
  )
  // A hook in spite of its local definition: it has to be called in the same order on each render,
  // so never inside a condition or a loop. The name is a key of the variant's texts, so a text
  // that the variant lacks fails the type check.
  const useText = (name: keyof Variant['texts']) =>
    useFacetMap(({ texts }) => t(texts[name]), [t, name], [variant])
  // Also a hook, with the same rule on its calls. It looks the action up when clicked: if the
  // variant says "exit" for main, a click on the main button calls onClickExit. A new action name
  // in the variants needs an entry in this table as well.
  const useAction = (name: keyof Variant['actions']) =>
    useFacetCallback(
      ({ actions }) =>
        () =>
          ({ respawn: onClickRespawn, gameMenu: onClickGameMenu, exit: onClickExit })[
            actions[name]
          ](),
      [name, onClickRespawn, onClickGameMenu, onClickExit],
      [variant],
    )

  const secondaryLabel = useText('secondary')
  const secondaryLegend = useText('secondaryLegend')
  // Used twice, by the landmark shortcut and by the secondary button, so the two can't drift
  // apart.
  const secondaryAction = useAction('secondary')
  const secondaryAlias = useFacetMap(({ aliases }) => aliases.secondary, [], [variant])

  // The button B shortcut opens the game menu while the keyboard was the last input, and is
  // disabled otherwise. An overlay prop of false is kept and gives the transparent class; just a
  // missing one falls back to true. For the narration, formatting codes are cut from the death
  // text while the visible text keeps them: "§cOuch" is read as "Ouch". The main button asks to be
  // read first just where its action is to exit, not where it respawns.
  return (
    <Landmark containerRef={container} delegateFocusByAlias={RESPAWN_BUTTON_ALIAS}>
      <LandmarkShortcut
        options={useFacetMap(
          ({ shortcut, texts }) => ({ button: shortcut, inputLegend: t(texts.shortcutLegend) }),
          [t],
          [variant],
        )}
        onClick={secondaryAction}
      />
      <LandmarkShortcut
        options={useFacetMap(
          (isKeyboard) => ({ button: ButtonType.B, disabled: !isKeyboard }),
          [],
          [useIsLastInputKeyboard()],
        )}
        onClick={onClickGameMenu}
      />
      <fast-div
        ref={container}
        className={useFacetMap(
          (stage, isOverlayShown, isAnimated) =>
            clsx(
              styles.screen,
              isOverlayShown ? styles.overlay : styles.transparent,
              stageToStyle(stage),
              isAnimated && styles.animated,
            ),
          [],
          [
            stage,
            useFacetWrap(props.shouldShowOverlay ?? TRUE_FACET),
            useFacetWrap(props.isScreenAnimationEnabled),
          ],
        )}
        onClick={onClickNonInteractive}
      >
        <NarrationContext
          text={useFacetMap(
            (title, deathInfo) => [title, withoutCodes(deathInfo)].join(NARRATION_SEPARATOR),
            [],
            [useText('narrationTitle'), useFacetWrap(deathInfo)],
          )}
        >
          <div className={styles.column} style={{ ...sides, marginTop: `${top}px` }}>
            <div className={styles.aboveMessage} />
            <div className={styles.message}>
              <Typography type="header3" align="center" shadow>
                {useText('title')}
              </Typography>
              <Typography.FormattingCodes type="body" align="center" shadow>
                {deathInfo}
              </Typography.FormattingCodes>
            </div>
            <div className={styles.belowMessage} />
            <div className={styles.mainButton}>
              <Button
                variant="hero"
                soundEffectPressed="random.click"
                disabled={isButtonDisabled}
                gamepadAlias={useFacetMap(({ aliases }) => aliases.main, [], [variant])}
                inputLegend={useText('mainLegend')}
                // Who dies is still pressing for their life.
                waitsToBeRead={useFacetMap(({ actions }) => actions.main === 'exit', [], [variant])}
                onClick={useAction('main')}
              >
                {useText('main')}
              </Button>
            </div>
            <Mount when={isSecondaryButtonVisible}>
              <Spacing size={1} />
              <div className={styles.secondaryButton}>
                <Button
                  variant="secondary"
                  soundEffectPressed="random.click"
                  disabled={isButtonDisabled}
                  gamepadAlias={secondaryAlias}
                  inputLegend={secondaryLegend}
                  onClick={secondaryAction}
                >
                  {secondaryLabel}
                </Button>
              </div>
            </Mount>
            <Spacing size={3} />
            <div className={styles.belowButtons} />
          </div>
          <div className={styles.waiting} style={{ ...sides, marginBottom: `${bottom}px` }}>
            <Spinner />
            <Spacing size={1} />
            <Typography type="body">{useText('waiting')}</Typography>
          </div>
          <div className={styles.legend}>
            <GameplayInputLegend />
          </div>
        </NarrationContext>
      </fast-div>
    </Landmark>
  )
}

/** Codes colour the text; read aloud they would only be noise. */
const withoutCodes = (text: string) => text.replace(/§[0-9a-z]/g, '')
