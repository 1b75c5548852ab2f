import {
  createContext,
  useContext,
  useEffect,
  useLayoutEffect,
  useMemo,
  useRef,
  useState,
  type ReactNode,
} from 'react'
import {
  KeyedMap,
  NO_VALUE,
  useFacetEffect,
  useFacetLayoutEffect,
  type Facet,
  type KeyedMapProps,
} from '@pallix/vessa'
import { minBy } from 'es-toolkit'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { FocusGroup } from './FocusGroup'

export interface KeyedRowsProps<T> extends KeyedMapProps<T> {
  /** For a list in parts: whether a record that has left this part is in another, with its focus. */
  isInOtherPart?: (record: T) => boolean
}

/**
 * The rows of a list, each bound to its record, and with it the focus. A row that is taken away
 * while it has the focus hands it to its neighbour: to the button there that does the same.
 */
export function KeyedRows<T>({ children, isInOtherPart, ...props }: KeyedRowsProps<T>) {
  const [list] = useState<List>(() => ({ rows: new Set(), movedAt: -Infinity }))
  return (
    <KeyedMap {...props}>
      {(record, index) => (
        <Row list={list} record={record} index={index} isInOtherPart={isInOtherPart}>
          {children(record, index)}
        </Row>
      )}
    </KeyedMap>
  )
}

/** What moves as a whole. A click that comes too soon after that was meant for something else. */
export interface MovingPlace {
  readonly movedAt: number
}

export const PlaceContext = createContext<MovingPlace>({ movedAt: -Infinity })

interface RowPlace extends MovingPlace {
  movedAt: number
  id: number
  /** The last known place in the list. */
  index: number
}

interface List {
  /** All rows that are in the list now. */
  rows: Set<RowPlace>
  /** When any of them last moved. */
  movedAt: number
}

interface RowProps<T> extends Pick<KeyedRowsProps<T>, 'isInOtherPart'> {
  list: List
  record: Facet<T>
  index: Facet<number>
  children: ReactNode
}

function Row<T>({ list, record, index, isInOtherPart, children }: RowProps<T>) {
  const api = useFocusTreeAPI()
  const nodeId = useRef<number>()
  const [row] = useState<RowPlace>(() => ({
    id: 0,
    index: -1,
    // A new row counts as moved together with the rows that it has pushed aside.
    movedAt: list.movedAt,
  }))
  // The whole list may move as well.
  const around = useContext(PlaceContext)
  const place = useMemo(
    () => ({
      get movedAt() {
        return Math.max(row.movedAt, around.movedAt)
      },
    }),
    [row, around],
  )
  // Kept, since the list no longer has the record when the row goes.
  const [own] = useState(() => record.get())
  const latest = useRef(isInOtherPart)
  latest.current = isInOtherPart

  useLayoutEffect(() => {
    row.id = nodeId.current ?? 0
    list.rows.add(row)
    return () => void list.rows.delete(row)
  }, [list, row])

  useFacetLayoutEffect(
    (index) => {
      if (row.index >= 0 && row.index !== index) list.movedAt = row.movedAt = performance.now()
    },
    [list, row],
    [index],
  )
  useFacetEffect(
    (index) => {
      const hasMoved = row.index >= 0
      row.index = index
      if (!hasMoved || !api.current.isFocusWithin(row.id)) return undefined
      const frame = requestAnimationFrame(() => api.current.scrollIntoView())
      return () => cancelAnimationFrame(frame)
    },
    [api, row],
    [index],
  )

  // By now all rows that go have left the set, but not yet the focus tree.
  useEffect(
    () => () => {
      if (own !== NO_VALUE && latest.current?.(own)) return
      const others = Array.from(list.rows).filter(({ id }) =>
        api.current.containerHasEnabledItems(id),
      )
      // The row that now stands in this place, else the nearest. The 0.4 favours the upper of two.
      const heir = minBy(others, ({ index }) => Math.abs(index - row.index + 0.4))
      if (heir) api.current.passOnFocus(row.id, heir.id)
    },
    [api, list, row, own],
  )

  return (
    <FocusGroup nodeIdRef={nodeId} isRow>
      <PlaceContext.Provider value={place}>{children}</PlaceContext.Provider>
    </FocusGroup>
  )
}
