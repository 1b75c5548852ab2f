import { useIsLastInputPointer } from '@pallix/device-information'
import { useGetFocusedId } from '@pallix/gamepad-visual'
import { useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import type { PackTabProps } from '../../props'
import type { WorldPackType } from './packOperations'
import type { useExpandableIndex } from './useExpandableIndex'

/** How long a description takes to close. */
const COLLAPSE_TIME = 200

export interface ReorderPacksOptions
  extends
    Pick<PackTabProps, 'isLockedTemplate' | 'onChangePackPriority'>,
    Pick<ReturnType<typeof useExpandableIndex>, 'expandedId' | 'closeExpanded'> {
  activePacks: Facet<ArrayLike<ResourcePack>>
  packType: WorldPackType
}

/** Lets the player drag the active packs into another order. */
export function useReorderPacks({
  activePacks,
  packType,
  expandedId,
  closeExpanded,
  isLockedTemplate,
  onChangePackPriority,
}: ReorderPacksOptions) {
  const isDraggable = useFacetMap(
    (packs, isLockedTemplate) => packs.length > 1 && !isLockedTemplate,
    [],
    [activePacks, isLockedTemplate],
  )
  const changePackPriority = useFacetCallback(
    (packs) => (dragIndex: number, dropIndex: number) => {
      // The game may have taken packs away while one was dragged.
      if (dragIndex >= packs.length) return
      onChangePackPriority(packs[dragIndex].id, packType, dragIndex, dropIndex)
    },
    [packType, onChangePackPriority],
    [activePacks],
  )
  const getFocusedId = useGetFocusedId()
  const dragStartHandler = useFacetCallback(
    (expandedId, isPointer) => (start: () => void) => {
      if (expandedId === false) return start()
      closeExpanded()
      const handle = getFocusedId()
      startAfterCollapse(() => {
        // With the focus gone on to another row, no button would move or drop this one.
        if (isPointer || getFocusedId() === handle) start()
      })
    },
    [closeExpanded, getFocusedId],
    [expandedId, useIsLastInputPointer()],
  )
  return { isDraggable, changePackPriority, dragStartHandler }
}

const pointerEnds = ['mouseup', 'touchend', 'touchcancel']

/** Without the pointer being pressed any more, the row would hang on it. */
function startAfterCollapse(start: () => void) {
  const stop = () => {
    clearTimeout(timer)
    for (const name of pointerEnds) window.removeEventListener(name, stop)
  }
  const timer = setTimeout(() => {
    stop()
    start()
  }, COLLAPSE_TIME)
  for (const name of pointerEnds) window.addEventListener(name, stop)
}
