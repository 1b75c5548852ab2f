import { useEffect, useLayoutEffect, useRef, useState, type ReactNode } from 'react'
import { KeyedMap, useFacetEffect, type Facet, type KeyedMapProps } from '@pallix/vessa'
import { minBy } from 'es-toolkit'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'
import { FocusGroup } from './FocusGroup'

/**
 * The rows of a list, each bound to its record, and with it the focus. A row that is taken away while
 * it has the focus hands it to its neighbour: to the button there that does the same.
 */
export function KeyedRows<T>({ children, ...props }: KeyedMapProps<T>) {
  const [rows] = useState(() => new Set<RowPlace>())
  return (
    <KeyedMap {...props}>
      {(record, index) => (
        <Row rows={rows} index={index}>
          {children(record, index)}
        </Row>
      )}
    </KeyedMap>
  )
}

interface RowPlace {
  id: number
  /** The last one that is known. */
  index: number
}

interface RowProps {
  /** Those that are there. */
  rows: Set<RowPlace>
  index: Facet<number>
  children: ReactNode
}

function Row({ rows, index, children }: RowProps) {
  const api = useFocusTreeAPI()
  const nodeId = useRef<number>()
  const [row] = useState<RowPlace>({ id: 0, index: -1 })

  useLayoutEffect(() => {
    row.id = nodeId.current ?? 0
    rows.add(row)
    return () => void rows.delete(row)
  }, [rows, row])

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

  // All rows that go have left the set by now, but not yet the focus tree.
  useEffect(
    () => () => {
      const others = Array.from(rows).filter(({ id }) => api.current.containerHasEnabledItems(id))
      // Of two that are as near, the one that has come to stand here.
      const heir = minBy(others, ({ index }) => Math.abs(index - row.index + 0.4))
      if (heir) api.current.passOnFocus(row.id, heir.id)
    },
    [api, rows, row],
  )

  return (
    <FocusGroup nodeIdRef={nodeId} isRow>
      {children}
    </FocusGroup>
  )
}
