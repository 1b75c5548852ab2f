import { JoinServerWorldResult } from '@vanilla/engine'

/** While there is no result there is no error either. */
export const isJoinServerError = (
  result: JoinServerWorldResult | null | undefined,
): result is JoinServerWorldResult =>
  result !== null && result !== undefined && result !== JoinServerWorldResult.OK

/** Most errors share their texts. */
export function getTranslationKey(error: JoinServerWorldResult): string {
  switch (error) {
    case JoinServerWorldResult.NoInternetError:
      return '.NoInternetError'
    case JoinServerWorldResult.ThirdPartyBadIPError:
      return '.ThirdPartyBadIPError'
    default:
      return '.UnknownError'
  }
}
