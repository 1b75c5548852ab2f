import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext, useNarrateText } from '@pallix/narrator'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, NO_VALUE, useFacetUnwrap, type FacetProp } from '@pallix/vessa'
import { useRef } from 'react'
import { useIsOnlyRead } from '../hooks/useIsOnlyRead'
import styles from './InternalToggles.module.css'
import { Toggle, ToggleSkeleton, type ToggleIcons } from './Toggle'

export interface ToggleOption<Value> {
  value: Value
  label: string
  /** Spoken with the segment, and shown below the row while the option is the chosen one. */
  description?: string
  icons?: ToggleIcons
  /** Spoken when the option has been chosen. */
  narrationSuffix?: string
}

export interface InternalTogglesProps<Value> {
  options: FacetProp<readonly ToggleOption<Value>[]>
  /** The chosen option's value. The owner holds it. */
  value: FacetProp<Value>
  /** Called also when the chosen option is pressed again. */
  onChange?: (value: Value) => void
  /** The row's name for focus; the segments are called the same with ".0", ".1" and so on. */
  gamepadAlias: string
  title?: string
  description?: string
  disabled?: FacetProp<boolean | undefined>
  /** Why nothing can be chosen. */
  disabledNarrationSuffix?: string
  /** Lets labels take several lines instead of cutting them. */
  wrapToggleText?: boolean
  soundEffectPressed?: string
  /** Draws an empty row while it is not known whether the segments have room. */
  skeleton?: FacetProp<boolean>
}

/** A titled row of segments. */
export function InternalToggles<Value>({
  onChange,
  gamepadAlias,
  title,
  description,
  disabledNarrationSuffix = '',
  wrapToggleText,
  soundEffectPressed,
  skeleton = false,
  ...props
}: InternalTogglesProps<Value>) {
  const { t } = useLocalization('Toggle')
  const { narrateText } = useNarrateText()
  const isOnlyRead = useIsOnlyRead(props.disabled)
  const rowRef = useRef<HTMLDivElement>(null)
  const options = useFacetUnwrap(props.options)
  const value = useFacetUnwrap(props.value)
  const disabled = useFacetUnwrap(props.disabled ?? false)
  if (options === NO_VALUE || value === NO_VALUE || disabled === NO_VALUE) return null

  const isDisabled = disabled === true
  const selectedIndex = options.findIndex((option) => option.value === value)
  const selected: ToggleOption<Value> | undefined = options[selectedIndex]

  const aliasOf = (index: number) => `${gamepadAlias}.${index}`

  const choose = ({ value, narrationSuffix }: ToggleOption<Value>) => {
    narrateText([t('.narrationSelected'), narrationSuffix].join(NARRATION_SEPARATOR))
    onChange?.(value)
  }

  // No segment of a disabled row can be focused: the panel then speaks for all of them.
  const disabledNarration = [
    title,
    t('.narrationComponentType'),
    t('.narrationDisabled'),
    ...(selected
      ? [selected.label, t('.narrationOptionType'), t('.narrationSelected'), selected.description]
      : []),
    disabledNarrationSuffix,
  ].join(NARRATION_SEPARATOR)

  return (
    <Panel focusable={isOnlyRead} narrationText={isDisabled ? disabledNarration : ''}>
      {title && <PanelLabel disabled={isDisabled}>{title}</PanelLabel>}
      {description && <PanelDescription>{description}</PanelDescription>}
      <Spacing size={1} />
      <Mount when={skeleton}>
        <ToggleSkeleton />
      </Mount>
      <Mount when={skeleton} condition={false}>
        <NarrationContext text={`${title ?? ''} ${t('.narrationComponentType')}`}>
          {/* Whoever comes to the row finds the chosen option. */}
          <Landmark
            containerRef={rowRef}
            alias={gamepadAlias}
            delegateFocusByAlias={aliasOf(selectedIndex)}
          >
            <div ref={rowRef} className={styles.row}>
              {options.map((option, index) => (
                <Toggle
                  key={index}
                  selected={index === selectedIndex}
                  disabled={isDisabled}
                  icons={option.icons}
                  gamepadIndex={index}
                  gamepadAlias={aliasOf(index)}
                  extraSpeechProps={{
                    index,
                    groupSize: options.length,
                    description: option.description,
                  }}
                  wrapText={wrapToggleText}
                  soundEffectPressed={index === selectedIndex ? undefined : soundEffectPressed}
                  onClick={() => choose(option)}
                >
                  {option.label}
                </Toggle>
              ))}
            </div>
          </Landmark>
        </NarrationContext>
      </Mount>
      {selected?.description && (
        <>
          <Spacing size={1} />
          <PanelDescription>{selected.description}</PanelDescription>
        </>
      )}
    </Panel>
  )
}
