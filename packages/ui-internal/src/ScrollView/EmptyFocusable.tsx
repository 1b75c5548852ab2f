import { useEffect } from 'react'
import {
  InteractivePrimitive,
  InteractivePrimitiveMountCallback,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import styles from './ScrollView.module.css'

export interface EmptyFocusableProps extends Pick<
  InteractiveProps,
  'gamepadAlias' | 'narrationText'
> {
  onFocusChanged: (isFocused: boolean) => void
}

const doNothing = () => {}

/** Takes the focus where nothing else can, so that the text around can be heard and scrolled. */
export function EmptyFocusable({
  onFocusChanged,
  gamepadAlias,
  narrationText = false,
}: EmptyFocusableProps) {
  // An item that leaves is not told that it has lost the focus.
  useEffect(() => () => onFocusChanged(false), [onFocusChanged])
  return (
    // If it counted as an item, it would be the reason for its own removal.
    <InteractivePrimitiveMountCallback.Provider value={doNothing}>
      <InteractivePrimitive
        className={styles.emptyFocusable}
        data-testid="empty-focusable"
        onClick={doNothing}
        inputLegend={false}
        gamepadAlias={gamepadAlias}
        narrationText={narrationText}
        onFocusChanged={onFocusChanged}
      />
    </InteractivePrimitiveMountCallback.Provider>
  )
}
