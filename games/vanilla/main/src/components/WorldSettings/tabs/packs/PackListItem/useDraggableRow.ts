import { useIsLastInputPointer } from '@pallix/device-information'
import { useDrag, useDrop } from '@pallix/dnd'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { useFacetCallback, useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useRef } from 'react'
import styles from './PackListItem.module.css'

export interface DraggableRowOptions {
  id: string
  index: number
  draggable?: boolean
  /** Lets a drag begin by calling `start`. */
  onDragStart?: (start: () => void) => void
  /** Called with the place of the dragged pack, and the one where it was dropped. */
  onDrop?: (fromIndex: number, toIndex: number) => void
}

/** How long the new order waits to be said: what the focus says at the drop would cut it off. */
const AFTER_FOCUS = 16

/**
 * A row that can be dragged to another place, and makes room for the others. All that moves is
 * bound to its elements.
 */
export function useDraggableRow({
  id,
  index,
  draggable = false,
  onDragStart,
  onDrop,
}: DraggableRowOptions) {
  // The slot stays in its place, to be measured while its row moves.
  const slotRef = useRef<HTMLDivElement>(null)
  const rowRef = useRef<HTMLDivElement>(null)
  const disabled = !draggable
  const { t } = useLocalization('PackListItem')
  const { narrateText } = useNarrateText()

  const { dragStateFacet, handlers } = useDrag({
    id,
    index,
    data: index,
    ref: rowRef,
    pointerAxisLock: 'y',
    onDragStart,
    disabled,
  })
  const slot = useDrop<number>({
    id,
    index,
    data: index,
    ref: slotRef,
    disabled,
    onDrop: (fromIndex, toIndex) => {
      setTimeout(() => {
        narrateText(t('.narrationReorderComplete', [String(toIndex + 1)]))
      }, AFTER_FOCUS)
      onDrop?.(fromIndex, toIndex)
    },
  })
  const dragging = useFacetMap((drag) => drag?.dragging ?? false, [], [dragStateFacet])
  const isDragging = useFacetMap((dragging) => dragging !== false, [], [dragging])
  const displacement = useFacetMap(({ displacement }) => displacement ?? null, [], [slot])
  useDragNarration(
    useFacetMap(
      (drag) =>
        drag?.dragging === 'pointer'
          ? drag.pointerHoverIndex
          : drag?.dragging === 'gamepad'
            ? drag.gamepadHoverIndex
            : NOWHERE,
      [],
      [dragStateFacet],
    ),
  )

  const className = useFacetMap(
    (dragging, displacement) =>
      clsx(
        dragging !== false && styles.lifted,
        dragging !== 'pointer' && displacement !== null && styles.gliding,
      ),
    [],
    [dragging, displacement],
  )
  const transform = useFacetMap(
    (drag, displacement) =>
      drag?.transform || (displacement ? `translate(0, ${displacement * 100}%)` : 'none'),
    [],
    [dragStateFacet, displacement],
  )
  const zIndex = useFacetMap((drag) => drag?.zIndex ?? '', [], [dragStateFacet])
  return { slotRef, rowRef, className, style: { transform, zIndex }, isDragging, handlers }
}

const NOWHERE = -1

/** Says how to drag, and each place over which the row is held. */
function useDragNarration(hoverIndex: Facet<number>) {
  const { t } = useLocalization('PackListItem')
  const { narrateText } = useNarrateText()
  const wasDragged = useRef(false)
  const narrate = useFacetCallback(
    (isPointer) => (hoverIndex: number, isStart: boolean) => {
      const input = isPointer ? 'pointer' : 'gamepad'
      narrateText(
        isStart ? t(texts[input].dragging) : t(texts[input].changed, [String(hoverIndex + 1)]),
      )
    },
    [t, narrateText],
    [useIsLastInputPointer()],
  )
  useFacetEffect(
    (hoverIndex) => {
      const isDragged = hoverIndex !== NOWHERE
      if (isDragged) narrate(hoverIndex, !wasDragged.current)
      wasDragged.current = isDragged
    },
    [narrate],
    [hoverIndex],
  )
}

const texts = {
  pointer: {
    hint: '.narrationReorderPointerHint',
    dragging: '.narrationReorderPointerDraggingHint',
    changed: '.narrationReorderPointerChangeConfirmation',
  },
  gamepad: {
    hint: '.narrationReorderGamepadHint',
    dragging: '.narrationReorderGamepadDraggingHint',
    changed: '.narrationReorderGamepadChangeConfirmation',
  },
}

/** What the handle of a row says. */
export function useDragHandleNarration(index: number) {
  const { t } = useLocalization('PackListItem')
  return useFacetCallback(
    (isPointer) => () =>
      joinNarration(
        t('.narrationReorderPack'),
        t('.narrationPackRank', [String(index + 1)]),
        t('.narrationButton'),
        t(texts[isPointer ? 'pointer' : 'gamepad'].hint),
        t('.narrationMultiplePacksHint'),
      ),
    [t, index],
    [useIsLastInputPointer()],
  )
}
