/*
 * Joins a pressable face with the content drawn on it. `Pressable` handles the press, focus,
 * sounds and disabled state, while `ButtonContent` draws the icon and label; this component
 * derives from the variant what each of them needs. Narration and shadow are mapped from props
 * that may be facets, so they follow a change of the facet's value.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import type { Role } from '@pallix/semantic-tokens'
import { Pressable, type PressableProps } from '@pallix/ui-internal'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { noop } from 'es-toolkit'
import styles from './Button.module.css'
import { ButtonContent, type ButtonContentProps, type ButtonVariant } from './ButtonContent'

export interface ButtonProps
  extends
    Pick<ButtonContentProps, 'children' | 'Icon' | 'imgSrc' | 'linebreak' | 'disabledTextOverride'>,
    Pick<
      PressableProps,
      | 'onClick'
      | 'disabled'
      | 'soundEffectPressed'
      | 'soundEffectHovered'
      | 'soundEffectFocused'
      | 'delayedClick'
      | 'horizontal'
      | 'isElevated'
      | 'autofocus'
      | 'gamepadIndex'
      | 'gamepadAlias'
      | 'nodeIdRef'
      | 'disableScrollIntoView'
      | 'inputLegend'
      | 'onFocusChanged'
      | 'waitsToBeRead'
      | 'data-testid'
    > {
  variant?: ButtonVariant
  /** What is spoken first: the label, unless this is given. A button without a label needs it. */
  narrationPrefix?: FacetProp<string | undefined>
  /** What is spoken last, such as the place among its neighbours. */
  narrationSuffix?: FacetProp<string>
}

/** The button for plain actions: a raised face that sinks under the press. */
export function Button({
  children,
  variant = 'secondary',
  Icon,
  imgSrc,
  linebreak,
  disabledTextOverride,
  onClick = noop,
  disabled,
  isElevated = true,
  narrationPrefix = children,
  narrationSuffix = '',
  ...props
}: ButtonProps) {
  const { t } = useLocalization('Button')
  // To the tokens and to `Pressable` a hero is a primary button. `ButtonContent` still receives
  // the original variant, as it needs it to choose the larger label.
  const role: Role = variant === 'hero' ? 'primary' : variant
  const isHero = variant === 'hero'
  // The spoken text is always prefix, kind and suffix in that order, with "Play" giving "Play",
  // the word for a button and an empty end. The shadow is kept for a hero whose `disabled` is
  // anything but `true`, so a button that was never given `disabled` has it too.
  return (
    <Pressable
      {...props}
      variant={role}
      onClick={onClick}
      disabled={disabled}
      isElevated={isElevated}
      className={clsx(styles.face, linebreak && styles.severalLines)}
      classNameElevated={styles.elevated}
      classNameElevatedAndPressed={styles.elevatedAndPressed}
      narrationText={usePropMap(
        (prefix, suffix) => [prefix, t('.button'), suffix].join(NARRATION_SEPARATOR),
        [t],
        [narrationPrefix, narrationSuffix],
      )}
    >
      <ButtonContent
        buttonVariant={variant}
        role={role}
        Icon={Icon}
        imgSrc={imgSrc}
        linebreak={linebreak}
        disabledTextOverride={disabledTextOverride}
        hasShadow={usePropMap((disabled) => isHero && disabled !== true, [isHero], [disabled])}
      >
        {children}
      </ButtonContent>
    </Pressable>
  )
}
