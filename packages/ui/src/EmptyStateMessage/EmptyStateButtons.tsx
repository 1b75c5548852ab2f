import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Spacing } from '@pallix/ui-primitive'
import {
  Map,
  shallowArrayEqualityCheck,
  useFacetEffect,
  useFacetMap,
  type Facet,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { EmptyStateButton, type EmptyStateMessageButton } from './EmptyStateButton'
import styles from './EmptyStateMessage.module.css'

interface EmptyStateButtonsProps {
  buttons: Facet<readonly EmptyStateMessageButton[]>
  autofocus: boolean
}

/** The buttons of a message: a single one below the text, more of them side by side. */
export function EmptyStateButtons({ buttons, autofocus }: EmptyStateButtonsProps) {
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const count = useFacetMap((buttons) => buttons.length, [], [buttons])
  const isRow = useFacetMap((count) => count > 1, [], [count])
  const linebreak = useFacetMap((count) => !isNarrow || count <= 2, [isNarrow], [count])
  useFocusButton(buttons, autofocus)
  return (
    <>
      <Spacing size={2} />
      <fast-div
        className={useFacetMap(
          (count) =>
            count === 1 ? styles.oneButton : clsx(styles.row, count > 2 && styles.longRow),
          [],
          [count],
        )}
      >
        <Map array={buttons}>
          {(item, index) => (
            <EmptyStateButton
              item={item}
              autofocus={autofocus}
              gamepadIndex={index}
              numberOfSiblings={count}
              horizontal={isRow}
              linebreak={linebreak}
            />
          )}
        </Map>
      </fast-div>
    </>
  )
}

/**
 * Focuses the first button with an alias, again whenever there are other buttons. Callers write
 * their lists in place, so a new list alone does not count: it would take the focus at any render.
 */
export function useFocusButton(
  buttons: Facet<readonly EmptyStateMessageButton[]>,
  autofocus: boolean,
) {
  const setFocusedId = useSetFocusedId()
  const aliases = useFacetMap(
    (buttons) => buttons.map(({ gamepadAlias }) => gamepadAlias ?? ''),
    [],
    [buttons],
    shallowArrayEqualityCheck,
  )
  useFacetEffect(
    (aliases) => {
      const first = aliases.find(Boolean)
      if (autofocus && first) setFocusedId(first)
    },
    [autofocus, setFocusedId],
    [aliases],
  )
}
