export interface GameVersionInfo {
  major: number
  minor: number
  patch: number
  revision: number
  /** Takes no part in comparisons. */
  isBeta: boolean
}

/** Negative when the left version is older, positive when it is newer, 0 when they are equal. */
export function compareGameVersions(left: GameVersionInfo, right: GameVersionInfo): number {
  return (
    left.major - right.major ||
    left.minor - right.minor ||
    left.patch - right.patch ||
    left.revision - right.revision
  )
}
