import type { TranslateKey } from '@pallix/localization'

export interface BanTime {
  isPermanent: boolean
  /** A count of hours or days, shown as the game has written it. */
  timeRemaining: string | null
  isHours: boolean
}

/** How long the ban still lasts, or nothing when the game does not say. */
export function getBanTimeRemainingBody(
  t: TranslateKey,
  { isPermanent, timeRemaining, isHours }: BanTime,
): string {
  if (isPermanent) return t('.body.forever')
  if (timeRemaining === null || timeRemaining === '0') return ''
  if (timeRemaining === '1') return t(isHours ? '.body.hour' : '.body.day')
  return t(isHours ? '.body.hours' : '.body.days', [timeRemaining])
}
