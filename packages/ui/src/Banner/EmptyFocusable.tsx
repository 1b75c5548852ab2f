/*
 * Mounts a focusable item that holds nothing but the focus frame and speaks the text its caller
 * supplies.
 */
import { useSemanticSounds } from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, type FacetProp } from '@pallix/vessa'
import styles from './Banner.module.css'

interface EmptyFocusableProps extends Pick<
  InteractivePrimitiveProps,
  'gamepadIndex' | 'getNarrationText'
> {
  when: FacetProp<boolean>
}

/** Lets a banner without anything to press be reached, to be read aloud. */
export function EmptyFocusable({ when, ...props }: EmptyFocusableProps) {
  const { click } = useSemanticSounds('inherit')
  // While `when` is false the item is not mounted, so it takes no place in the navigation. It has
  // no click handler and shows no input legend, since pressing it does nothing.
  return (
    <Mount when={when}>
      <InteractivePrimitive
        {...props}
        className={styles.emptyFocusable}
        classNameFocused={focusClass}
        inputLegend={false}
        soundEffectPressed={click}
      >
        <Focus inset />
      </InteractivePrimitive>
    </Mount>
  )
}
