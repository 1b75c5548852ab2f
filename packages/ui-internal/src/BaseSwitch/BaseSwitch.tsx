import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, useNarrateText } from '@pallix/narrator'
import { useSemanticColors, useSemanticSounds, type Role } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { IconOff, IconOn } from '@pallix/ui-icons'
import {
  focusClass,
  InteractivePrimitiveMaybe,
  Reflection,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetRef,
  useFacetWrap,
  usePropMap,
  With,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef, type MutableRefObject } from 'react'
import styles from './BaseSwitch.module.css'
import { Thumb, type ThumbProps } from './Thumb'

export interface BaseSwitchProps extends Pick<
  InteractiveProps,
  'onFocusChanged' | 'soundEffectHovered' | 'soundEffectFocused' | 'soundEffectPressed'
> {
  /** Nothing is drawn before there is a value. The owner holds it: a press only asks for the other. */
  value: FacetProp<boolean | null | undefined>
  /** Makes the switch a control of its own. Without it, it belongs to whatever it stands in. */
  onChange?: (value: boolean) => void
  disabled?: FacetProp<boolean | undefined>
  gamepad?: { index: number }
  /** Shows the words for off and on beside the switch. */
  showOnOffText?: boolean
  /** Whoever handles the presses sets this before it changes the value, or the thumb just jumps. */
  shouldAnimateRef?: MutableRefObject<boolean>
  /** Spoken with the new state, when the thumb has come to rest. */
  onNarrationText?: FacetProp<string | undefined>
  offNarrationText?: FacetProp<string | undefined>
  /** Why the switch can't be used. */
  disabledNarrationSuffix?: string
  onRole?: Role
  offRole?: Role
  thumbRole?: Role
  /** A picture on the thumb. */
  imgSrc?: ThumbProps['imgSrc']
}

/** A switch without a label. */
export function BaseSwitch({ value, ...props }: BaseSwitchProps) {
  return (
    <With data={useFacetWrap(value)}>{(value) => <DrawnSwitch {...props} value={value} />}</With>
  )
}

function DrawnSwitch({
  value,
  onChange,
  disabled = false,
  gamepad,
  onFocusChanged,
  showOnOffText = false,
  onNarrationText,
  offNarrationText,
  disabledNarrationSuffix = '',
  onRole = 'primary',
  offRole = 'neutral50',
  thumbRole = 'secondary',
  imgSrc,
  ...props
}: BaseSwitchProps & { value: Facet<boolean> }) {
  const { t } = useLocalization('BaseSwitch')
  const { narrateText } = useNarrateText()
  const sounds = useSemanticSounds('inherit')
  const colors = useSemanticColors()
  const ownRef = useRef(false)
  const shouldAnimateRef = props.shouldAnimateRef ?? ownRef
  const onText = useFacetRef(useFacetWrap(onNarrationText), '')
  const offText = useFacetRef(useFacetWrap(offNarrationText), '')

  const isDisabled = usePropMap((disabled) => disabled === true, [], [disabled])
  const isInteractive = onChange !== undefined
  // A disabled switch that is only drawn leaves the mark to whatever it is drawn on.
  const marksFocus = usePropMap(
    (isDisabled) => isInteractive || !isDisabled,
    [isInteractive],
    [isDisabled],
  )
  const press = useFacetCallback(
    (isOn) => () => {
      shouldAnimateRef.current = true
      onChange?.(!isOn)
    },
    [onChange, shouldAnimateRef],
    [value],
  )
  const narrateState = (isOn: boolean) => {
    const details = isOn ? onText : offText
    narrateText([t(isOn ? '.on' : '.off'), details.current].join(NARRATION_SEPARATOR))
  }
  const on = colors[onRole]
  const off = colors[offRole]

  return (
    <InteractivePrimitiveMaybe
      isInteractive={isInteractive}
      className={styles.switch}
      classNameDisabled={styles.disabled}
      classNameFocused={focusClass}
      disabled={isDisabled}
      gamepadIndex={gamepad?.index}
      inputLegend={t('.toggle')}
      narrationText={usePropMap(
        (isOn, isDisabled) =>
          [
            t('.elementType'),
            isDisabled ? t('.narrationDisabled') : '',
            t(isOn ? '.on' : '.off'),
            isDisabled ? disabledNarrationSuffix : '',
          ].join(NARRATION_SEPARATOR),
        [t, disabledNarrationSuffix],
        [value, isDisabled],
      )}
      soundEffectHovered={props.soundEffectHovered ?? sounds.hover}
      soundEffectFocused={props.soundEffectFocused ?? sounds.focus}
      soundEffectPressed={props.soundEffectPressed ?? sounds.toggle}
      onFocusChanged={onFocusChanged}
      onClick={press}
    >
      {showOnOffText && (
        <Word text={t('.off')} className={styles.offWord} value={value} state={false} />
      )}
      <div className={clsx(styles.track, off.border.base, off.border.disable)}>
        <div className={clsx(styles.half, on.background.base, on.background.disable)}>
          <IconOn className={styles.onIcon} />
          <Reflection role="primary" interactive={false} right={false} disabled={isDisabled} />
        </div>
        <div className={clsx(styles.half, off.background.base, off.background.disable)}>
          <IconOff className={styles.offIcon} />
          <Reflection role="neutral50" interactive={false} left={false} disabled={isDisabled} />
        </div>
        <Thumb
          value={value}
          shouldAnimateRef={shouldAnimateRef}
          onMoved={narrateState}
          disabled={isDisabled}
          marksFocus={marksFocus}
          role={thumbRole}
          imgSrc={imgSrc}
        />
      </div>
      {showOnOffText && (
        <Word text={t('.on')} className={styles.onWord} value={value} state={true} />
      )}
    </InteractivePrimitiveMaybe>
  )
}

interface WordProps {
  text: string
  className: string
  /** The state that the switch is in, and the one that the word stands for. */
  value: Facet<boolean>
  state: boolean
}

function Word({ text, className, value, state }: WordProps) {
  return (
    <Typography
      type="header5A"
      disableable
      className={usePropMap(
        (isOn) => clsx(className, isOn !== state && styles.otherWord),
        [className, state],
        [value],
      )}
    >
      {text}
    </Typography>
  )
}
