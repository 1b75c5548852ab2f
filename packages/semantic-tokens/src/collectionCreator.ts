import { hasVariant, isForegroundElement, isInteractiveCollection } from './predicates'
import { recordOf } from './recordOf'
import type {
  CollectionColors,
  FilledCollection,
  ForegroundColors,
  RoleColors,
  SemanticCollection,
  StateSet,
} from './types'
import { DEFAULT_FOREGROUND_VARIANT, DEFAULT_ROLE, ELEMENTS, ROLES, VARIANTS } from './vocabulary'

/**
 * Closes the gaps of a collection: what a role leaves out comes from its own regular variant, then
 * from the neutral role. A role without any colours stays out, and so takes those of the collection
 * around this one.
 */
export function collectionCreator(source: SemanticCollection): FilledCollection {
  const color: CollectionColors = {}
  for (const role of ROLES) {
    const colors = source.color[role]
    if (colors) color[role] = fillRole(colors, source.color[DEFAULT_ROLE])
  }
  return {
    id: source.id,
    color,
    component: source.component,
    // The whole record or nothing: a role with sounds of its own is silent where it names none.
    sound: recordOf(ROLES, (role) => source.sound?.[role] ?? source.sound?.[DEFAULT_ROLE] ?? {}),
  }
}

function fillRole(own: RoleColors, neutral: RoleColors | undefined): RoleColors {
  const filled: Record<string, unknown> = {}
  for (const element of ELEMENTS) {
    const colors = isForegroundElement(element)
      ? fillForeground(own[element], neutral?.[element])
      : fillStates<unknown>(own[element], neutral?.[element])
    if (colors) filled[element] = colors
  }
  // Each element was filled from a set of its own kind, which the loop's type can't follow.
  return filled as RoleColors
}

function fillForeground(own?: ForegroundColors, neutral?: ForegroundColors) {
  const filled: ForegroundColors = {}
  for (const variant of VARIANTS) {
    if (own ? !hasVariant(own, variant) : variant !== DEFAULT_FOREGROUND_VARIANT) continue

    const candidates = [own?.[variant], own?.regular, neutral?.[variant] ?? neutral?.regular]
    const states = candidates.find(Boolean)
    const disabled = candidates.find((candidate) => candidate?.disabled)?.disabled
    // The variant is kept even without any colour, so that the role still owns the element.
    filled[variant] = disabled === undefined ? states : { ...states, disabled }
  }
  return Object.keys(filled).length > 0 ? filled : undefined
}

function fillStates<Value>(own?: StateSet<Value>, neutral?: StateSet<Value>) {
  const states = own ?? neutral
  // An empty set is the way to say "no colour here, not even the neutral one".
  if (!isInteractiveCollection(states)) return undefined
  const disabled = states.disabled ?? neutral?.disabled
  return disabled === undefined ? states : { ...states, disabled }
}
