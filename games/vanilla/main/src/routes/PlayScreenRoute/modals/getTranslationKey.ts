import { JoinServerWorldResult } from '@vanilla/engine'

/** Which texts tell of a friend's world that could not be joined. */
export const getTranslationKey = (result?: JoinServerWorldResult | null) =>
  result === JoinServerWorldResult.BlockedByVersionError ? '.blockedByVersion' : '.UnknownError'
