/*
 * Draws a panel with a title, a description and a switch, and makes the whole panel the thing to
 * press. A press runs through `useInertWhileDisabled` to `press`, which marks the coming change as
 * one to animate and asks the owner for the opposite value. The new state comes back only through
 * `value`. The mark is a ref that the panel shares with `BaseSwitch`, and the spoken text is put
 * together here from the same facets.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticSounds, type Role } from '@pallix/semantic-tokens'
import {
  BaseSwitch,
  Panel,
  PanelDescription,
  PanelLabel,
  type BaseSwitchProps,
  type PanelProps,
} from '@pallix/ui-internal'
import {
  Mount,
  useFacetCallback,
  useFacetRef,
  useFacetWrap,
  usePropMap,
  With,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { useRef } from 'react'
import { useInertWhileDisabled } from '../hooks/useInertWhileDisabled'
import { useIsOnlyRead } from '../hooks/useIsOnlyRead'
import styles from './Switch.module.css'

export interface SwitchProps
  extends
    Pick<
      BaseSwitchProps,
      | 'value'
      | 'showOnOffText'
      | 'onNarrationText'
      | 'offNarrationText'
      | 'disabledNarrationSuffix'
      | 'onRole'
      | 'offRole'
      | 'thumbRole'
      | 'imgSrc'
    >,
    Pick<
      PanelProps,
      'soundEffectHovered' | 'soundEffectFocused' | 'soundEffectPressed' | 'data-testid'
    > {
  /** Called with the state that is asked for. The owner holds the value. */
  onChange?: (value: boolean) => void
  title?: FacetProp<string | undefined>
  description?: FacetProp<string | undefined>
  disabled?: FacetProp<boolean | undefined>
  /** The role of the panel; the switch on it has its own colours. */
  wrapperRole?: Role
}

/** A setting that is on or off. It speaks its new state once the thumb has come to rest. */
export function Switch({ value, ...props }: SwitchProps) {
  // Turns the prop into a facet that holds a boolean, which `SwitchPanel` relies on when it
  // negates the value.
  return (
    <With data={useFacetWrap(value)}>{(value) => <SwitchPanel {...props} value={value} />}</With>
  )
}

/**
 * What it doesn't name goes on to `BaseSwitch` in `props`. That includes
 * `disabledNarrationSuffix`, which is also read here for the narration.
 */
function SwitchPanel({
  value,
  onChange,
  title,
  description,
  disabled = false,
  wrapperRole = 'neutral',
  soundEffectHovered,
  soundEffectFocused,
  soundEffectPressed,
  'data-testid': testId,
  ...props
}: SwitchProps & { value: Facet<boolean> }) {
  const { t } = useLocalization('Switch')
  const sounds = useSemanticSounds(wrapperRole)
  // A ref and not state, since setting it must not render anything. It is false until the first
  // press, so a value that the owner changes before that is not marked as a player's.
  const shouldAnimateRef = useRef(false)
  // Only a plain true disables; undefined counts as enabled.
  const isDisabled = usePropMap((disabled) => disabled === true, [], [disabled])
  const isOnlyRead = useIsOnlyRead(isDisabled)

  // Works from the value that holds at the time of the press: with false it asks for true. Nothing
  // is stored here, so an owner that ignores the request leaves the switch as it was.
  const press = useFacetCallback(
    (isOn) => () => {
      // First, because the owner may answer with the new value at once.
      shouldAnimateRef.current = true
      onChange?.(!isOn)
    },
    [onChange],
    [value],
  )
  // The focus sound is not among these but goes straight to the panel, because a disabled switch
  // can still be focused and heard.
  const action = useInertWhileDisabled(isDisabled, {
    onClick: press,
    inputLegend: t('.toggle'),
    soundEffectHovered: soundEffectHovered ?? sounds.hover,
    soundEffectPressed: soundEffectPressed ?? sounds.toggle,
  })

  // Read through refs at the moment of speaking, so a new title or description alone doesn't make
  // a new `getNarrationText`, as a new value does.
  const titleText = useFacetRef(useFacetWrap(title), '')
  const descriptionText = useFacetRef(useFacetWrap(description), '')
  // Parts that are false or empty drop out. An enabled switch named "Cheats" that is on, without a
  // description, gives the name, the element type and the word for on; a disabled one adds its
  // notice before the state and the suffix at the end.
  const getNarrationText = useFacetCallback(
    (isOn, isDisabled) => () =>
      joinNarration(
        titleText.current,
        t('.elementType'),
        isDisabled && t('.narrationDisabled'),
        t(isOn ? '.on' : '.off'),
        descriptionText.current,
        isDisabled && props.disabledNarrationSuffix,
      ),
    [t, props.disabledNarrationSuffix],
    [value, useFacetWrap(isDisabled)],
    '',
  )

  // The panel's own `narrationText` is empty because the context around it already says
  // everything, title and description included.
  return (
    <NarrationContext getText={getNarrationText}>
      <Panel
        {...action}
        role={wrapperRole}
        disabled={isDisabled}
        focusable={isOnlyRead}
        shouldDisplayFocus={isOnlyRead}
        narrationText=""
        soundEffectFocused={soundEffectFocused ?? sounds.focus}
        data-testid={testId}
      >
        <div className={styles.row}>
          <fast-div
            className={usePropMap(
              (title, description) => (title || description ? styles.texts : ''),
              [],
              [title, description],
            )}
          >
            <Mount when={usePropMap(Boolean, [], [title])}>
              <PanelLabel disabled={isDisabled}>{usePropMap(textOf, [], [title])}</PanelLabel>
            </Mount>
            <Mount when={usePropMap(Boolean, [], [description])}>
              <PanelDescription>{usePropMap(textOf, [], [description])}</PanelDescription>
            </Mount>
          </fast-div>
          <BaseSwitch
            {...props}
            value={value}
            disabled={isDisabled}
            shouldAnimateRef={shouldAnimateRef}
          />
        </div>
      </Panel>
    </NarrationContext>
  )
}

/**
 * The labels take a string. An undefined text becomes an empty one, which `Mount` leaves out
 * anyway.
 */
const textOf = (text: string | undefined) => text ?? ''
