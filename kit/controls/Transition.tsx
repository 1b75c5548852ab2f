/*
 * Slides a box in and out to show the transition primitive. The button flips one boolean, the
 * primitive turns it into a status, and the status picks the box's place and is written inside it.
 */
import {
  InteractivePrimitive,
  TransitionPrimitive,
  type TransitionStatus,
} from '@pallix/ui-primitive'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { useState } from 'react'
import { clsx } from 'clsx'

/**
 * `entering` already holds the final place, so the CSS transition from 24rem to 0 runs during that
 * phase. `satisfies` makes a status without an entry a type error.
 */
const places = {
  unmounted: undefined,
  exited: 'translateX(24rem)',
  entering: 'translateX(0)',
  entered: 'translateX(0)',
  exiting: 'translateX(24rem)',
} satisfies Record<TransitionStatus, string | undefined>

/** A press sends the box away, another one brings it back. */
export default function Transitions() {
  const [isVisible, setIsVisible] = useState(true)
  const { background, text } = useSemanticColors('primary')
  // Shared by button and box. The box adds a 500ms transition, which has to match `timeout`: with
  // a shorter timeout it would be unmounted while still sliding.
  const box = { width: '16rem', padding: '1.2rem', margin: '0.8rem' }
  return (
    <fast-div>
      <InteractivePrimitive
        onClick={() => setIsVisible(!isVisible)}
        className={clsx(background.interactive, text.interactive)}
        classNameFocused=""
        narrationText="Send the box away or back"
        style={box}
      >
        <Typography type="body">Away or back</Typography>
      </InteractivePrimitive>
      <TransitionPrimitive visible={isVisible} timeout={500} appear unmountOnExit>
        {(status) => (
          <fast-div
            className={clsx(background.base, text.base)}
            style={{ ...box, transition: 'transform 500ms', transform: places[status] }}
          >
            <Typography type="body">{status}</Typography>
          </fast-div>
        )}
      </TransitionPrimitive>
    </fast-div>
  )
}
