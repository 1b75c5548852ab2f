/*
 * Turns a filled collection into the text of its style rules. The collection is first flattened
 * into entries, each a path of words ending in a state, and then each entry becomes CSS through
 * either the component branch or the colour branch. The path supplies both the class names and the
 * state, so its order of words must agree between flattening and the selector functions. Nothing
 * is shared between calls, and an entry that fits neither branch throws, so no partial text is
 * returned.
 */
import {
  getCollectionStyleId,
  isColorPath,
  isComponentCollectionType,
  isComponentStylePath,
  isForegroundElement,
  isInteractiveCollection,
  isLightingEffectElement,
  isLightingEffectType,
  isRecord,
  mapModifierToPseudoSelector,
} from './predicates'
import type { FilledCollection, LightingEffectType } from './types'
import {
  BASE,
  DEFAULT_FOREGROUND_VARIANT,
  EFFECT_VARIANT,
  INTERACTIVE,
  MODIFIERS,
  PSEUDO_SELECTOR_TO_MODIFIER,
} from './vocabulary'
import type { StatePseudoSelector } from './vocabulary'

/** The words from the collection's id down to a state, and what the collection says there. */
export type FlattenedEntry = readonly [path: readonly string[], value: unknown]

/** The text of all style rules of a collection. */
export const collectionToClassName = (collection: FilledCollection): string =>
  transformToCss(flattenCollection(collection))

/** The same rules as a style element for a page's head, which the page then takes over. */
export const collectionToStyleElement = (collection: FilledCollection): string =>
  `<style id="${getCollectionStyleId(collection.id)}">${collectionToClassName(collection)}</style>`

/**
 * Walks depth first. Neither "color" nor "component" enters the path, so transformToCss must tell
 * the two kinds apart by the words that follow the id. Sounds give no rules and are not walked.
 */
export function flattenCollection({ id, color, component }: FilledCollection): FlattenedEntry[] {
  const entries: FlattenedEntry[] = []
  const walk = (value: unknown, path: readonly string[]) => {
    // Has to come before the plain record case: a set of states is an object too, and its keys
    // must be translated to state words rather than walked as names.
    if (isInteractiveCollection(value)) {
      // This order becomes the order of the rules. Selectors of two non-base states weigh the
      // same, so when an element has both modifiers the later rule wins.
      for (const modifier of MODIFIERS) {
        const state = value[modifier]
        if (state !== undefined && state !== null)
          entries.push([[...path, mapModifierToPseudoSelector(modifier)], state])
      }
    } else if (isRecord(value)) {
      for (const key of Object.keys(value)) walk(value[key], [...path, key])
    }
  }
  walk(color, [id])
  walk(component, [id])
  return entries
}

export const transformToCss = (entries: readonly FlattenedEntry[]): string =>
  entries
    .map(([path, value]) => {
      if (isComponentStylePath(path) && isComponentCollectionType(value))
        return generateCssForComponentCollection(path, value)
      // The first half catches component paths whose value failed the check above, so they can't
      // slip through as colours.
      if (isComponentStylePath(path) || !isColorPath(path))
        throw new Error(`Unknown path ${JSON.stringify(path)} and value "${JSON.stringify(value)}"`)
      if (typeof value === 'string' || isLightingEffectType(value))
        return generateCssForColorCollection(path, value)
      throw new Error(
        `Expected ${JSON.stringify(path)}'s value "${value}" to be of type "string" or "LightingEffectType"`,
      )
    })
    .join('')

export function generateCssForColorCollection(
  path: readonly string[],
  value: string | LightingEffectType,
): string {
  const { element, selector, reversedSelector } = extractSelectorAndElement(path)
  const css = generateCssForColor(element, selector, value)
  // A plain string has no top and bottom to exchange, so one rule is enough even for a lighting
  // element.
  if (!reversedSelector || typeof value === 'string') return css
  const reversed = { top: value.bottom, bottom: value.top }
  // The second selector has one class more than the plain one, so the swapped colours win on
  // elements that carry the effect class.
  return css + generateCssForColor(element, reversedSelector, reversed)
}

export function extractSelectorAndElement(path: readonly string[]) {
  const element = path[2]
  // Only foreground elements have a variant at index 3; for others the default stands in, which
  // adds no class.
  const variant = isForegroundElement(element) ? path[3] : DEFAULT_FOREGROUND_VARIANT
  const state = stateOf(path)
  const elementClass = path.slice(0, 3).join('-')
  const suffix = variant === DEFAULT_FOREGROUND_VARIANT ? '' : `.${variant}`
  const stateClass = state === BASE ? elementClass : `${elementClass}-${state}`
  // The first class belongs to one state, while the interactive class recurs in the rules of every
  // state, so an element with it follows them all.
  const selectorFor = (variantSuffix: string) =>
    selectorsInState(state, [
      `.${stateClass}${variantSuffix}`,
      `.${elementClass}-${INTERACTIVE}${variantSuffix}`,
    ])
  return {
    element,
    selector: selectorFor(suffix),
    reversedSelector: isLightingEffectElement(element)
      ? selectorFor(`.${EFFECT_VARIANT}`)
      : undefined,
  }
}

/** Both selectors with the state's class beside them, or on an element around them. */
function selectorsInState(state: StatePseudoSelector, selectors: readonly string[]): string {
  // The base state needs no modifier. For any other, with modifier m, ".a" and ".b" become
  // ".a.m,.m .a,.b.m,.m .b".
  if (state === BASE) return selectors.join(',')
  const modifier = `.${PSEUDO_SELECTOR_TO_MODIFIER[state]}`
  return selectors.map((selector) => `${selector}${modifier},${modifier} ${selector}`).join(',')
}

// A path ends in the state word that flattening put there.
const stateOf = (path: readonly string[]) => path[path.length - 1] as StatePseudoSelector

const COLOR_PROPERTIES: Record<string, string | undefined> = {
  background: 'background-color',
  icon: 'background-color',
  shadow: 'background-color',
  highlight: 'background-color',
  overlay: 'background-color',
  dropShadow: 'background-color',
  border: 'border-color',
  outline: 'border-color',
  text: 'color',
  caret: 'caret-color',
}

export function generateCssForColor(
  element: string,
  selector: string,
  value: string | LightingEffectType,
): string {
  if (typeof value === 'string') {
    const property = COLOR_PROPERTIES[element]
    // An element without a property in the table gives no rule instead of an error.
    return property ? `${selector} { ${property}: ${value}; }` : ''
  }
  if (!isLightingEffectElement(element)) return ''
  const { top, bottom } = value
  return `${selector} { border-top-color: ${top}; border-left-color: ${top}; border-bottom-color: ${bottom};  border-right-color: ${bottom} }`
}

/**
 * Unlike colours, the class never contains the state: a path of "shop", "button" and a state gives
 * ".shop-button", and the modifier alone tells the states apart.
 */
export function generateCssForComponentCollection(
  path: readonly string[],
  declarations: Record<string, unknown>,
): string {
  const elementClass = path.slice(0, -1).join('-')
  const selector = selectorsInState(stateOf(path), [
    `.${elementClass}`,
    `.${elementClass}-${INTERACTIVE}`,
  ])
  // Values are written as they are, so a number gets no unit. Keys keep their order, which decides
  // between declarations of the same property.
  const lines = Object.keys(declarations).map((property) =>
    declarationsFor(property, String(declarations[property]))
      .map((declaration) => `${declaration};\n`)
      .join(''),
  )
  return `${selector} {${lines.join('')}}`
}

function declarationsFor(property: string, value: string): string[] {
  const name = property.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
  // Compares the camel-case name, not the converted one. The added declarations follow their
  // property, so they override a borderWidth or textShadow given earlier in the record, and a
  // later one overrides them.
  switch (property) {
    case 'borderImageSource':
      // The address stands in url() without quotes, where a space or bracket would break it. "a
      // b(1).png" is written as "a%20b%281%29.png".
      return [
        `${name}: url(${escapeAddress(value)})`,
        'image-rendering: pixelated',
        'border-width: 0',
      ]
    case 'backgroundImage':
      return [`${name}: url(${escapeAddress(value)})`, 'image-rendering: pixelated']
    case 'color':
      return [`${name}: ${value}`, 'text-shadow: none']
    default:
      return [`${name}: ${value}`]
  }
}

/**
 * Addresses can come from resource packs. Percent signs rather than style-sheet escapes, because
 * they hold in any parser, however simple the view's own is.
 */
const escapeAddress = (address: string) =>
  address.replace(/[\s"'()[\]{}<>\\\u0000-\u001f\u007f-\u009f]/g, (character) =>
    encodeURIComponent(character).replace(
      /['()]/,
      (mark) => `%${mark.charCodeAt(0).toString(16).toUpperCase()}`,
    ),
  )
