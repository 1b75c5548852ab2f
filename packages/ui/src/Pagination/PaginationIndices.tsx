/*
 * Draws the row of page slots and turns a press on one into a page change. The number of slots
 * depends on the total alone, while each slot derives its text from its position, the current page
 * and the total through `getSlotText`, so a page change rewrites labels and leaves the slots
 * mounted. A press asks `getSlotTarget` for the page and hands it to `onChange`; the owner holds
 * the page and feeds it back through the `currentPage` facet.
 */
import { useLocalization } from '@pallix/localization'
import {
  useSemanticColors,
  useSemanticSounds,
  type InheritableRole,
  type SoundEvent,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { Focus, focusClass, InteractivePrimitive, Reflection } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetMemo,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { ELLIPSIS, getSlotTarget, getSlotText, INDICES_MAX } from './pages'
import styles from './Pagination.module.css'

interface PaginationIndicesProps {
  currentPage: Facet<number>
  totalPages: Facet<number>
  role: InheritableRole
  onChange: (page: number) => void
}

/** The pages to choose from, at most seven of them. They stay in place while the page changes. */
export function PaginationIndices(props: PaginationIndicesProps) {
  // Capped before it is unwrapped: 8 and 20 pages both give 7 slots, and 3 pages give 3. As long
  // as this is no number, the row stays empty.
  const count = useFacetUnwrap(
    useFacetMap((totalPages) => Math.min(totalPages, INDICES_MAX), [], [props.totalPages]),
  )
  return (
    <div className={styles.middle}>
      {typeof count === 'number' &&
        Array.from({ length: count }, (_, slot) => (
          <PaginationIndexItem key={slot} {...props} slot={slot} />
        ))}
    </div>
  )
}

function PaginationIndexItem({
  slot,
  currentPage,
  totalPages,
  role,
  onChange,
}: PaginationIndicesProps & { slot: number }) {
  const { t } = useLocalization('Pagination')
  const { background, border, icon } = useSemanticColors(role)
  const sounds = useSemanticSounds(role)

  const label = useFacetMemo(
    (currentPage, totalPages) => getSlotText(slot, currentPage, totalPages),
    [slot],
    [currentPage, totalPages],
  )
  // The label decides, not the slot. On page 5 of 10 the slots read 1, ..., 4, 5, 6, ..., 10 and
  // the fourth is active. An ellipsis never equals a page number, so it is never active.
  const isActive = useFacetMemo(
    (label, currentPage) => label === String(currentPage),
    [],
    [label, currentPage],
  )
  const narrationText = useFacetMap(
    (currentPage, totalPages) => {
      const text = getSlotText(slot, currentPage, totalPages)
      const target = getSlotTarget(slot, currentPage, totalPages)
      if (text !== ELLIPSIS) {
        const state = t(target === currentPage ? '.selected' : '.unselected')
        return t('.index', [text, String(totalPages), state])
      }
      // Only slots 1 and 5 can hold an ellipsis, so any other than 1 leads forward. On page 6 of
      // 20 they lead to 1 and 11.
      return slot === 1
        ? t('.skipPrevious', [String(target)])
        : t('.skipNext', [String(target), String(totalPages)])
    },
    [t, slot],
    [currentPage, totalPages],
  )
  const onClick = useFacetCallback(
    (currentPage, totalPages) => () => {
      const target = getSlotTarget(slot, currentPage, totalPages)
      // A press on the active slot ends here, without a call to the owner.
      if (target !== currentPage) onChange(target)
    },
    [slot, onChange],
    [currentPage, totalPages],
  )
  // Calls a hook itself, so it must run unconditionally and in the same order on each render. The
  // active slot gets no sounds.
  const useSound = (event: SoundEvent) =>
    useFacetMap((isActive) => (isActive ? undefined : sounds[event]), [sounds], [isActive])

  return (
    <InteractivePrimitive
      className={useFacetMap(
        (isActive) =>
          clsx(
            styles.index,
            isActive
              ? [styles.activeIndex, background.base, border.base]
              : [background.interactive, border.interactive],
          ),
        [background, border],
        [isActive],
      )}
      classNameFocused={focusClass}
      gamepadIndex={slot + 1}
      narrationText={narrationText}
      inputLegend={useFacetMap(
        (currentPage) => t('.currentPage', [String(currentPage)]),
        [t],
        [currentPage],
      )}
      soundEffectPressed={useSound('press')}
      soundEffectHovered={useSound('hover')}
      soundEffectFocused={useSound('focus')}
      onClick={onClick}
    >
      <Reflection effect="bevel" role={role} hide={isActive} />
      <Typography
        type="body"
        role={role}
        interactive={useFacetMap((isActive) => !isActive, [], [isActive])}
      >
        {label}
      </Typography>
      <Mount when={isActive}>
        <div className={clsx(styles.indicator, icon.base)} />
      </Mount>
      <Focus role={role} />
    </InteractivePrimitive>
  )
}
