import { useEffect, useLayoutEffect, useRef, type RefObject } from 'react'
import {
  InteractivePrimitive,
  InteractivePrimitiveMountCallback,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { noop } from 'es-toolkit'
import styles from './ScrollView.module.css'

export interface EmptyFocusableProps extends Pick<
  InteractiveProps,
  'gamepadAlias' | 'narrationText'
> {
  scrollerRef: RefObject<Element>
  onFocusChanged: (isFocused: boolean) => void
}

/** Takes the focus where nothing else can, so that the text around can be heard and scrolled. */
export function EmptyFocusable({
  scrollerRef,
  onFocusChanged,
  gamepadAlias,
  narrationText = false,
}: EmptyFocusableProps) {
  const ref = useRef<HTMLElement>(null)
  useLayoutEffect(() => {
    const element = ref.current
    if (!element) return
    // It covers the whole text, but focus has to go by the part that is seen: from the middle of a
    // long text, the buttons below it would lie above.
    const { getBoundingClientRect } = Element.prototype
    element.getBoundingClientRect = () => getBoundingClientRect.call(scrollerRef.current ?? element)
  }, [scrollerRef])
  // An item that leaves is not told that it has lost the focus.
  useEffect(() => () => onFocusChanged(false), [onFocusChanged])
  return (
    // If it counted as an item, it would be the reason for its own removal.
    <InteractivePrimitiveMountCallback.Provider value={noop}>
      <InteractivePrimitive
        innerRef={ref}
        className={styles.emptyFocusable}
        data-testid="empty-focusable"
        onClick={noop}
        inputLegend={false}
        gamepadAlias={gamepadAlias}
        narrationText={narrationText}
        onFocusChanged={onFocusChanged}
      />
    </InteractivePrimitiveMountCallback.Provider>
  )
}
