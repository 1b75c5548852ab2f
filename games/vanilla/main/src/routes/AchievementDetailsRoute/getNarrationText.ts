import type { UseLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import type { Achievement } from '@vanilla/engine'
import { getAchievementProgress } from '@vanilla/ui'

/** What is spoken of one achievement. Its texts are those of the details screen. */
export function getNarrationText(achievement: Achievement, { t, f }: UseLocalization): string {
  const { name, description, isLocked, dateUnlocked, plimbit } = achievement
  return [
    t(isLocked ? '.narration.locked' : '.narration.completed'),
    dateUnlocked > 0 ? f.formatDate(dateUnlocked) : '',
    name,
    description,
    ...(plimbit ? [t('.narration.plimbit'), String(plimbit)] : []),
    ...getProgressNarrationText(achievement, t),
  ].join(NARRATION_SEPARATOR)
}

/** Only for what has been begun and is not yet done. */
export function getProgressNarrationText(
  { isLocked, progress, progressTarget }: Achievement,
  t: UseLocalization['t'],
): string[] {
  if (!isLocked || !progress || progress <= 0 || progress >= 1) return []
  const count = getAchievementProgress(progress, progressTarget)
  return [
    t('.narration.progress'),
    t('.narration.percentage', [String(count), String(progressTarget)]),
    `${Math.round(progress * 100)}%`,
  ]
}
