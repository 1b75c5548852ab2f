/*
 * Renders a list of `RadioBox` options, of which the owner's `value` picks the checked one. A
 * press on another option goes to `onChange` with that option's value, and the mark moves only
 * when the owner passes the new value back. Each option has a focus alias made from its index, and
 * the surrounding `Landmark` is given the alias of the chosen one, so that focus can begin there.
 * `wrapperRole` sets the colours and sounds for the whole group.
 */
import { Landmark } from '@pallix/gamepad-visual'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticSounds,
  useSemanticVariants,
  type Role,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { useUniqueIdentifier } from '@pallix/ui-hooks'
import { Reflection, Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { noop } from 'es-toolkit'
import { useRef } from 'react'
import { RadioBox, type RadioBoxProps } from './RadioBox'
import styles from './RadioGroup.module.css'

export interface RadioGroupOption<Value> extends Pick<
  RadioBoxProps,
  'description' | 'omitDescription' | 'readDescription'
> {
  /**
   * Compared with `===`, so an object must be the same instance as the group's `value`. Values
   * should differ, or several options show as checked.
   */
  value: Value
  label: string
}

export interface RadioGroupProps<Value> extends Pick<
  RadioBoxProps,
  'onFocusChanged' | 'checkedRole' | 'uncheckedRole' | 'soundEffectPressed'
> {
  options: readonly RadioGroupOption<Value>[]
  /** The chosen option's value. The owner holds it. */
  value: Value
  /** Called when another option than the chosen one is pressed. */
  onChange?: (value: Value) => void
  title?: FacetProp<string>
  disabled?: boolean
  /** Options with these values can't be chosen. */
  disabledValues?: readonly Value[]
  /** The role of the ground and the texts. */
  wrapperRole?: Role
}

/** A list of options, one of which is chosen. */
export function RadioGroup<Value>({
  options,
  value,
  onChange = noop,
  title,
  disabled = false,
  disabledValues,
  wrapperRole = 'neutral',
  soundEffectPressed,
  ...props
}: RadioGroupProps<Value>) {
  const groupRef = useRef<HTMLDivElement>(null)
  // Prefixes the aliases, so that two groups on one screen don't share any: both have an option 0.
  const group = useUniqueIdentifier()
  const aliasOf = (index: number) => `${group}-${index}`
  const { background } = useSemanticColors(wrapperRole)
  const { dimmer } = useSemanticVariants()
  const sounds = useSemanticSounds(wrapperRole)

  // Gives the index of the first match, used for the focus; the marks come from comparing each
  // option by itself.
  const chosen = options.findIndex((option) => option.value === value)
  // Rendering goes on with no mark. `aliasOf(-1)` belongs to no option, so the chosen alias then
  // leads nowhere.
  if (chosen === -1) {
    console.warn(
      'The provided default value does not match any of the provided options. This means that no option is selected, which is a broken state for RadioGroup.',
    )
  }

  // Focus starts at the chosen option, but one the player has already focused is remembered and
  // kept when the value changes. The chosen option gets `noop` as its handler, so a press on it
  // still sounds without reaching the owner. An option is disabled with the whole group or by its
  // own value, and a chosen one keeps its mark even then.
  return (
    <SemanticRoleProvider role={wrapperRole}>
      <Landmark
        containerRef={groupRef}
        disabled={disabled}
        delegateFocusFromMemory
        delegateFocusByAlias={aliasOf(chosen)}
      >
        <div ref={groupRef} className={clsx(styles.group, background.base)}>
          <Reflection thin left={false} right={false} bottom={false} />
          {title && (
            <>
              <Spacing size={4} />
              <Typography
                type="body"
                role={wrapperRole}
                variant={disabled ? dimmer : undefined}
                className={styles.title}
              >
                {title}
              </Typography>
            </>
          )}
          <Spacing size={4} />
          {options.map((option, index) => (
            <RadioBox
              {...props}
              key={index}
              label={option.label}
              description={option.description}
              omitDescription={option.omitDescription}
              readDescription={option.readDescription}
              checked={option.value === value}
              gamepadAlias={aliasOf(index)}
              disabled={disabled || disabledValues?.includes(option.value)}
              extraSpeechProps={{ index, groupSize: options.length }}
              textRole={wrapperRole}
              soundEffectPressed={soundEffectPressed ?? sounds.toggle}
              onClick={option.value === value ? noop : () => onChange(option.value)}
            />
          ))}
          <Spacing size={4} />
        </div>
      </Landmark>
    </SemanticRoleProvider>
  )
}
