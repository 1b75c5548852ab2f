import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import {
  useSemanticColors,
  useSemanticColorValues,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Link.module.css'

export interface LinkProps extends Pick<
  InteractivePrimitiveProps,
  | 'onClick'
  | 'onUp'
  | 'disabled'
  | 'gamepadIndex'
  | 'inputLegend'
  | 'nodeIdRef'
  | 'focusRefOverride'
  | 'data-testid'
> {
  children: FacetProp<string>
  /** Said in place of the link's text. */
  narrationText?: FacetProp<string | undefined>
  /** Said last. */
  narrationSuffix?: FacetProp<string | undefined>
  /** Draws the line below as an element of its own and lets the link flow with the text around. */
  withUnderlinePolyfill?: boolean
  soundEffectPressed?: string
  role?: InheritableRole
  /** A name by which tests send focus to the link. */
  __testAlias?: string
}

/** A word or a phrase in a text that does something. */
export function Link({
  children,
  narrationText,
  narrationSuffix,
  inputLegend,
  withUnderlinePolyfill = false,
  soundEffectPressed,
  role = 'inherit',
  __testAlias,
  ...props
}: LinkProps) {
  const { t } = useLocalization('Link')
  const { highlight, text } = useSemanticColors(role)
  const sounds = useSemanticSounds(role)
  const color = useSemanticColorValues(role).text.regular.default

  const narration = usePropMap(
    (text, narrationText, suffix) =>
      [narrationText ?? text, t('.narrationComponentType'), suffix]
        .filter((part) => part !== undefined)
        .join(NARRATION_SEPARATOR),
    [t],
    [children, narrationText, narrationSuffix],
  )

  return (
    <InteractivePrimitive
      {...props}
      tag="span"
      className={clsx(
        styles.link,
        withUnderlinePolyfill && styles.inline,
        highlight.hover,
        text.base,
      )}
      classNameFocused={clsx(focusClass, styles.focused)}
      classNameDisabled={styles.disabled}
      gamepadAlias={__testAlias}
      inputLegend={inputLegend ?? t('.open')}
      narrationText={narration}
      soundEffectPressed={soundEffectPressed ?? sounds.click}
      style={{ textDecorationColor: color }}
    >
      <Focus role={role} className={styles.frame} />
      <fast-text text={children} />
      {withUnderlinePolyfill && <span className={styles.underline} />}
    </InteractivePrimitive>
  )
}
