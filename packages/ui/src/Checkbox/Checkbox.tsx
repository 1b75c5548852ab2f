/*
 * Shows a yes or no setting as one pressable row with a box, a title and an optional description.
 * The value flows in from the owner, and a press sends its opposite to onChange without changing
 * anything here. The row handles press, focus, sound and narration, while the box inside merely
 * shows the value.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticSounds,
  useSemanticVariants,
  type Role,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { BaseCheckbox } from '@pallix/ui-internal'
import {
  focusClass,
  InteractivePrimitive,
  Reflection,
  Spacing,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { useFacetCallback, useFacetWrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Checkbox.module.css'

export interface CheckboxProps extends Pick<InteractiveProps, 'waitsToBeRead'> {
  /** Whether it is ticked. The owner holds it: a press only asks for the other value. */
  value?: FacetProp<boolean | undefined>
  /**
   * Gets the value asked for. If the owner does not store it, the tick stays as it was.
   */
  onChange?: (value: boolean) => void
  title: FacetProp<string>
  description?: FacetProp<string>
  disabled?: FacetProp<boolean | undefined>
  small?: boolean
  /**
   * Replaces the toggle sound of the row's role.
   */
  soundEffectPressed?: string
  /** The role of the row; the box has its own colours. */
  wrapperRole?: Role
  gamepad: { index: number }
}

/** A choice between yes and no, on a row of its own. */
export function Checkbox({
  value = false,
  onChange,
  title,
  description = '',
  disabled = false,
  small = false,
  soundEffectPressed,
  wrapperRole = 'neutral',
  gamepad,
  waitsToBeRead,
}: CheckboxProps) {
  const { t } = useLocalization('Checkbox')
  const { background } = useSemanticColors(wrapperRole)
  const sounds = useSemanticSounds(wrapperRole)
  const { dimmer } = useSemanticVariants()
  // The facet is read at the time of the press, so the request is based on the current value. An
  // undefined value counts as not ticked, so the first press asks for true. The wrap is needed
  // because value may be a plain boolean, as the default is.
  const toggle = useFacetCallback(
    (value) => () => onChange?.(!value),
    [onChange],
    [useFacetWrap(value)],
  )

  // Some props call usePropMap right in the markup. They must not move under a condition, such as
  // the one around the description, because hooks have to run in the same order on each render.
  // The box gets no handler and a narration of false, so the row speaks for both. A plain empty
  // description leaves out its whole line of text.
  return (
    <SemanticRoleProvider role={wrapperRole}>
      <InteractivePrimitive
        className={clsx(styles.row, background.base, small && styles.small)}
        classNameFocused={focusClass}
        inputLegend={t('.toggle')}
        gamepadIndex={gamepad.index}
        onClick={toggle}
        disabled={disabled}
        waitsToBeRead={waitsToBeRead}
        soundEffectPressed={soundEffectPressed ?? sounds.toggle}
        narrationText={usePropMap(
          (title, description, value) =>
            [
              t('.elementType'),
              title,
              description,
              t(value ? '.labelChecked' : '.labelUnChecked'),
            ].join(NARRATION_SEPARATOR),
          [t],
          [title, description, value],
        )}
      >
        <Reflection role={wrapperRole} effect="bevel" left={false} right={false} />
        <Spacing size={2} />
        <div className={styles.line}>
          <BaseCheckbox value={value} disabled={disabled} gamepad={gamepad} narrationText={false} />
          <div className={styles.texts}>
            <Typography
              type="body"
              role={wrapperRole}
              variant={usePropMap(
                (disabled) => (disabled ? dimmer : undefined),
                [dimmer],
                [disabled],
              )}
            >
              {title}
            </Typography>
            {description && (
              <Typography
                type="captionShort"
                role={wrapperRole}
                variant={dimmer}
                className={styles.description}
              >
                {description}
              </Typography>
            )}
          </div>
        </div>
        <Spacing size={2} />
      </InteractivePrimitive>
    </SemanticRoleProvider>
  )
}
