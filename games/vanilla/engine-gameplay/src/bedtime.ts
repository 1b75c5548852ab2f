import { sharedFacet } from '@pallix/vessa'

export interface BedtimeFacet {
  isPlayerSleeping: boolean
  sleepingPlayerCount: number
  /** So many must sleep for the night to pass. */
  requiredSleepingPlayerCount: number
  chatAvailability: ChatAvailability
  /** The player leaves the bed. */
  wakeUp(): void
}

export enum ChatAvailability {
  Unavailable = 0,
  Available = 1,
  Muted = 2,
}

export const BEDTIME_SHARED_FACET = 'vanilla.gameplay.bedtime'
export const bedtimeSharedFacet = sharedFacet<BedtimeFacet>(BEDTIME_SHARED_FACET)
