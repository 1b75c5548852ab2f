/** The four directions in which focus moves, clockwise from up. */
export enum Arrows {
  UP = 0,
  RIGHT = 1,
  DOWN = 2,
  LEFT = 3,
}

/** The axis of a move; also the index of its coordinate in an (x, y) pair. */
export enum Axis {
  HORIZONTAL = 0,
  VERTICAL = 1,
}

export enum ScrollAxis {
  HORIZONTAL = 0,
  VERTICAL = 1,
}

/** Times (start − candidate), this makes a positive distance of whatever lies ahead. */
export enum Direction {
  NEXT = -1,
  PREVIOUS = 1,
}
