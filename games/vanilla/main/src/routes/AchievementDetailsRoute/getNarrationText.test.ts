import type { Achievement } from '@vanilla/engine'
import { expect, it } from 'vitest'
import { getNarrationText } from './getNarrationText'

const localization = {
  // Keeps the last part of the key and appends the parameters: '.narration.percentage' with 3 and
  // 10 becomes 'percentage 3 10'.
  t: (key: string, parameters: string[] = []) => [key.split('.').at(-1), ...parameters].join(' '),
  f: { formatDate: (seconds: number) => `day ${seconds}` },
}

// A quarter of 10 is 2.5 and is expected as 3. A missing date stays as an empty entry, hence the
// two spaces between separators.
it.each<[string, Partial<Achievement>, string]>([
  ['begun', { progress: 0.25 }, 'locked .  . Far . Sail . progress . percentage 3 10 . 25%'],
  ['not begun', { progress: 0 }, 'locked .  . Far . Sail'],
  ['all but unlocked', { progress: 1 }, 'locked .  . Far . Sail'],
  [
    'unlocked',
    { isLocked: false, progress: 0.5, dateUnlocked: 7, plimbit: 20 },
    'completed . day 7 . Far . Sail . plimbit . 20',
  ],
])('tells of an achievement that is %s', (_, details, text) => {
  const achievement = {
    name: 'Far',
    description: 'Sail',
    isLocked: true,
    progressTarget: 10,
    dateUnlocked: 0,
    plimbit: 0,
    ...details,
  } as Achievement
  expect(getNarrationText(achievement, localization)).toBe(text)
})
