import { useCallback, useEffect, useRef } from 'react'
import { FocusOrigin, useSetFocusedId } from '@pallix/gamepad-visual'
import { ShouldNarrateOnTextChangeContextProvider, useNarrationEnabled } from '@pallix/narrator'
import type { IconArrowBack } from '@pallix/ui-icons'
import { Pressable } from '@pallix/ui-internal'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { useFacetUnwrap, type Facet, type FacetProp } from '@pallix/vessa'
import styles from './Pagination.module.css'

interface PaginationButtonProps {
  Icon: typeof IconArrowBack
  isDisabled: Facet<boolean>
  /** Spoken, and shown as the legend. */
  text: Facet<string>
  disabledText: string
  gamepadIndex: FacetProp<number>
  onClick: () => void
}

/** An arrow. Whoever has the screen read aloud finds it also where it leads no further. */
export function PaginationButton({
  Icon,
  isDisabled,
  text,
  disabledText,
  gamepadIndex,
  onClick,
}: PaginationButtonProps) {
  const isNarrationEnabled = useNarrationEnabled()
  const isOnlyRead = useFacetUnwrap(isDisabled) === true && isNarrationEnabled
  const box = useRef<number>()
  const isArrowFocused = useRef(false)
  const setFocusedId = useSetFocusedId()
  const followFocus = useCallback(
    (isFocused: boolean) => {
      // An arrow that has just been disabled loses the focus without the player's doing.
      if (isDisabled.get() !== true) isArrowFocused.current = isFocused
    },
    [isDisabled],
  )
  useEffect(() => {
    // The press that led to the last page has taken the arrow from under the focus.
    if (isOnlyRead && isArrowFocused.current && box.current !== undefined) {
      setFocusedId(box.current, false, FocusOrigin.FocusTreeMutation)
    }
    isArrowFocused.current = false
  }, [isOnlyRead, setFocusedId])

  return (
    <InteractivePrimitive.Maybe
      isInteractive={isOnlyRead}
      nodeIdRef={box}
      className={styles.arrow}
      classNameFocused={focusClass}
      gamepadIndex={gamepadIndex}
      narrationText={disabledText}
      inputLegend={false}
    >
      {/* After a press the arrow says by itself where it leads now. */}
      <ShouldNarrateOnTextChangeContextProvider value={false}>
        <Pressable
          variant="secondary"
          height={4}
          isElevated
          disabled={isDisabled}
          gamepadIndex={gamepadIndex}
          narrationText={text}
          inputLegend={text}
          onClick={onClick}
          onFocusChanged={followFocus}
        >
          <div className={styles.arrowIcon}>
            <Icon disabled={isDisabled} />
          </div>
        </Pressable>
      </ShouldNarrateOnTextChangeContextProvider>
      <Focus withoutBorders />
    </InteractivePrimitive.Maybe>
  )
}
