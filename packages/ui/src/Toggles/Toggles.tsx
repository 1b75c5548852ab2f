import { useIsComponentSmallerThan } from '@pallix/scaling'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import { useFacetEffect, useFacetMap, useFacetUnwrap, usePropMap } from '@pallix/vessa'
import { useRef } from 'react'
import { Dropdown } from '../Dropdown'
import { InternalToggles, type InternalTogglesProps } from './InternalToggles'
import { Toggle } from './Toggle'
import styles from './Toggles.module.css'

export interface TogglesProps<Value> extends Omit<InternalTogglesProps<Value>, 'skeleton'> {
  /** Called once the control has taken its final form. */
  onMountComplete?: () => void
}

const WIDTH_PER_OPTION_REM = 15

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
  const isNarrow = useFacetUnwrap(useFacetMap((width) => width === 'smaller', [], [width]))
  useFacetEffect(
    (isUnknown) => {
      if (!isUnknown) onMountComplete?.()
    },
    [onMountComplete],
    [isUnknown],
  )

  const common = { ...props, soundEffectPressed: props.soundEffectPressed ?? sounds.toggle }
  return (
    <div ref={wrapperRef} className={styles.place}>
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
    </div>
  )
}

Toggles.Toggle = Toggle
