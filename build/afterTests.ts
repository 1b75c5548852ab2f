import { afterAll } from 'vitest'

// Taken now, since a test may put the clock under its own control.
const later = setImmediate

// Components leave some of their work for after drawing, also when they go. A thread lives on when a
// file's tests have ended, so that work must be done before their page is taken away. On a busy
// machine React puts it off by a turn or two.
afterAll(async () => {
  for (let turn = 0; turn < 5; turn++) await new Promise<void>((resolve) => void later(resolve))
})
