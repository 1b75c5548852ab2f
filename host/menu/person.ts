/** Somebody whom the game knows, as seen by the signed-in player. */
export interface Person {
  zuid: string
  name: string
  face: string
  isOnline: boolean
  /** Where this person can be joined while online. */
  place: string | null
  hasPlayed: boolean
  isFollowedByMe: boolean
  isFollowingMe: boolean
  isBlocked: boolean
  isMuted: boolean
  /** Not empty for those whom the player knows from the console's own network. */
  consoleId: string
  /** A stranger whom the game would introduce to the player. */
  isRecommended: boolean
}
