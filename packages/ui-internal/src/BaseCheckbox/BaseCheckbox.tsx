import { useSemanticColors, useSemanticSounds, type Role } from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  IconCheckGrey,
  IconCheckWhite,
  InteractivePrimitiveMaybe,
  Reflection,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { useFacetCallback, useFacetWrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './BaseCheckbox.module.css'

export interface BaseCheckboxProps extends Pick<
  InteractiveProps,
  'disabled' | 'narrationText' | 'soundEffectPressed'
> {
  /** Whether it is ticked. The owner holds it: a press only asks for the other value. */
  value?: FacetProp<boolean | undefined>
  /** Makes the box a control of its own. Without it, it belongs to whatever it stands in. */
  onClick?: (value: boolean) => void
  gamepad: { index: number }
  /** For a box in something that marks the focus by itself. */
  hideFocus?: boolean
  checkedRole?: Role
  uncheckedRole?: Role
}

/** The square of a checkbox, with its mark while it is ticked. */
export function BaseCheckbox({
  value = false,
  onClick,
  disabled = false,
  gamepad,
  hideFocus = false,
  narrationText,
  soundEffectPressed,
  checkedRole = 'primary',
  uncheckedRole = 'neutral50',
}: BaseCheckboxProps) {
  const checked = useSemanticColors(checkedRole)
  const unchecked = useSemanticColors(uncheckedRole)
  const sounds = useSemanticSounds('inherit')
  const isDisabled = usePropMap((disabled) => disabled === true, [], [disabled])
  const toggle = useFacetCallback(
    (value) => () => onClick?.(!value),
    [onClick],
    [useFacetWrap(value)],
  )

  return (
    <InteractivePrimitiveMaybe
      isInteractive={onClick !== undefined}
      gamepadIndex={gamepad.index}
      narrationText={narrationText}
      disabled={disabled}
      classNameFocused={focusClass}
      classNameDisabled={styles.boxDisabled}
      soundEffectPressed={soundEffectPressed ?? sounds.toggle}
      onClick={toggle}
    >
      <fast-div
        className={usePropMap(
          (value) => {
            const { background, border } = value === true ? checked : unchecked
            return clsx(styles.box, background.interactive, border.interactive)
          },
          [checked, unchecked],
          [value],
        )}
      >
        {!hideFocus && <Focus />}
        <Reflection disabled={isDisabled} />
        <fast-div
          className={styles.boxCheck}
          style={{ display: usePropMap((value) => shownWhile(value === true), [], [value]) }}
        >
          <fast-div style={{ display: usePropMap(shownWhile, [], [isDisabled]) }}>
            <IconCheckGrey className={styles.mark} />
          </fast-div>
          <fast-div
            style={{ display: usePropMap((disabled) => shownWhile(!disabled), [], [isDisabled]) }}
          >
            <IconCheckWhite className={styles.mark} />
          </fast-div>
        </fast-div>
      </fast-div>
    </InteractivePrimitiveMaybe>
  )
}

const shownWhile = (isShown: boolean) => (isShown ? 'flex' : 'none')
