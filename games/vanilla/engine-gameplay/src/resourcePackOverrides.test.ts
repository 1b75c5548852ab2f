/*
 * Runs each sample through both type guards, so that none is taken for a colour and a texture at
 * once.
 */
import { expect, it } from 'vitest'
import { isResourcePackOverridesColorValue, isResourcePackOverridesTextureValue } from '.'

/**
 * The guard asks only whether the keys exist, so undefined values pass.
 */
const texture = { path: undefined, sliceSize: undefined, uvSize: undefined }

it.each([
  [[0.2, 0.4, 1], 'colour'],
  [[1, 1], 'neither'],
  [[1, 1, 1, 1], 'neither'],
  [[1, '1', 1], 'neither'],
  [texture, 'texture'],
  [{ path: 'a', sliceSize: 1 }, 'neither'],
  ['path', 'neither'],
  [null, 'neither'],
])('%j is %s', (value, kind) => {
  expect(isResourcePackOverridesColorValue(value)).toBe(kind === 'colour')
  expect(isResourcePackOverridesTextureValue(value)).toBe(kind === 'texture')
})
