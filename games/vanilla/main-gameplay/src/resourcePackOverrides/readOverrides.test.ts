// @vitest-environment jsdom
import { collectionToClassName } from '@pallix/semantic-tokens'
import { mapValues, omit } from 'es-toolkit'
import { expect, it, vi } from 'vitest'
import { readOverrides } from './readOverrides'
import { textureCache } from './textureCache'

/**
 * The button whose property table lists a text colour, a texture and a border tint, so one
 * identifier serves most of the cases below.
 */
const button = 'common_buttons.light_text_button'
/**
 * Values are JSON text, as readOverrides parses them. Without a control the override falls to the
 * default state.
 */
const property = (name: string, value: string) => ({ propertyData: [{ name, value }] })
/**
 * Parts come last, so a case can leave out the path or the slice size and thereby test what
 * happens without it.
 */
const texture = (parts: object) => ({
  textureData: [{ identifier: '$new_ui_button_texture', uvSize: '[16,16]', ...parts }],
})

/** What a malicious pack would like to see in the style sheet. */
const rules = '} body { display: none } /*'

/** The states that overrides dress, and how. */
function read(...overrides: object[]) {
  // The override's own identifier wins over the button's, which is how the frame cases below
  // address the focus border instead.
  const definitions = overrides.map((override) => ({ identifier: button, ...override }))
  // Looks at the first component and, further down, at its first element. Overrides passed in one
  // call therefore have to meet in the same part, as a border tint and a frame do, or the rest
  // goes unseen.
  const roles = Object.values(readOverrides(definitions)?.component ?? {})[0]
  expect(roles?.primary).toEqual(roles?.secondary)
  return Object.values(roles?.primary ?? {})[0]
}

// An absent uvScale is parsed like any other text, fails and is reported, so even good textures
// would fill the output.
vi.spyOn(console, 'error').mockImplementation(() => {})

// Slices come as left, top, right, bottom and leave as top, right, bottom, left: 1,2,3,4 becomes 2
// 3 4 1. The scale [2,3] doubles top and bottom and triples the sides, giving 4 9 8 3. Widths
// ignore the scale and are a fifth of the size, so 2 becomes 0.4rem.
it.each([
  ['[1,2,3,4]', undefined, '2 3 4 1 fill', '0.4rem 0.6rem 0.8rem 0.2rem'],
  ['[1,2,3,4]', '[2,3]', '4 9 8 3 fill', '0.4rem 0.6rem 0.8rem 0.2rem'],
  ['4', '[1,1]', '4 4 4 4 fill', '0.8rem'],
])('cuts a texture: %s, scale %s', (sliceSize, uvScale, borderImageSlice, borderImageWidth) => {
  expect(read(texture({ path: 'a', sliceSize, uvScale }))).toEqual({
    default: {
      borderImageSource: 'pack://a.png?filtering=point',
      borderImageSlice,
      borderImageWidth,
    },
  })
  // All three cases use the path "a", hence one address and one image, however often it is read.
  expect(textureCache).toHaveLength(1)
})

it('colours texts in the states of a control, the last word winning', () => {
  const hover = { control: 'hover' }
  const color = { color: 'rgb(255,127.5,0)' }
  expect(read(property('$text_color', '[1,0.5,0]'))).toEqual({ default: color })
  expect(
    read(
      { ...hover, ...property('$text_color', '[0,0,0]') },
      { ...hover, ...property('$text_color', '[1,0.5,0]') },
    ),
  ).toEqual({ hovered: color, focused: color })
})

const frame = (path: string, control?: string) => ({
  identifier: 'common_buttons.focus_border',
  control,
  textureData: [{ identifier: 'texture', path, sliceSize: '4' }],
})
const tint = property('$border_color', '[0.5,0.5,1]')

// A tint alone gives an empty set of states, not undefined, since the component has been entered
// before toFrames drops what has no texture.
it.each([
  ['a tint alone draws none', [tint], {}],
  ['a single one marks the focus', [frame('a')], { focused: 'a', hovered: 'a', pressed: 'a' }],
  ['one for presses leaves the plain one elsewhere', [frame('a', 'press')], { pressed: 'a' }],
  [
    'a second one marks the focus among others',
    [frame('a'), frame('b', 'hover')],
    { default: 'a', focused: 'b', hovered: 'b' },
  ],
])('frames: %s', (_, overrides, paths) => {
  // Selected gets the same frame as pressed wherever one is expected here, so it is left out to
  // keep the table short.
  const states = omit(read(...overrides) ?? {}, ['selected'])
  expect(mapValues(states, (style) => style?.borderImageSource)).toEqual(
    mapValues(paths, (path) => `pack://${path}.png?filtering=point`),
  )
})

// The tint sits in the default state and the texture in pressed. They meet because toFrames lays
// each state over the default.
it('tints a frame in every state that has one', () => {
  const filter = 'coh-color-matrix(0.5, 0, 0, 0, 0, 0, 0.5, 0, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 1, 0)'
  expect(read(tint, frame('a', 'press'))).toMatchObject({ pressed: { filter } })
})

it.each([
  [
    'a state by the name it has elsewhere',
    { control: 'press', ...property('$text_color', '[1,1,1]') },
  ],
  ['an unknown property', property('constructor', '[1,1,1]')],
  ['what is no JSON', property('$text_color', 'red')],
  ['a colour with a fourth part', property('$text_color', '[1,1,1,1]')],
  ['a colour that holds style rules', property('$text_color', `[1, 1, "${rules}"]`)],
  ['a texture without a path', texture({ sliceSize: '4' })],
  ['a texture without a slice size', texture({ path: 'b' })],
  [
    'a slice size that holds style rules',
    texture({ path: 'b', sliceSize: `[1, 1, 1, "${rules}"]` }),
  ],
  ['a slice size without end', texture({ path: 'b', sliceSize: '1e999' })],
])('leaves out %s', (_, override) => {
  expect(read(override)).toBeUndefined()
})

it('lets only escaped addresses into the style sheet', () => {
  const override = { identifier: button, ...texture({ path: `c) ${rules}`, sliceSize: '4' }) }
  expect(collectionToClassName(readOverrides([override])!)).toContain(
    'url(pack://c%29%20%7D%20body',
  )
})

// Such a list has no iterator, so looping over it without the slice helper would throw.
it('reads the lists of the game by their length and elements', () => {
  const list = <T>(element: T) => ({ 0: element, length: 1 }) as unknown as T[]
  const propertyData = list({ name: '$text_color', value: '[1,1,1]' })
  expect(readOverrides(list({ identifier: button, propertyData }))).toBeDefined()
})

it('gives each look an id of its own, and the same one when it comes back', () => {
  const idOf = (value: string) =>
    readOverrides([{ identifier: button, ...property('$text_color', value) }])?.id
  const first = idOf('[0,0,0]')
  expect(idOf('[0,0,1]')).not.toBe(first)
  expect(idOf('[0,0,0]')).toBe(first)
})
