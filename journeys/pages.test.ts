import { expect, test } from './player'

for (const late of [0, 300]) {
  test(`a page follows the game's history, with answers ${late} ms late`, async ({ player }) => {
    await player.open('/nowhere', { page: 'menu', late })
    await expect
      .poll(async () => (await player.heard('event')).map(({ event }) => event))
      .toContain('core:routing:not-found')
  })
}
