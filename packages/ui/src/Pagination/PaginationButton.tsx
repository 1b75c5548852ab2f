import { ShouldNarrateOnTextChangeContextProvider, useNarrationEnabled } from '@pallix/narrator'
import type { IconArrowBack } from '@pallix/ui-icons'
import { Pressable } from '@pallix/ui-internal'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import { useFacetMap, type Facet, type FacetProp } from '@pallix/vessa'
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
  return (
    <InteractivePrimitive.Maybe
      isInteractive={useFacetMap(
        (isDisabled) => isDisabled && isNarrationEnabled,
        [isNarrationEnabled],
        [isDisabled],
      )}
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
