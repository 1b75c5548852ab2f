/*
 * Checks how a location is split, read and rewritten for the focus target, with the query as the
 * usual place and the hash on demand.
 */
import { expect, it } from 'vitest'
import {
  extractURLPathname,
  getFocusedIdFromLocation,
  getURLWithFocusedId,
  parseUrlHashParams,
} from './focusInLocation'

const at = (search: string, hash = '') => ({ pathname: '/a', search, hash, state: '' })

it.each([
  ['/a', '/a'],
  ['/a?b#c', '/a'],
  ['/a#b', '/a'],
  ['/a#b?c', '/a#b'],
])('takes the pathname of %s', (route, pathname) => {
  expect(extractURLPathname(route)).toBe(pathname)
})

// The hash names an alias in each row, so it would show up if it were read. An empty alias gives
// way to the node id.
it.each([
  ['?alias=play&nodeId=7', 'play'],
  ['?alias=&nodeId=7', 7],
  ['?nodeId=12px', 12],
  ['?nodeId=px', undefined],
  ['', undefined],
])('reads the focus target of "%s"', (search, id) => {
  expect(getFocusedIdFromLocation(at(search, '#alias=hash'))).toBe(id)
})

it('writes the focus target, and reads it from the hash on demand', () => {
  // The "z" has no value and is dropped when the hash is written.
  const old = at('?nodeId=1&x=2', '#alias=old&y=3&z')
  expect(getURLWithFocusedId(old, 'new')).toEqual(at('?x=2&alias=new', '#y=3'))
  expect(getURLWithFocusedId(old, undefined)).toEqual(at('?x=2', '#y=3'))
  const inHash = getURLWithFocusedId(at('?nodeId=1'), 5, true)
  expect(inHash).toEqual(at('', '#nodeId=5'))
  expect(getFocusedIdFromLocation(inHash, true)).toBe(5)
  expect(parseUrlHashParams('#a=b=c').get('a')).toBe('b')
})
