/*
 * Draws one option: a box with a mark while it is checked, the label and description beside it,
 * and a narration made from the same props. It keeps no state; `checked` comes from outside, and a
 * press only runs the handler passed on to `InteractivePrimitive`. Since `checked` may be a facet,
 * the narration, the box's colours and the mark follow it through `usePropMap` and `Mount`, while
 * everything else follows the plain props at render.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import {
  useSemanticColors,
  useSemanticSounds,
  useSemanticVariants,
  type Role,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  Reflection,
  Spacing,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './RadioBox.module.css'

export interface RadioBoxProps extends Pick<
  InteractiveProps,
  'onClick' | 'gamepadAlias' | 'onFocusChanged' | 'soundEffectPressed'
> {
  checked: FacetProp<boolean>
  /**
   * Without it neither text is drawn, even if there is a description, and the narration begins
   * with the state.
   */
  label?: string
  description?: string
  /** Does not draw the description. */
  omitDescription?: boolean
  /** Speaks the description while the option is the chosen one. */
  readDescription?: boolean
  disabled?: boolean
  /** The option's place among the others, from 0, and how many there are. */
  extraSpeechProps?: { index: number; groupSize: number }
  /**
   * Colours the mark, and the box while it is checked; `uncheckedRole` colours the box otherwise.
   */
  checkedRole?: Role
  uncheckedRole?: Role
  textRole?: Role
}

/** One of several options that exclude each other. */
export function RadioBox({
  checked,
  label,
  description,
  omitDescription = false,
  readDescription = false,
  disabled = false,
  extraSpeechProps: { index, groupSize } = { index: 0, groupSize: 1 },
  checkedRole = 'primary',
  uncheckedRole = 'neutral50',
  textRole = 'neutral',
  soundEffectPressed,
  ...props
}: RadioBoxProps) {
  const { t } = useLocalization('RadioBox')
  const sounds = useSemanticSounds('inherit')
  const colors = useSemanticColors()
  const { dimmer } = useSemanticVariants()
  // Needs only the checked role, because the mark is mounted only while the option is checked.
  const mark = clsx(styles.half, colors[checkedRole].icon.base, colors[checkedRole].icon.disable)
  // Governs the drawing alone. The narration tests `description` itself, so a description that is
  // omitted here can still be spoken with `readDescription`.
  const hasDescription = Boolean(description) && !omitDescription

  // The caller's props are spread first, so the ones set here win. `soundEffectPressed` is taken
  // out of them beforehand to give it a fallback. The narration keeps a fixed order, with empty
  // strings for parts that don't apply, and counts from 1: index 1 in a group of 3 is spoken as 2
  // and 3. Without `extraSpeechProps` the option counts as 1 of 1.
  return (
    <InteractivePrimitive
      {...props}
      className={styles.option}
      classNameDisabled={styles.disabled}
      classNameFocused={focusClass}
      disabled={disabled}
      inputLegend={false}
      soundEffectPressed={soundEffectPressed ?? sounds.toggle}
      narrationText={usePropMap(
        (isChecked) =>
          [
            ...(label === undefined ? [] : [label]),
            isChecked ? t('.selected') : '',
            isChecked && readDescription && description ? `${description}. ` : '',
            disabled ? t('.disabled') : '',
            t('.count', [String(index + 1), String(groupSize)]),
          ].join(NARRATION_SEPARATOR),
        [t, label, readDescription, description, disabled, index, groupSize],
        [checked],
      )}
    >
      <fast-div
        className={usePropMap(
          (isChecked) => {
            const { background, border } = colors[isChecked ? checkedRole : uncheckedRole]
            return clsx(styles.box, background.interactive, border.interactive)
          },
          [colors, checkedRole, uncheckedRole],
          [checked],
        )}
      >
        <Focus />
        <Reflection />
        <Mount when={checked}>
          <div className={styles.mark}>
            <div className={mark} />
            <div className={clsx(mark, styles.shade)} />
          </div>
        </Mount>
      </fast-div>
      {label && (
        <div className={styles.texts}>
          {hasDescription && <Spacing size={4} />}
          <Typography type="body" role={textRole} variant={disabled ? dimmer : undefined}>
            {label}
          </Typography>
          {hasDescription && (
            <>
              <Typography
                type="captionShort"
                role={textRole}
                variant={dimmer}
                className={styles.description}
              >
                {description}
              </Typography>
              <Spacing size={4} />
            </>
          )}
        </div>
      )}
    </InteractivePrimitive>
  )
}
