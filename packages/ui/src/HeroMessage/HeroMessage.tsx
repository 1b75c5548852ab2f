/*
 * Lays out a full-screen message in two columns, with the title on the left and the content on the
 * right, and adapts it to the window width. One width test decides the title size, the column
 * shares, the bottom margin and where the buttons go: under the right content, or in a bar below
 * both columns. The button list is built once and handed to the one place that is rendered. An
 * outer Landmark holds the whole message and the shortcut for B, and the buttons have a Landmark
 * of their own inside it.
 */
import { useRef, type ReactNode } from 'react'
import { useSafeZone } from '@pallix/device-information'
import { ButtonType, Landmark, LandmarkShortcut, type LandmarkProps } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { ScrollView } from '@pallix/ui-internal'
import { Reflection } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Grid } from '../Grid'
import { InputLegend } from '../InputLegend'
import styles from './HeroMessage.module.css'
import { renderButtons, type HeroMessageButton } from './renderButtons'

export interface HeroMessageProps {
  title: FacetProp<string>
  /** Spoken after the title. */
  narrationSuffix?: FacetProp<string | undefined>
  /** Stands under the title. */
  leftContent?: ReactNode
  rightContent?: ReactNode
  /**
   * The order counts: it gives each button its number when they are enumerated, and the focus
   * indices are derived from it.
   */
  buttons: readonly HeroMessageButton[]
  /** Lets each button say its place among them. */
  shouldEnumerateButtons?: boolean
  /** What takes the focus first. */
  delegateFocusByAlias?: LandmarkProps['delegateFocusByAlias']
  /** What B does. */
  onGoBack?: () => void
  /**
   * Colours both panels and the title; buttonsRole colours whichever place holds the buttons.
   */
  sectionRole?: InheritableRole
  buttonsRole?: InheritableRole
}

/** Window widths in rem below which the buttons leave their column, and the columns get narrower. */
const NARROW_WIDTH = 93
/**
 * Smaller than NARROW_WIDTH, so the grid turns narrow only when the buttons are already in the
 * bar. That makes three layouts: columns of 7 and 5, then 6 and 6, then 3 and 5.
 */
const NARROW_GRID_WIDTH = 53

/** A whole screen for one message: a picture beside what there is to say, and what can be done. */
export function HeroMessage({
  title,
  narrationSuffix,
  leftContent,
  rightContent,
  buttons,
  shouldEnumerateButtons = false,
  delegateFocusByAlias,
  onGoBack,
  sectionRole = 'neutral80',
  buttonsRole = 'neutral',
}: HeroMessageProps) {
  // Passed on to renderButtons, whose key '.buttonEnumeration' is relative to this scope.
  const { t } = useLocalization('HeroMessage')
  const { background, border } = useSemanticColors(sectionRole)
  const { top, right, bottom, left } = useSafeZone()
  const isNarrow = useWindowBreakpoint(NARROW_WIDTH) === 'narrow'
  const message = useRef<HTMLDivElement>(null)
  // Joined into one text for the context, so that the title is spoken before whatever takes the
  // focus inside.
  const narration = usePropMap(joinNarration, [], [title, narrationSuffix])
  // The bar reaches the bottom edge and pads its own content by the safe zone. A bottom margin
  // here as well would count that zone twice.
  const margin = `${top}px ${right}px ${isNarrow ? 0 : bottom}px ${left}px`
  // In the bar the indices run backwards, because the row is laid out from its end: two buttons
  // get 2 and 1. In the column they get 0 and 1.
  const buttonList = renderButtons(buttons, isNarrow, shouldEnumerateButtons, t)
  return (
    <NarrationContext text={narration}>
      <Landmark
        containerRef={message}
        delegateFocusByAlias={delegateFocusByAlias}
        delegateFocusFromMemory
      >
        {onGoBack && <BackShortcut onGoBack={onGoBack} />}
        <div ref={message} className={styles.message} style={{ margin }}>
          <div className={styles.columns}>
            <Grid narrowBreakpointWidth={NARROW_GRID_WIDTH}>
              <Grid.Row>
                <Grid.Column wideSize={isNarrow ? 6 : 7} narrowSize={3}>
                  <div className={clsx(styles.left, background.base, border.base)}>
                    <Typography
                      type={isNarrow ? 'header5A' : 'header3'}
                      role={sectionRole}
                      align="center"
                    >
                      {title}
                    </Typography>
                    <div className={styles.leftContent}>{leftContent}</div>
                  </div>
                </Grid.Column>
                <Grid.Column wideSize={isNarrow ? 6 : 5} narrowSize={5}>
                  <div className={clsx(styles.right, background.base)}>
                    <div className={clsx(styles.rightContent, border.base)}>{rightContent}</div>
                    {!isNarrow && <ButtonArea role={buttonsRole}>{buttonList}</ButtonArea>}
                  </div>
                </Grid.Column>
              </Grid.Row>
            </Grid>
          </div>
          {isNarrow && <BottomBar role={buttonsRole}>{buttonList}</BottomBar>}
        </div>
        {!isNarrow && <InputLegend.Space />}
      </Landmark>
    </NarrationContext>
  )
}

/**
 * A component of its own, so that the shortcut exists only while onGoBack is given. It must be
 * rendered inside the message's Landmark to belong to it.
 */
function BackShortcut({ onGoBack }: { onGoBack: () => void }) {
  const { t } = useLocalization('TitleBar.Buttons.Back')
  return (
    <LandmarkShortcut
      options={{ button: ButtonType.B, inputLegend: t('.inputLegend') }}
      onClick={onGoBack}
    />
  )
}

/**
 * Both places take the same props, so HeroMessage can hand the same list to either.
 */
interface ButtonPlaceProps {
  children: ReactNode
  role: InheritableRole
}

/** Continues the right panel, with the buttons one below the other. */
function ButtonArea({ children, role }: ButtonPlaceProps) {
  const { background, border } = useSemanticColors(role)
  const area = useRef<HTMLDivElement>(null)
  // A separate Landmark with its own focus memory, apart from that of the whole message.
  return (
    <Landmark containerRef={area} delegateFocusFromMemory>
      <div ref={area} className={clsx(styles.buttonArea, background.base, border.base)}>
        {children}
      </div>
    </Landmark>
  )
}

/** Takes the buttons where the columns have no room for them. */
function BottomBar({ children, role }: ButtonPlaceProps) {
  const { background } = useSemanticColors(role)
  // Top is left out, since the bar lies at the foot of the page. The sides and the bottom become
  // padding of the button row, so the background still fills the bar's full width.
  const { right, bottom, left } = useSafeZone()
  const row = useRef<HTMLDivElement>(null)
  return (
    <div className={clsx(styles.bottomBar, background.base)}>
      <Reflection effect="bevel" role={role} left={false} right={false} />
      <Landmark containerRef={row} delegateFocusFromMemory>
        <div
          ref={row}
          className={styles.bottomButtons}
          style={{ padding: `0 ${right}px ${bottom}px ${left}px` }}
        >
          {children}
        </div>
      </Landmark>
      <InputLegend.Space addSafeZone={false} />
    </div>
  )
}

/** Holds a text that may be longer than the right panel. */
function HeroMessageContent({ children }: { children?: ReactNode }) {
  // The panel keeps its size and the text scrolls inside it.
  return (
    <ScrollView focusGridIndex={-1}>
      <div className={styles.text}>{children}</div>
    </ScrollView>
  )
}

// The component is not exported by name; callers reach it as HeroMessage.Content, usually to fill
// rightContent.
HeroMessage.Content = HeroMessageContent
