/*
 * Shows a title, a picture and a text in a panel, with buttons below if there are any. Whether the
 * button list is empty decides who can be focused: the panel itself, with its focus frame, or the
 * buttons. The list may be a facet, so this can switch while the message is on screen. Title and
 * text are also joined into one narration, which the surrounding NarrationContext holds for the
 * panel and the buttons alike.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import {
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  Focus,
  focusClass,
  Image,
  InteractivePrimitive,
  Spacing,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetWrap, usePropMap, With, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { EmptyStateMessageButton } from './EmptyStateButton'
import { EmptyStateButtons } from './EmptyStateButtons'
import styles from './EmptyStateMessage.module.css'

/**
 * Both picked props belong to the panel, not to its buttons, which bring their own aliases and are
 * numbered by their place in the list.
 */
export interface EmptyStateMessageProps extends Pick<
  InteractivePrimitiveProps,
  'gamepadIndex' | 'gamepadAlias'
> {
  /** Callers give a title or a text, or both. */
  title?: FacetProp<string>
  text?: FacetProp<string>
  /**
   * Null and undefined are accepted for a message without a picture; the spacing around it is then
   * left out too.
   */
  imgSrc?: FacetProp<string | null | undefined>
  /** Sizes the picture. */
  imgClass?: FacetProp<string | undefined>
  /** What the player can do about it. */
  buttons?: FacetProp<readonly EmptyStateMessageButton[]>
  /** Focuses the panel, or the first button that has an alias. */
  autofocus?: boolean
  borderless?: boolean
  role?: InheritableRole
  hideSpacingAroundImage?: boolean
}

/**
 * One array for all messages: a default written in the parameter list would be a new value for
 * useFacetWrap at every render.
 */
const noButtons: readonly EmptyStateMessageButton[] = []

/**
 * Stands where there is nothing to show, and says why. Without buttons the panel itself takes the
 * focus, so that it can be reached and heard.
 */
export function EmptyStateMessage({
  title = '',
  text = '',
  imgSrc,
  imgClass,
  buttons = noButtons,
  autofocus = false,
  borderless = false,
  role = 'neutral80',
  hideSpacingAroundImage = false,
  ...focusProps
}: EmptyStateMessageProps) {
  const { t } = useLocalization('EmptyStateMessage')
  const { background, border } = useSemanticColors(role)
  const { dimmest } = useSemanticVariants()
  // Makes a facet of either form of the prop, so that the emptiness test and the buttons follow
  // the same list.
  const buttonList = useFacetWrap(buttons)
  // Drives three things that must agree: whether the panel is interactive, whether its focus frame
  // is mounted, and whether the buttons are. If they differed, the message could have two places
  // to focus or none.
  const isEmpty = useFacetMap((buttons) => buttons.length === 0, [], [buttonList])
  // Empty parts are joined as well, so a message with only the text 'Nothing' is read as '.
  // hbui.EmptyStateMessage.narrationTextBlock . Nothing'.
  const narration = usePropMap(
    (title, text) => [title, t('.narrationTextBlock'), text].join(NARRATION_SEPARATOR),
    [t],
    [title, text],
  )
  // The primitive's own narration is off because the context already has the text. `autofocus`
  // goes both to the panel and to the buttons, but only one of them can act on it: the panel while
  // the list is empty, the buttons otherwise.
  return (
    <NarrationContext text={narration}>
      <InteractivePrimitive.Maybe
        {...focusProps}
        isInteractive={isEmpty}
        autofocus={autofocus}
        narrationText={false}
        inputLegend={false}
        className={clsx(
          styles.panel,
          borderless && styles.borderless,
          background.base,
          border.base,
        )}
        classNameFocused={focusClass}
      >
        <Mount when={isEmpty}>
          <Focus inset role={role} />
        </Mount>
        <Typography type="secondaryButton" role={role} align="center">
          {title}
        </Typography>
        <With data={useFacetWrap(imgSrc)}>
          {(address) => (
            <>
              {!hideSpacingAroundImage && <Spacing size={4} />}
              <Image src={address} className={imgClass} imageRendering="pixelated" />
              {!hideSpacingAroundImage && <Spacing size={4} />}
            </>
          )}
        </With>
        <Typography type="captionShort" role={role} variant={dimmest} align="center">
          {text}
        </Typography>
        <Mount when={isEmpty} condition={false}>
          <EmptyStateButtons buttons={buttonList} autofocus={autofocus} />
        </Mount>
      </InteractivePrimitive.Maybe>
    </NarrationContext>
  )
}
