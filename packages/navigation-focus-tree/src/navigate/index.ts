export { legacyNavigateToAdjacentElement, navigateToAdjacentElement } from './adjacentElement'
export { getEdgeCoordinate, getProjectionOverlap, isSameAxis, logit } from './geometry'
export { navigateInGrid, nextGridIndexItem } from './navigateInGrid'
export {
  getScrollableAncestorMultiplier,
  navigateToDirection,
  resetNavigationDirection,
} from './navigateToDirection'
