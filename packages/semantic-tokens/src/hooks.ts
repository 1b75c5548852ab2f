import { useContext } from 'react'
import { useInheritedSemanticRole } from './SemanticRoleProvider'
import { SemanticTokensContext } from './SemanticTokensProvider'
import type {
  ColorTokens,
  ColorValues,
  ComponentTokens,
  ModifierTokens,
  SemanticTokens,
  SoundTokens,
  VariantTokens,
} from './types'
import type { ComponentName, InheritableRole, Role } from './vocabulary'

/** Every role's entry, and under "inherit" that of the role in scope. */
export type AllRoles<Entry> = Record<InheritableRole, Entry>

/** The tokens of the collection in scope. */
export function useSemanticTokens(): SemanticTokens {
  const { id, tokens } = useContext(SemanticTokensContext)
  if (id === undefined) console.error('Trying to use tokens context outside of provider.')
  return tokens
}

/** By the entries of a collection and the role in scope, which hundreds of controls share. */
const allRoles = new WeakMap<object, Map<Role, unknown>>()

function withInherited<Entry>(entries: Record<Role, Entry>, inherited: Role): AllRoles<Entry> {
  const known = allRoles.get(entries) ?? new Map<Role, unknown>()
  allRoles.set(entries, known)
  if (!known.has(inherited)) known.set(inherited, { ...entries, inherit: entries[inherited] })
  // Written above, from the same entries.
  return known.get(inherited) as AllRoles<Entry>
}

/** The same on every render: callers name what they get here as a dependency. */
function useRoleEntry<Entry>(
  entriesOf: (tokens: SemanticTokens) => Record<Role, Entry>,
  role: InheritableRole | undefined,
): Entry | AllRoles<Entry> {
  const entries = entriesOf(useSemanticTokens())
  const inherited = useInheritedSemanticRole()
  if (role === undefined) return withInherited(entries, inherited)
  return entries[role === 'inherit' ? inherited : role]
}

/** The colour classes of a role, by element and form; without a role, those of all roles. */
export function useSemanticColors(role: InheritableRole): ColorTokens
export function useSemanticColors(): AllRoles<ColorTokens>
export function useSemanticColors(role?: InheritableRole) {
  return useRoleEntry((tokens) => tokens.color, role)
}

/** The colours themselves, for what no class can colour. */
export function useSemanticColorValues(role: InheritableRole): ColorValues
export function useSemanticColorValues(): AllRoles<ColorValues>
export function useSemanticColorValues(role?: InheritableRole) {
  return useRoleEntry((tokens) => tokens.rawColor, role)
}

/** The names of a role's sounds, by event; an event without one is silent. */
export function useSemanticSounds(role: InheritableRole): SoundTokens
export function useSemanticSounds(): AllRoles<SoundTokens>
export function useSemanticSounds(role?: InheritableRole) {
  return useRoleEntry((tokens) => tokens.sound, role)
}

/**
 * The classes with which a collection styles a component as a whole, for instance with a texture.
 * Where there is one, it takes the place of the component's colour classes.
 */
export function useSemanticComponentTokens<Name extends ComponentName>(
  component: Name,
  role: InheritableRole,
): ComponentTokens<Name>
export function useSemanticComponentTokens<Name extends ComponentName>(
  component: Name,
): AllRoles<ComponentTokens<Name>>
export function useSemanticComponentTokens(component: ComponentName, role?: InheritableRole) {
  return useRoleEntry(
    // Which component it is doesn't matter here; the signatures above tell it to the caller.
    (tokens) => tokens.component[component] as Record<Role, ComponentTokens<ComponentName>>,
    role,
  )
}

/** The classes that pick another shade of a foreground colour, or turn a light effect round. */
export const useSemanticVariants = (): VariantTokens => useSemanticTokens().variant

/** The classes that an element bears while it is selected, focused, hovered, pressed or disabled. */
export const useSemanticModifiers = (): ModifierTokens => useSemanticTokens().modifier
