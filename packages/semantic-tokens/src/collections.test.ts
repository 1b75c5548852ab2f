/*
 * Puts small literal collections through collectionCreator and compares the flattened entries, the
 * style rules and the tokens with exact expected values. Filling comes first throughout: the
 * flattener, the rule writer and the token maker are given its result, not the literal. Most
 * expectations pin order and spacing too, since they compare whole strings or lists. Only
 * getSemanticTokens keeps state between tests, in a map by collection id, so an id given to it
 * here must not be used for a second purpose.
 */
import { describe, expect, it } from 'vitest'
import { collectionCreator } from './collectionCreator'
import { collectionToClassName, flattenCollection } from './collectionToClassName'
import { EMPTY_SEMANTIC_TOKENS, generateTokens, getSemanticTokens } from './generateTokens'
import type { SemanticCollection } from './types'

/**
 * Each letter occurs once, so a letter in a result tells which entry it came from. Hovered stands
 * before default and dimmer before regular, which would show in the results if the order of the
 * input were kept.
 */
const demo: SemanticCollection = {
  id: 'demo',
  color: {
    primary: { background: { hovered: 'G', default: 'F' }, border: {} },
    neutral: {
      background: { default: 'A', disabled: 'B' },
      text: { dimmer: { default: 'E' }, regular: { default: 'C', disabled: 'D' } },
      border: { regular: { default: 'H' } },
    },
  },
}

/**
 * Top and bottom differ so that a swap of the two can be seen.
 */
const light = (id: string): SemanticCollection => ({
  id,
  color: { primary: { specular: { hovered: { top: 'T', bottom: 'B' } } } },
})

describe('a collection', () => {
  it('fills its gaps from the regular variant, then from the neutral role, in vocabulary order', () => {
    const entries = flattenCollection(collectionCreator(demo))
    // The slice drops the collection id from each path. Dimmer text sets only E, so its disabled
    // colour is D from regular; the primary background has no disabled colour and takes B from
    // neutral. The empty primary border gives no line at all, not the H of neutral.
    expect(entries.map(([path, value]) => `${path.slice(1).join(' ')}: ${value}`)).toEqual([
      'neutral text regular base: C',
      'neutral text regular disable: D',
      'neutral text dimmer base: E',
      'neutral text dimmer disable: D',
      'neutral border regular base: H',
      'neutral background base: A',
      'neutral background disable: B',
      'primary text regular base: C',
      'primary text regular disable: D',
      'primary background base: F',
      'primary background hover: G',
      'primary background disable: B',
    ])
  })

  it('takes the whole sound record of a role, or that of the neutral role', () => {
    const { sound } = collectionCreator({
      id: 'sounds',
      color: {},
      sound: { neutral: { press: 'a', click: 'b' }, primary: { press: 'c' }, notice: {} },
    })
    // Sounds are not merged event by event: primary keeps only its press and does not gain click,
    // and an empty record counts as set. Only paper, which is absent, gets the neutral record.
    expect([sound.primary, sound.notice, sound.paper]).toEqual([
      { press: 'c' },
      {},
      { press: 'a', click: 'b' },
    ])
  })
})

describe('style rules', () => {
  it('colour an element in its state, or inside another that is in that state', () => {
    const css = collectionToClassName(collectionCreator(demo))
    expect(css).toMatch(/^\.demo-neutral-text,\.demo-neutral-text-interactive { color: C; }/)
    // D is the regular disabled colour, reached through the gap in dimmer. Each class gives two
    // selectors, one for an element that is disabled itself and one for an element within a
    // disabled one.
    expect(css).toContain(
      '.demo-neutral-text-disable.dimmer.disabled,.disabled .demo-neutral-text-disable.dimmer,' +
        '.demo-neutral-text-interactive.dimmer.disabled,.disabled .demo-neutral-text-interactive.dimmer { color: D; }',
    )
  })

  it('turn a light effect round where it is reversed', () => {
    // The top colour T paints the top and left edges and B the other two; the reversed rule swaps
    // them. Its selectors carry one more class, so they outrank the plain ones.
    expect(collectionToClassName(collectionCreator(light('x')))).toBe(
      '.x-primary-specular-hover.hovered,.hovered .x-primary-specular-hover,' +
        '.x-primary-specular-interactive.hovered,.hovered .x-primary-specular-interactive ' +
        '{ border-top-color: T; border-left-color: T; border-bottom-color: B;  border-right-color: B }' +
        '.x-primary-specular-hover.reversed.hovered,.hovered .x-primary-specular-hover.reversed,' +
        '.x-primary-specular-interactive.reversed.hovered,.hovered .x-primary-specular-interactive.reversed ' +
        '{ border-top-color: B; border-left-color: B; border-bottom-color: T;  border-right-color: T }',
    )
  })

  it('give components whole styles, and let no address out of its url()', () => {
    const styled = (source: string) =>
      collectionToClassName(
        collectionCreator({
          id: 'x',
          color: {},
          component: {
            pressable: {
              primary: { main: { hovered: { borderImageWidth: '15', borderImageSource: source } } },
            },
          },
        }),
      )
    expect(styled('pack://a/b_1.png?filtering=point')).toBe(
      '.x-pressable-primary-main.hovered,.hovered .x-pressable-primary-main,' +
        '.x-pressable-primary-main-interactive.hovered,.hovered .x-pressable-primary-main-interactive ' +
        '{border-image-width: 15;\nborder-image-source: url(pack://a/b_1.png?filtering=point);\n' +
        'image-rendering: pixelated;\nborder-width: 0;\n}',
    )
    // An unquoted url() ends at a closing bracket and cannot hold quotes, blanks or a bare
    // backslash, so these are percent-encoded. Encoding the angle brackets also keeps the text
    // from closing a style element when the rules are written into markup.
    expect(styled(`a) b"'(\\\n};</style>`)).toContain(
      'url(a%29%20b%22%27%28%5C%0A%7D;%3C/style%3E);',
    )
  })

  it('refuse values that are no colours or styles', () => {
    // Returns a function because toThrow has to make the call itself; the unknown parameter lets
    // wrongly shaped input past the compiler.
    const css = (source: unknown) => () =>
      collectionToClassName(collectionCreator(source as SemanticCollection))
    expect(css({ id: 'x', color: { neutral: { text: { regular: { default: 1 } } } } })).toThrow(
      `Expected ["x","neutral","text","regular","base"]'s value "1" to be of type "string" or "LightingEffectType"`,
    )
    // A bare string would do as a colour, but a component path needs a record of declarations.
    expect(
      css({ id: 'x', color: {}, component: { panel: { neutral: { main: { default: 'y' } } } } }),
    ).toThrow('Unknown path ["x","panel","neutral","main","base"] and value ""y""')
  })
})

describe('tokens', () => {
  it('are the own ones where the collection says something, else those around it', () => {
    const outer = generateTokens(
      collectionCreator({ ...demo, sound: { neutral: { press: 'outer' } } }),
    )
    const inner = generateTokens(
      collectionCreator({ ...light('inner'), sound: { primary: { click: 'inner' } } }),
      outer,
    )
    expect(inner.color.primary.specular.hover).toBe('inner-primary-specular-hover')
    expect(inner.rawColor.primary.specular.hovered).toEqual({ top: 'T', bottom: 'B' })
    // The inner collection sets no background, so the class is the outer one and matches the outer
    // rules.
    expect(inner.color.primary.background.base).toBe('demo-primary-background')
    expect(inner.rawColor.primary.background.disabled).toBe('B')
    // An own role owns its foreground colours even where it sets none.
    expect(inner.color.primary.text.interactive).toBe('inner-primary-text-interactive')
    // Here the fallback does go event by event: click is the inner one, while press comes from the
    // outer primary role, which had itself taken the neutral record.
    expect(inner.sound.primary).toMatchObject({ press: 'outer', click: 'inner' })
    expect(outer.color.primary.border.base).toBeUndefined()
  })

  it('name only the component styles that exist', () => {
    const style = { color: 'red' }
    const { component } = generateTokens(
      collectionCreator({
        id: 'x',
        color: {},
        component: { panel: { neutral: { main: { default: style, pressed: style } } } },
      }),
    )
    // Only default and pressed have styles. The tokens for other states are present but undefined,
    // which toEqual ignores.
    expect(component.panel.neutral.main).toEqual({
      interactive: 'x-panel-neutral-main-interactive',
      base: 'x-panel-neutral-main',
      press: 'x-panel-neutral-main-press',
    })
    expect(component.button.neutral.text.interactive).toBeUndefined()
  })

  it('are made once for an id, whatever comes later', () => {
    const first = getSemanticTokens(collectionCreator(light('once')), EMPTY_SEMANTIC_TOKENS)
    // The second collection has other colours but the same id, so the stored object comes back and
    // the new colours are not looked at.
    expect(getSemanticTokens(collectionCreator({ ...demo, id: 'once' }), first)).toBe(first)
  })
})
