/*
 * Expands a compact table of state names into a collection painted red, and adds textures for two
 * components and a few sounds. The table goes through paintRed into createBaseExample, whose
 * result is exported as it is and once more after collectionCreator has filled its gaps. Both are
 * built once, when the module is loaded, and whoever imports them shares the same objects.
 */
import { collectionCreator } from '../collectionCreator'
import { isLightingEffectElement } from '../predicates'
import type { CollectionColors, SemanticCollection, StateSet, StyleDeclarations } from '../types'
import { DEFAULT_MODIFIER, HIGHLIGHT_ELEMENT } from '../vocabulary'
import type { ColorElement, Role, Variant } from '../vocabulary'

/** The states of an element that have a colour, by variant where it has variants. */
type ColoredStates = {
  /**
   * The compiler checks the names of roles, elements and variants, but not the words inside the
   * strings, nor whether an element takes variants: a plain string is accepted for any element.
   */
  [RoleName in Role]?: { [Name in ColorElement]?: string | { [Shade in Variant]?: string } }
}

/**
 * States are separated by exactly one space, because paintRed splits on it; a double space would
 * add a state with an empty name. Light effects are listed like plain colours and get their two
 * sides later.
 */
const COLORED_STATES: ColoredStates = {
  neutral: {
    background: 'default hovered pressed disabled',
    text: { dimmer: 'default disabled', dimmest: 'default', regular: 'default disabled' },
    shadow: 'default disabled',
    dropShadow: 'default',
    icon: { regular: 'default disabled', dimmer: 'default', dimmest: 'default' },
    border: { regular: 'default disabled' },
    caret: { regular: 'default' },
    specular: 'default',
    bevel: 'default',
    outline: 'default',
    highlight: 'default hovered',
    overlay: 'default',
  },
  neutral20: {
    background: 'default hovered pressed',
    shadow: 'default',
    text: { regular: 'default' },
    icon: { regular: 'default' },
    outline: 'default',
    specular: 'default',
  },
  neutral50: {
    background: 'default hovered pressed',
    border: { regular: 'default disabled' },
    overlay: 'default',
  },
  neutral60: {
    background: 'default hovered pressed',
    border: { dimmest: 'default' },
    text: { regular: 'default' },
  },
  neutral80: {
    background: 'default hovered pressed selected',
    shadow: 'default',
    text: { regular: 'default', dimmer: 'default', dimmest: 'default' },
    caret: { regular: 'default' },
    bevel: 'default hovered pressed selected',
  },
  neutral100: {
    background: 'default',
    text: { regular: 'default', dimmer: 'default', dimmest: 'default' },
  },
  primary: {
    background: 'default hovered pressed',
    shadow: 'default',
    text: { regular: 'default' },
    icon: { regular: 'default disabled' },
    border: { regular: 'default' },
    specular: 'default',
  },
  primaryTint: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  secondary: {
    background: 'default hovered pressed',
    text: { regular: 'default' },
    icon: { regular: 'default' },
    shadow: 'default',
    border: { regular: 'default' },
    specular: 'default',
  },
  success: {
    background: 'default',
    text: { regular: 'default' },
  },
  successTint: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  informative: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  informativeTint: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  destructive: {
    background: 'default hovered pressed',
    text: { regular: 'default' },
    icon: { regular: 'default' },
    shadow: 'default',
    specular: 'default',
  },
  destructiveTint: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  notice: {
    background: 'default',
  },
  noticeTint: {
    background: 'default',
    text: { regular: 'default' },
    border: { regular: 'default' },
  },
  paper: {
    background: 'default',
    text: { regular: 'default disabled' },
    icon: { regular: 'default disabled' },
    border: { regular: 'default disabled' },
    caret: { regular: 'default' },
    specular: 'default',
    bevel: 'default',
    outline: 'default',
    highlight: 'default hovered',
  },
}

/**
 * Walks role, element, variant and state, and creates entries only for what the table names. Gaps
 * stay open here and are left to collectionCreator.
 */
function paintRed(shape: ColoredStates): CollectionColors {
  // Calls itself once for each variant until it meets a string. The element name is passed down
  // unchanged, because the innermost step still needs it to choose the form and the colour.
  const paint = (element: string, states: string | Record<string, string>): unknown => {
    const colors: Record<string, unknown> = {}
    if (typeof states !== 'string') {
      for (const variant of Object.keys(states)) colors[variant] = paint(element, states[variant])
      return colors
    }
    // For example, 'default disabled' becomes { default: 'red', disabled: 'red' }.
    for (const state of states.split(' ')) {
      // A highlight is transparent at rest and red only in its other states, so that it does not
      // cover the element all the time.
      const isClear = element === HIGHLIGHT_ELEMENT && state === DEFAULT_MODIFIER
      const color = isClear ? 'transparent' : 'red'
      // Light effects need a record with both sides, so the 'default' of specular becomes {
      // default: { top: 'red', bottom: 'red' } }. With equal sides, the reversed form looks the
      // same as the plain one.
      colors[state] = isLightingEffectElement(element) ? { top: color, bottom: color } : color
    }
    return colors
  }
  // Loosely typed while it is being built, hence the cast at the end. Each role needs its empty
  // record before its elements can be written into it.
  const painted: Record<string, Record<string, unknown>> = {}
  for (const [role, elements] of Object.entries(shape)) {
    painted[role] = {}
    for (const [element, states] of Object.entries(elements))
      painted[role][element] = paint(element, states)
  }
  // The table above names roles, elements and variants only where the type has them.
  return painted as CollectionColors
}

/**
 * All three arguments are strings, so the compiler does not notice when two of them change places.
 */
const texture = (slice: string, width: string, source: string): StyleDeclarations => ({
  borderImageSlice: slice,
  borderImageWidth: width,
  borderImageSource: source,
})

/**
 * Slice and width are the same for each pressable state, so only the picture changes. The word
 * fill keeps the middle of the picture drawn, not just its edges.
 */
const pressableTexture = (source: string) => texture('62 62 62 62 fill', '15', source)

/**
 * Being a function lets the whole construction be marked as pure, so that a bundler can drop it
 * when nobody imports the result. Primary names a press sound only, and since a role's sound
 * record is taken whole, it does not gain the neutral click or toggle.
 */
const createBaseExample = (): SemanticCollection => ({
  id: 'example',
  color: paintRed(COLORED_STATES),
  component: {
    panel: {
      neutral: {
        main: {
          default: texture('27 27 27 26 fill', '4rem', 'panel'),
          hovered: texture('27 27 27 26 fill', '4rem', 'panel'),
        },
      },
    },
    pressable: {
      primary: {
        main: {
          default: pressableTexture('pressablePrimaryDefault'),
          hovered: pressableTexture('pressablePrimaryHovered'),
          pressed: pressableTexture('pressablePrimaryPressed'),
          disabled: pressableTexture('pressablePrimaryDisabled'),
          focused: pressableTexture('pressablePrimaryFocused'),
        } satisfies StateSet<StyleDeclarations>,
      },
    },
  },
  sound: {
    neutral: {
      reject: 'note.bass',
      press: 'random.click',
      contract: 'random.click',
      expand: 'random.click',
      toggle: 'random.click',
      lift: 'random.click',
      click: 'random.click',
    },
    primary: { press: 'tokens.vanilla.release' },
  },
})

/** Sets some colours, all red, and two textures: what is not red on a screen has no token. */
export const baseExampleCollection = /* @__PURE__ */ createBaseExample()
/**
 * The form that token generation takes. Primary, for instance, lists no disabled background above
 * and has the neutral one here.
 */
export const exampleCollection = /* @__PURE__ */ collectionCreator(baseExampleCollection)
