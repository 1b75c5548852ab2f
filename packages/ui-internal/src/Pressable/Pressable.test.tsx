// @vitest-environment jsdom
import { collectionCreator, SemanticTokensProvider } from '@pallix/semantic-tokens'
import { leave, point, show } from '@pallix/testing'
import { afterEach, expect, it } from 'vitest'
import { Pressable, type PressableProps } from './Pressable'

/**
 * Has colours but no component textures, so `Pressable` draws its plain, raised look.
 */
const plain = collectionCreator({
  id: 'plain',
  color: {
    primary: { background: { default: 'green' }, border: { regular: { default: 'black' } } },
  },
})
/**
 * Keeps the same colours and adds textures for the default state only, which is enough for the
 * face to count as textured.
 */
const textured = collectionCreator({
  ...plain,
  id: 'textured',
  component: {
    pressable: {
      primary: {
        main: { default: { backgroundImage: 'face.png' } },
        border: { default: { borderImageSource: 'border.png' } },
      },
    },
  },
})

/**
 * Starts from a raised, clickable box; `props` are spread last, so a case can override any of
 * these.
 */
function showPressable(collection: typeof plain, props?: Partial<PressableProps>) {
  const container = show(
    <SemanticTokensProvider collection={collection}>
      <Pressable variant="primary" isElevated onClick={() => {}} data-testid="it" {...props} />
    </SemanticTokensProvider>,
  )
  return { container, box: container.querySelector('[data-testid="it"]')! }
}

afterEach(leave)

// The class names are compared as written in the style sheet, so these cases need CSS modules to
// leave names unhashed in tests.
it.each([
  ['sinks under a press', {}, true],
  ['stays up when told to', { shouldNotDepressWhenPressed: true }, false],
  ['never sinks when it is flat', { isElevated: false }, false],
])('%s', (_, props, sinks) => {
  const { box } = showPressable(plain, props)
  point(box, 'mousedown')
  expect(box.classList.contains('elevatedAndPressed')).toBe(sinks)
  point(box, 'mouseup')
  expect(box.classList.contains('elevatedAndPressed')).toBe(false)
})

// `isElevated` is still true here, yet the textured face switches off the raised, shadow and plain
// background classes.
it('leaves its look to the textures of a pack where there are some', () => {
  const { box, container } = showPressable(textured)
  expect([...box.classList]).toEqual(
    expect.arrayContaining(['textured-pressable-primary-main-interactive', 'hasFrame']),
  )
  expect(box.className).not.toMatch(/elevated|shadow/)
  // Searches the markup inside the container, because the plain background and the reflection
  // belong to children of the box.
  expect(container.innerHTML).not.toMatch(/background-interactive|specular/)
  expect(
    container.querySelector('.textured-pressable-primary-border-interactive.outline'),
  ).toBeTruthy()
})
