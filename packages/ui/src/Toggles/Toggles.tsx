/*
 * Shows one setting as a row of segments or as a dropdown, depending on whether its wrapper is
 * wide enough for the options. While the width is unknown the row is drawn as a skeleton; once it
 * is 'smaller', the dropdown takes its place. Both forms get the same value, callbacks and alias,
 * so focus can pass from one to the other. The measured wrapper stays around both.
 */
import { FocusGroup, useFocusTreeAPI } from '@pallix/gamepad-visual'
import { useIsComponentSmallerThan } from '@pallix/scaling'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import {
  useFacetEffect,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetUnwrap,
  usePropMap,
} from '@pallix/vessa'
import { useRef, useState } from 'react'
import { Dropdown } from '../Dropdown'
import { InternalToggles, type InternalTogglesProps } from './InternalToggles'
import { Toggle } from './Toggle'
import styles from './Toggles.module.css'

export interface TogglesProps<Value> extends Omit<
  InternalTogglesProps<Value>,
  'skeleton' | 'gamepadAlias'
> {
  /** Called once the control has taken its final form. */
  onMountComplete?: () => void
}

const WIDTH_PER_OPTION_REM = 15

/**
 * Shared by all instances, so each mounted control gets its own alias: the first is `OVT-0`, with
 * the segments `OVT-0.0`, `OVT-0.1` and so on.
 */
let nextGroup = 0

/** A setting that is one of a few options, all in sight. In a narrow place it is a dropdown. */
export function Toggles<Value>({
  onMountComplete,
  wrapToggleText,
  title,
  ...props
}: TogglesProps<Value>) {
  const sounds = useSemanticSounds('neutral')
  const wrapperRef = useRef<HTMLDivElement>(null)
  const width = useIsComponentSmallerThan(
    wrapperRef,
    usePropMap((options) => options.length * WIDTH_PER_OPTION_REM, [], [props.options]),
  )
  const isUnknown = useFacetMap((width) => width === 'unknown', [], [width])
  const isSmaller = useFacetMap((width) => width === 'smaller', [], [width])
  // Before the change is drawn: when a phone is turned, the focus stays with the setting.
  const api = useFocusTreeAPI()
  // The initializer runs once per mount, so the alias outlives later renders and the change of
  // form.
  const [gamepadAlias] = useState(() => `OVT-${nextGroup++}`)
  const groupId = useRef<number>()
  useFacetLayoutEffect(
    () => {
      // Asks for the focus only if it was already inside this group; otherwise a resize would pull
      // it away from another control.
      if (groupId.current !== undefined && api.current.isFocusWithin(groupId.current))
        api.current.awaitFocus([gamepadAlias])
    },
    [api, gamepadAlias],
    [isSmaller],
  )
  const isNarrow = useFacetUnwrap(isSmaller)
  useFacetEffect(
    (isUnknown) => {
      // Depends on whether the width is known, not on which form was picked, so a later change
      // between row and dropdown does not report again.
      if (!isUnknown) onMountComplete?.()
    },
    [onMountComplete],
    [isUnknown],
  )

  const common = {
    ...props,
    gamepadAlias,
    soundEffectPressed: props.soundEffectPressed ?? sounds.toggle,
  }
  return (
    <div ref={wrapperRef} className={styles.place}>
      <FocusGroup nodeIdRef={groupId}>
        {isNarrow === true ? (
          <Dropdown {...common} label={title ?? ''} wrapperRef={wrapperRef} />
        ) : (
          <InternalToggles
            {...common}
            title={title}
            wrapToggleText={wrapToggleText}
            skeleton={isUnknown}
          />
        )}
      </FocusGroup>
    </div>
  )
}

Toggles.Toggle = Toggle
