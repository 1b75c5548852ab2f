import {
  hasOwnProperty,
  isForegroundElement,
  isInteractiveCollection,
  isLightingEffectElement,
} from './predicates'
import { lazyRecordOf, recordOf } from './recordOf'
import type {
  ClassNameTokens,
  ColorTokens,
  ColorValues,
  ComponentTokens,
  FilledCollection,
  ModifierTokens,
  RoleColors,
  SemanticTokens,
  SoundTokens,
  StateSet,
  StyleDeclarations,
  VariantTokens,
} from './types'
import {
  BASE,
  COMPONENT_ELEMENTS_MAP,
  COMPONENT_NAMES,
  ELEMENTS,
  INTERACTIVE,
  INTERACTIVE_MODIFIERS,
  MODIFIERS,
  NONE_DEFAULT_VARIANTS,
  PSEUDO_SELECTOR_TO_MODIFIER,
  PSEUDO_SELECTORS,
  PSEUDO_SELECTORS_EXCLUDE_INTERACTIVE,
  ROLES,
  SOUND_EVENTS,
  VARIANTS,
} from './vocabulary'
import type { ColorElement, ComponentName, Role } from './vocabulary'

export const VARIANT_CLASS_NAMES: VariantTokens = /* @__PURE__ */ recordOf(
  NONE_DEFAULT_VARIANTS,
  (variant) => variant,
)
export const MODIFIER_CLASS_NAMES: ModifierTokens = /* @__PURE__ */ recordOf(
  INTERACTIVE_MODIFIERS,
  (modifier) => modifier,
)

/**
 * What components get to ask: the class names that match a collection's rules, its raw colours and
 * its sounds. Colours and sounds that it leaves out are those of `parent`; styles are its own alone.
 * A page uses a few roles of many, so classes and colours are made when somebody asks for a role's.
 */
export const generateTokens = (
  collection?: FilledCollection,
  parent?: SemanticTokens,
): SemanticTokens => ({
  sound: generateSoundTokens(collection, parent),
  ...generateColorTokens(collection, parent),
  component: generateComponentTokens(collection),
  variant: VARIANT_CLASS_NAMES,
  modifier: MODIFIER_CLASS_NAMES,
})

export function generateColorTokens(
  collection?: FilledCollection,
  parent?: SemanticTokens,
): Pick<SemanticTokens, 'color' | 'rawColor'> {
  const isOwn = (role: Role, element: ColorElement) => Boolean(collection?.color[role]?.[element])
  return {
    color: lazyRecordOf(ROLES, (role): ColorTokens =>
      recordOf(ELEMENTS, (element) => {
        if (parent && !isOwn(role, element)) return parent.color[role][element]
        const elementClass = isOwn(role, element) && `${collection?.id}-${role}-${element}`
        return recordOf(PSEUDO_SELECTORS, (selector) => {
          if (!elementClass) return undefined
          return selector === BASE ? elementClass : `${elementClass}-${selector}`
        })
      }),
    ),
    rawColor: lazyRecordOf(
      ROLES,
      (role) =>
        recordOf(ELEMENTS, (element) =>
          parent && !isOwn(role, element)
            ? parent.rawColor[role][element]
            : rawValues(collection?.color[role], element),
        ) as ColorValues, // each element has the shape of its kind, as `rawValues` gives it
    ),
  }
}

function rawValues(colors: RoleColors | undefined, element: ColorElement) {
  if (isForegroundElement(element)) {
    const variants = colors?.[element]
    return recordOf(VARIANTS, (variant) =>
      recordOf(MODIFIERS, (modifier) => variants?.[variant]?.[modifier]),
    )
  }
  if (isLightingEffectElement(element)) {
    const states = colors?.[element]
    return recordOf(MODIFIERS, (modifier) => ({
      top: states?.[modifier]?.top,
      bottom: states?.[modifier]?.bottom,
    }))
  }
  const states = colors?.[element]
  return recordOf(MODIFIERS, (modifier) => states?.[modifier])
}

export const generateComponentTokens = (
  collection?: FilledCollection,
): SemanticTokens['component'] =>
  recordOf(COMPONENT_NAMES, (name) =>
    lazyRecordOf(ROLES, (role) => componentTokens(name, role, collection)),
  ) as SemanticTokens['component'] // each name has the parts of its own component

function componentTokens(name: ComponentName, role: Role, collection?: FilledCollection) {
  const parts: Record<string, StateSet<StyleDeclarations>> | undefined =
    collection?.component?.[name]?.[role]
  return recordOf(COMPONENT_ELEMENTS_MAP[name], (part): ClassNameTokens => {
    const states = hasOwnProperty(parts, part) ? parts?.[part] : undefined
    const elementClass = `${collection?.id}-${name}-${role}-${part}`
    const tokens = recordOf(PSEUDO_SELECTORS_EXCLUDE_INTERACTIVE, (selector) => {
      if (!states?.[PSEUDO_SELECTOR_TO_MODIFIER[selector]]) return undefined
      return selector === BASE ? elementClass : `${elementClass}-${selector}`
    })
    return {
      [INTERACTIVE]: isInteractiveCollection(states) ? `${elementClass}-${INTERACTIVE}` : undefined,
      ...tokens,
    }
  }) as ComponentTokens<ComponentName>
}

export const generateSoundTokens = (
  collection?: FilledCollection,
  parent?: SemanticTokens,
): SemanticTokens['sound'] =>
  recordOf(ROLES, (role): SoundTokens =>
    recordOf(SOUND_EVENTS, (event) => collection?.sound[role][event] ?? parent?.sound[role][event]),
  )

/** The tokens outside every collection: no class, no colour, no sound. */
export const EMPTY_SEMANTIC_TOKENS = /* @__PURE__ */ generateTokens()

const tokensById = new Map<string, SemanticTokens>()

/** Tokens are made once per collection id, over the first parent, and kept for the page's life. */
export function getSemanticTokens(
  collection: FilledCollection | undefined,
  parent: SemanticTokens,
): SemanticTokens {
  if (!collection) return EMPTY_SEMANTIC_TOKENS
  const known = tokensById.get(collection.id)
  if (known) return known
  const tokens = generateTokens(collection, parent)
  tokensById.set(collection.id, tokens)
  return tokens
}
