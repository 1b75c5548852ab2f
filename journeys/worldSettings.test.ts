import { expect, test } from './player'

test('tabs take each other’s place in the history, and packs open where there are some', async ({
  player,
}) => {
  await player.open('/settings', { page: 'menu', situation: 'console' })
  await player.set('push:/create-new-world')
  await expect(player.focused).toHaveText('Create')
  for (const [tab, path] of [
    ['Advanced', 'advanced'],
    ['Resource Packs', 'resource-packs/active'],
    ['Behaviour Packs', 'behavior-packs/available'],
  ]) {
    while ((await player.focused.textContent()) !== tab) await player.pad('DOWN')
    await player.pad('A', 'A')
    expect(await player.path).toBe(`/create-new-world/${path}`)
  }
  await player.pad('B')
  expect(await player.path).toBe('/settings')
})

for (const [situation, first] of [
  ['console', 'Create'],
  ['console,disk-full', 'Create on a hosted server'],
  ['console,disk-full,child-account', 'General'],
]) {
  test(`with ${situation}, the settings of a new world begin at "${first}"`, async ({ player }) => {
    await player.open('/create-new-world', { page: 'menu', situation })
    await expect(player.focused).toHaveText(first)
  })
}

test('a template in the path fills the settings once', async ({ player }) => {
  await player.open('/create-new-world/general/red-canyon', { page: 'menu', situation: 'console' })
  await expect.poll(() => player.path).toBe('/create-new-world/general')
  await expect(player.focused).toHaveText('Create')
  await player.heard('speech')
  await player.pad('DOWN', 'UP')
  await expect
    .poll(async () => String((await player.heard('speech')).at(-1)?.text))
    .toContain('Game mode: Adventure. Difficulty: Easy. Name: Race through the Red Canyon')
})

test('the first world made by touch starts with the question how to steer', async ({ player }) => {
  await player.open('/create-new-world', { page: 'menu', situation: 'phone,touch-question' })
  await player.control('Create').first().click()
  await expect.poll(() => player.path).toBe('/touch-control-selection')
  expect(await player.heard('create-world')).toEqual([])
  await player.control('Play with these controls').click()
  await expect.poll(() => player.path).toBe('/running/My%20World')
})
