/*
 * A sortable list whose order lives in the state of DragAndDrop. Each Row joins a drag source and
 * a drop target: useDrag follows the moving item, useDrop watches the slot around it, and the
 * styles of the item are derived from both. A finished drop calls onMove, which rewrites the
 * order, and the rows render again with new indexes. The X shortcut takes away the first row
 * independently of any drag.
 */
import { useCallback, useRef, useState } from 'react'
import { DragAndDropProvider, PointerBlocker, useDrag, useDrop } from '@pallix/dnd'
import { ButtonType, useShortcut } from '@pallix/gamepad-visual'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { Focus, focusClass, InteractivePrimitive, Reflection } from '@pallix/ui-primitive'
import { useFacetMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The names serve as React keys and as drag and drop ids, so they must be unique.
 */
const packs = ['Copper Lamps', 'Deep Reefs', 'Paper Lanterns', 'Quiet Nights', 'Tall Grass']

/**
 * Dragging starts from the mouse-down handler and the gamepad or keyboard from its own select
 * handler, which leaves nothing for the click itself to do.
 */
const doNothing = () => {}

/** A list to put in order: drag a row, or press A on it, move it up or down and press A again. */
export default function DragAndDrop() {
  const [names, setNames] = useState(packs)
  // Takes the row out first and then inserts it, so "to" is its index in the finished list. Moving
  // 0 to 2 in A B C D E leaves B C D E and gives B C A D E. "from" must be an index of the current
  // list. The updater form reads the latest order, which lets the callback stay the same between
  // renders.
  const onMove = useCallback((from: number, to: number) => {
    setNames((names) => {
      const others = names.filter((_, index) => index !== from)
      return [...others.slice(0, to), names[from], ...others.slice(to)]
    })
  }, [])
  return (
    <PointerBlocker>
      <Ground>
        <RemoveShortcut onRemove={() => setNames((names) => names.slice(1))} />
        <div className={styles.narrow} style={{ gap: 0 }}>
          <DragAndDropProvider>
            {names.map((name, index) => (
              <Row key={name} name={name} index={index} onMove={onMove} />
            ))}
          </DragAndDropProvider>
        </div>
      </Ground>
    </PointerBlocker>
  )
}

/** A list can lose a row at any time, also the one that is being dragged. */
function RemoveShortcut({ onRemove }: { onRemove: () => void }) {
  // Being a component of its own lets the hook run below PointerBlocker and Ground, not in the
  // component that renders them.
  useShortcut({ button: ButtonType.X, inputLegend: 'Remove the first' }, onRemove)
  return null
}

interface RowProps {
  name: string
  index: number
  onMove: (from: number, to: number) => void
}

function Row({ name, index, onMove }: RowProps) {
  // The slot stays where it is, so that it can be measured while its item moves.
  const slotRef = useRef<HTMLDivElement>(null)
  // This element carries the transform, so the drag is tied to it and the drop to the slot outside
  // it.
  const itemRef = useRef<HTMLDivElement>(null)
  const { dragStateFacet, handlers } = useDrag({
    id: name,
    index,
    data: index,
    ref: itemRef,
    pointerAxisLock: 'y',
  })
  const slot = useDrop({ id: name, index, data: index, ref: slotRef, onDrop: onMove })

  // The item's own drag comes first; otherwise it gives way by whole rows. A displacement of 1
  // becomes translate(0, 100%), -1 moves it up, and 0 or none leaves it in place. The percentage
  // refers to the item's own height including its bottom padding. That is why the space between
  // rows is padding and the list's gap is 0: with a gap, one step would fall short of a row. It
  // also relies on rows of equal height.
  const transform = useFacetMap(
    (drag, { displacement }) =>
      drag?.transform || (displacement ? `translate(0, ${displacement * 100}%)` : 'none'),
    [],
    [dragStateFacet, slot],
  )
  // A pointer drag must follow the pointer without delay, and without a displacement nothing
  // should glide. A displacement of 0 still animates, so a row slides back to its place.
  const transition = useFacetMap(
    (drag, { displacement }) =>
      drag?.dragging === 'pointer' || displacement == null ? 'none' : 'transform 150ms',
    [],
    [dragStateFacet, slot],
  )
  // An empty string clears the inline z-index when there is no drag.
  const zIndex = useFacetMap((drag) => drag?.zIndex ?? '', [], [dragStateFacet])

  const { background, text } = useSemanticColors('neutral')
  return (
    <div ref={slotRef}>
      <fast-div ref={itemRef} style={{ transform, transition, zIndex, paddingBottom: '0.4rem' }}>
        <InteractivePrimitive
          className={clsx(background.interactive, text.interactive)}
          classNameFocused={focusClass}
          style={{ padding: '1.2rem' }}
          onClick={doNothing}
          onGamepadOrKeyboardSelect={handlers.onGamepadClick}
          onMouseDown={handlers.onMouseDown}
          onUp={handlers.onUp}
          onDown={handlers.onDown}
          onLeft={handlers.onLeft}
          onRight={handlers.onRight}
          inputLegend="Move"
          narrationText={name}
          data-testid={name}
        >
          <Reflection role="neutral" />
          <Focus inset role="neutral" />
          <Typography type="body">{name}</Typography>
        </InteractivePrimitive>
      </fast-div>
    </div>
  )
}
