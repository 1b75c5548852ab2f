/*
 * Draws the bedtime screen from facets that the caller owns: how many players sleep, how many have
 * to, whether chat is possible and whether the screen is showing. The one state kept here is
 * whether the buttons have come, set by a timer that runs while the screen is shown with
 * animations. From that and the props follow the disabled state of the leave button and, built on
 * it, that of the chat button. Clicks go straight back to the caller, which does the waking and
 * the navigation.
 */
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { Button, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import { ChatAvailability } from '@vanilla/engine-gameplay'
import { clsx } from 'clsx'
import styles from './BedtimeComponent.module.css'

/**
 * BedtimeRoute hands this alias to its landmark as the target for the focus, so the button and the
 * landmark have to keep sharing it.
 */
export const LEAVE_BED_BUTTON_ALIAS = 'gameplay/bedtime-leave-bed'
export const CHAT_BUTTON_ALIAS = 'gameplay/bedtime-chat'

/** Milliseconds after which the buttons, by then half faded in, take input. */
const BUTTONS_DELAY = 1500

export interface BedtimeComponentProps {
  sleepingPlayerCount: FacetProp<number>
  requiredSleepingPlayerCount: FacetProp<number>
  /**
   * Unavailable hides the chat button, while Muted leaves it in sight but disabled.
   */
  chatAvailability: FacetProp<ChatAvailability>
  /**
   * When false, the content is never made transparent and the buttons take input at once, whatever
   * showScreen says.
   */
  isScreenAnimationEnabled: FacetProp<boolean>
  /** Turns true once the first look has been drawn, and false under another screen. */
  showScreen: FacetProp<boolean>
  /** In full VR the game darkens the world itself. */
  shouldShowOverlay: FacetProp<boolean>
  onClickWakeUp: () => void
  onClickOpenChat: () => void
}

/** Says who still has to sleep, while the world goes dark. */
export function BedtimeComponent({
  onClickWakeUp,
  onClickOpenChat,
  ...props
}: BedtimeComponentProps) {
  const { t } = useLocalization('Bedtime')
  // Wrapping gives the props as facets, the form in which the hooks below take them.
  const sleeping = useFacetWrap(props.sleepingPlayerCount)
  const required = useFacetWrap(props.requiredSleepingPlayerCount)
  const chat = useFacetWrap(props.chatAvailability)
  const showScreen = useFacetWrap(props.showScreen)
  const isAnimated = useFacetWrap(props.isScreenAnimationEnabled)
  const shouldShowOverlay = useFacetWrap(props.shouldShowOverlay)

  // Once they have come they stay, so that a player who is back from the chat need not wait again.
  const [haveButtonsCome, setHaveButtonsCome] = useFacetState(false)
  // Hiding the screen or switching animations off clears the timer. A screen hidden after 1000 ms
  // therefore starts again from the full 1500 ms, whereas one hidden after 1500 ms has its buttons
  // for good, as nothing sets the state back to false.
  useFacetEffect(
    (isShown, isAnimated) => {
      // Without animations there is nothing to wait for, and isLeaveDisabled is false without the
      // timer's help.
      if (!isShown || !isAnimated) return
      const timer = setTimeout(() => setHaveButtonsCome(true), BUTTONS_DELAY)
      return () => clearTimeout(timer)
    },
    [setHaveButtonsCome],
    [showScreen, isAnimated],
  )

  // With animations both conditions have to hold, so the button is also disabled while the screen
  // is hidden, even if the buttons came earlier. Shown at 1000 ms it is still disabled, at 1500 ms
  // it is enabled.
  const isLeaveDisabled = useFacetMap(
    (isShown, haveCome, isAnimated) => isAnimated && !(isShown && haveCome),
    [],
    [showScreen, haveButtonsCome, isAnimated],
  )
  // Where one sleeping player is enough, there is nobody to persuade, so the chat button goes even
  // if chat is available.
  const isChatHidden = useFacetMap(
    (chat, required) => chat === ChatAvailability.Unavailable || required <= 1,
    [],
    [chat, required],
  )
  // Makes the selector for the message and for the actions. The maps that use it have no
  // dependencies, which holds as long as the name is a fixed class of the style module and not
  // something that changes between renders.
  const contentClass = (name: string | undefined) => (isShown: boolean, isAnimated: boolean) =>
    clsx(name, !isShown && isAnimated && styles.transparent)

  // The message counts those who are missing: with 1 asleep of 3 required, it gets 2 and 3. The
  // chat button stays mounted while hidden, so the choice between hidden and shown is made by a
  // class and the focus group, not by rendering again.
  return (
    <fast-div
      className={useFacetMap(
        (isShown, isAnimated, hasOverlay) =>
          clsx(styles.view, isShown && isAnimated && hasOverlay && styles.animated),
        [],
        [showScreen, isAnimated, shouldShowOverlay],
      )}
    >
      <NarrationContext
        text={useFacetMap(
          (sleeping, required) =>
            t(sleeping < required ? '.narrationWaitingForOthers' : '.messageAllPlayersSleeping'),
          [t],
          [sleeping, required],
        )}
      >
        <div className={clsx(styles.shade, styles.top)} />
        <div className={clsx(styles.shade, styles.bottom)} />
        <div className={styles.column}>
          <fast-div
            className={useFacetMap(contentClass(styles.message), [], [showScreen, isAnimated])}
          >
            <Typography type="header5B" align="center" shadow>
              {useFacetMap(
                (sleeping, required) =>
                  required > 1 && sleeping < required
                    ? t('.messageWaitingForOthers', [`${required - sleeping}`, `${required}`])
                    : t('.messageAllPlayersSleeping'),
                [t],
                [sleeping, required],
              )}
            </Typography>
          </fast-div>
          <fast-div
            className={useFacetMap(contentClass(styles.actions), [], [showScreen, isAnimated])}
          >
            <Button
              gamepadAlias={LEAVE_BED_BUTTON_ALIAS}
              inputLegend={t('.leaveBedButton')}
              disabled={isLeaveDisabled}
              onClick={onClickWakeUp}
            >
              {t('.leaveBedButton')}
            </Button>
            <Spacing size={1} />
            <fast-div
              className={useFacetMap(
                (isHidden) => (isHidden ? styles.transparent : undefined),
                [],
                [isChatHidden],
              )}
            >
              {/* Gone for the focus as well, which a button that is only disabled keeps. */}
              <FocusGroup hidden={isChatHidden}>
                <Button
                  gamepadAlias={CHAT_BUTTON_ALIAS}
                  inputLegend={t('.chatButtonInputLegend')}
                  // A hidden or muted button is never read aloud.
                  disabled={useFacetMap(
                    (chat, isHidden, isLeaveDisabled) =>
                      chat === ChatAvailability.Muted || isHidden || isLeaveDisabled,
                    [],
                    [chat, isChatHidden, isLeaveDisabled],
                  )}
                  onClick={onClickOpenChat}
                >
                  {t('.openChatButton')}
                </Button>
              </FocusGroup>
            </fast-div>
          </fast-div>
        </div>
      </NarrationContext>
    </fast-div>
  )
}
