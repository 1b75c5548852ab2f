/*
 * Answers questions about names, values and paths by looking them up in the vocabulary lists, and
 * translates between states and pseudo selectors. Most of the checks are type guards, so a caller
 * can index typed records with a string once it has passed. Nothing here keeps state or changes
 * its input.
 */
import type { ForegroundColors, LightingEffectType, StateSet } from './types'
import {
  COLLECTION_STYLE_ID_PREFIX,
  COMPONENT_NAMES,
  DEFAULT_FOREGROUND_VARIANT,
  FOREGROUND_ELEMENTS,
  LIGHTING_EFFECT_ELEMENTS,
  MODIFIER_TO_PSEUDO_SELECTOR,
  MODIFIERS,
  PSEUDO_SELECTOR_TO_MODIFIER,
  ROLES,
} from './vocabulary'
import type {
  ForegroundElement,
  LightingEffectElement,
  Modifier,
  PseudoSelector,
  Role,
  StatePseudoSelector,
  Variant,
} from './vocabulary'

/**
 * The list is widened because includes would otherwise accept only a Word, not an unknown value.
 */
const isOneOf = <Word extends string>(words: readonly Word[], value: unknown): value is Word =>
  (words as readonly unknown[]).includes(value)

/**
 * Null and arrays need their own checks, since typeof calls both of them objects.
 */
export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

/**
 * Inherited names such as toString do not count, but an own key that holds undefined does. A
 * missing record gives false, so optional records can be passed directly.
 */
export const hasOwnProperty = (record: object | null | undefined, key: PropertyKey): boolean =>
  record !== null && record !== undefined && Object.prototype.hasOwnProperty.call(record, key)

export const isForegroundElement = (element: unknown): element is ForegroundElement =>
  isOneOf(FOREGROUND_ELEMENTS, element)

export const isLightingEffectElement = (element: unknown): element is LightingEffectElement =>
  isOneOf(LIGHTING_EFFECT_ELEMENTS, element)

export const isRole = (value: unknown): value is Role => isOneOf(ROLES, value)

export const hasVariant = (
  colors: ForegroundColors | null | undefined,
  variant: Variant = DEFAULT_FOREGROUND_VARIANT,
): boolean => hasOwnProperty(colors, variant)

/** Whether a value is a state set: a record with at least one key, and states only. */
export function isInteractiveCollection(value: unknown): value is StateSet<unknown> {
  if (!isRecord(value)) return false
  const keys = Object.keys(value)
  // The length check matters because every is true for an empty list.
  return keys.length > 0 && keys.every((key) => isOneOf(MODIFIERS, key))
}

export const isComponentCollectionType = isRecord

/**
 * The five parts are id, component, role, part and state, as in x, panel, neutral, main, base.
 * Only the component name is looked up.
 */
export const isComponentStylePath = (path: readonly string[]): boolean =>
  path.length === 5 && isOneOf(COMPONENT_NAMES, path[1])

export const isColorPath = (path: readonly string[]): boolean => isRole(path[1])

/**
 * Looks for the two keys only, not at the colours they hold.
 */
export const isLightingEffectType = (value: unknown): value is LightingEffectType =>
  isRecord(value) && 'top' in value && 'bottom' in value

/** The id of the style element that holds a collection's rules. */
export const getCollectionStyleId = (collectionId: string) =>
  COLLECTION_STYLE_ID_PREFIX + collectionId

export const mapModifierToPseudoSelector = (modifier: Modifier): StatePseudoSelector =>
  MODIFIER_TO_PSEUDO_SELECTOR[modifier]

/**
 * Interactive stands for all states together, so it has no single state to return.
 */
export const mapPseudoSelectorToModifier = (selector: PseudoSelector): Modifier | undefined =>
  selector === 'interactive' ? undefined : PSEUDO_SELECTOR_TO_MODIFIER[selector]
