import { Arrows, Axis, Direction } from '../directions'
import type { LayoutBox } from '../visualQueries'

export const arrowToAxis = {
  [Arrows.UP]: Axis.VERTICAL,
  [Arrows.RIGHT]: Axis.HORIZONTAL,
  [Arrows.DOWN]: Axis.VERTICAL,
  [Arrows.LEFT]: Axis.HORIZONTAL,
} as const

export const mapArrowToDirection = {
  [Arrows.UP]: Direction.PREVIOUS,
  [Arrows.RIGHT]: Direction.NEXT,
  [Arrows.DOWN]: Direction.NEXT,
  [Arrows.LEFT]: Direction.PREVIOUS,
} as const

export const mapArrowToOppositeArrow = {
  [Arrows.UP]: Arrows.DOWN,
  [Arrows.RIGHT]: Arrows.LEFT,
  [Arrows.DOWN]: Arrows.UP,
  [Arrows.LEFT]: Arrows.RIGHT,
} as const

export const perpendicularAxis = {
  [Axis.HORIZONTAL]: Axis.VERTICAL,
  [Axis.VERTICAL]: Axis.HORIZONTAL,
} as const

export function isSameAxis(a: Arrows, b: Arrows): boolean {
  return arrowToAxis[a] === arrowToAxis[b]
}

/** The coordinate of the box's edge that faces the arrow's direction. */
export function getEdgeCoordinate(box: LayoutBox, arrow: Arrows): number {
  switch (arrow) {
    case Arrows.UP:
      return box.top
    case Arrows.RIGHT:
      return box.left + box.width
    case Arrows.DOWN:
      return box.top + box.height
    case Arrows.LEFT:
      return box.left
  }
}

/**
 * The share of the start's extent across the axis that the target covers: 1 when the target lies
 * squarely ahead on that axis, 0 when it lies wholly to the side.
 */
export function getProjectionOverlap(start: LayoutBox, target: LayoutBox, axis: Axis): number {
  const isHorizontal = axis === Axis.HORIZONTAL
  const extent = isHorizontal ? start.height : start.width
  const startBegin = isHorizontal ? start.top : start.left
  const targetBegin = isHorizontal ? target.top : target.left
  const targetEnd = targetBegin + (isHorizontal ? target.height : target.width)
  const overlap =
    extent - Math.max(0, targetBegin - startBegin) - Math.max(0, startBegin + extent - targetEnd)
  return Math.max(0, overlap) / extent
}

/** Infinite at 1. */
export function logit(z: number): number {
  return Math.log(z / (1 - z))
}
