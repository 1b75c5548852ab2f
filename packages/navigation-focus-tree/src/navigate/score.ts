import { Axis, type Arrows } from '../directions'
import { getTheCenterOfPostion, isLaidOut, type LayoutBox } from '../visualQueries'
import {
  arrowToAxis,
  getEdgeCoordinate,
  getProjectionOverlap,
  logit,
  mapArrowToDirection,
  mapArrowToOppositeArrow,
  perpendicularAxis,
} from './geometry'

export const weights = {
  /** Makes whatever lies ahead in the same scroll container win over everything outside it. */
  matchScrollableDirectionWeight: 0.000001,
  noWeight: 1,
  /** Caps of the two overlap penalties: their logit is infinite at no or complete overlap. */
  mainAxisProjectionOverlapWeightMax: 10000,
  crossAxisProjectionOverlapWeightMax: 7500,
} as const

export const SEVENTY_FIVE_DEGREES_IN_RADIANS = (5 * Math.PI) / 12

/**
 * How far a move in the arrow's direction would have to reach for the target; nothing when the
 * target does not lie ahead or lies at too wide an angle. The lowest score wins.
 *
 * Sideways drift is measured from the anchor, where the run of moves along this axis began, so that
 * a run keeps to a straight line through items of different widths.
 */
export function scoreTarget(
  start: LayoutBox,
  anchor: LayoutBox,
  target: LayoutBox,
  arrow: Arrows,
): number | undefined {
  const mainAxis = arrowToAxis[arrow]
  const crossAxis = perpendicularAxis[mainAxis]
  const direction = mapArrowToDirection[arrow]
  const leadingEdge = getEdgeCoordinate(start, arrow)
  const startCentre = getTheCenterOfPostion(start)
  const targetCentre = getTheCenterOfPostion(target)

  const centreGap = (startCentre[mainAxis] - targetCentre[mainAxis]) * direction
  const facingGap =
    (leadingEdge - getEdgeCoordinate(target, mapArrowToOppositeArrow[arrow])) * direction
  const distance = facingGap < 0 && centreGap > 0 ? 0 : facingGap
  if (distance < 0) return undefined

  const mainOverlap = getProjectionOverlap(start, target, mainAxis)
  const crossOverlap = getProjectionOverlap(start, target, crossAxis)

  // The more squarely the target lies ahead, the less its drift counts.
  const anchorDrift = getTheCenterOfPostion(anchor)[crossAxis] - targetCentre[crossAxis]
  const anchorTangent = Math.abs(anchorDrift / (distance || 1))
  const crossAngle = SEVENTY_FIVE_DEGREES_IN_RADIANS * crossOverlap ** 3
  const anchorAngle = (Math.atan(anchorTangent) + crossAngle) * (1 - mainOverlap)

  if (anchorAngle >= SEVENTY_FIVE_DEGREES_IN_RADIANS) {
    // Far off the line of the run, but perhaps a large box right beside the focused item.
    const focusDrift = startCentre[crossAxis] - targetCentre[crossAxis]
    const centreAngle = Math.atan(Math.abs(focusDrift / centreGap)) + crossAngle
    if (centreAngle >= SEVENTY_FIVE_DEGREES_IN_RADIANS) return undefined
    const farEdgeGap = (leadingEdge - getEdgeCoordinate(target, arrow)) * direction
    const farEdgeAngle = Math.atan(Math.abs(focusDrift / (farEdgeGap || 1)))
    if (mainOverlap === 0 && (farEdgeGap < 0 || farEdgeAngle >= SEVENTY_FIVE_DEGREES_IN_RADIANS)) {
      return undefined
    }
  }

  const mainPenalty = Math.min(
    logit((1 - mainOverlap) / 2 + 0.5),
    weights.mainAxisProjectionOverlapWeightMax,
  )
  const crossPenalty = Math.min(
    logit(crossOverlap / 2 + 0.5),
    weights.crossAxisProjectionOverlapWeightMax,
  )
  return Math.max(distance, 1) + anchorTangent * (1 - mainOverlap) + mainPenalty + crossPenalty
}

/**
 * A lower limit for the scores of all targets inside an area; infinite when `scoreTarget` would
 * refuse them all. It follows that function step by step, for the best place that a target could
 * have.
 */
export function getLowestScoreInside(
  start: LayoutBox,
  anchor: LayoutBox,
  area: LayoutBox,
  arrow: Arrows,
): number {
  // An element without a size says nothing about the items in it.
  if (!isLaidOut(area)) return 1
  const mainAxis = arrowToAxis[arrow]
  const crossAxis = perpendicularAxis[mainAxis]
  const direction = mapArrowToDirection[arrow]
  const startCentre = getTheCenterOfPostion(start)

  const reach = (startCentre[mainAxis] - getEdgeCoordinate(area, arrow)) * direction
  if (reach <= 0) return Infinity
  const nearEdge = getEdgeCoordinate(area, mapArrowToOppositeArrow[arrow])
  const distance = Math.max((getEdgeCoordinate(start, arrow) - nearEdge) * direction, 1)
  if (getProjectionOverlap(start, area, mainAxis) > 0) return distance

  const drift = Math.min(
    getDistanceToSpan(getTheCenterOfPostion(anchor)[crossAxis], area, crossAxis),
    getDistanceToSpan(startCentre[crossAxis], area, crossAxis),
  )
  return Math.atan(drift / Math.max(reach, 1)) >= SEVENTY_FIVE_DEGREES_IN_RADIANS
    ? Infinity
    : distance + weights.mainAxisProjectionOverlapWeightMax
}

/** How far a coordinate lies outside the box along one axis. */
function getDistanceToSpan(coordinate: number, box: LayoutBox, axis: Axis): number {
  const isHorizontal = axis === Axis.HORIZONTAL
  const begin = isHorizontal ? box.left : box.top
  const end = begin + (isHorizontal ? box.width : box.height)
  return Math.max(begin - coordinate, coordinate - end, 0)
}
