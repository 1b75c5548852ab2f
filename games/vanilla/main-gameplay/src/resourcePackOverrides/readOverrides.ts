import { slice } from '@pallix/gameface-hacks'
import {
  collectionCreator,
  hasOwnProperty,
  isRole,
  ROLES,
  type FilledCollection,
  type Role,
  type StateSet,
  type StyleDeclarations,
} from '@pallix/semantic-tokens'
import type {
  ResourcePackOverridesDefinition,
  ResourcePackOverridesTextureData,
  ResourcePackOverridesTextureValue,
} from '@vanilla/engine-gameplay'
import { isNotNil } from 'es-toolkit'
import {
  resourcePackOverridesValueToSemanticComponentValue,
  type TextureOptions,
} from './declarations'
import {
  resourcePackOverridesPropertyNameToTokenMeta,
  type TokenMeta,
} from './overridableProperties'

const RESOURCE_PACK_OVERRIDES_ID = 'resourcePackOverrides'

type StateStyles = StateSet<StyleDeclarations>

/** Component, role and element, in this order, down to the styles of its states. */
type ComponentCollection = Record<string, Record<string, Record<string, StateStyles>>>

/** Text that can't be read is reported and gives no value. */
export function parseJSON(text: string | null | undefined): unknown {
  try {
    // An absent text is no JSON either, and is reported alike.
    return JSON.parse(String(text))
  } catch (error) {
    console.error(error)
    return undefined
  }
}

export const parseTextureValue = ({
  path,
  sliceSize,
  uvSize,
  uvScale,
}: ResourcePackOverridesTextureData): ResourcePackOverridesTextureValue => ({
  path,
  sliceSize: parseJSON(sliceSize),
  uvSize: parseJSON(uvSize),
  uvScale: parseJSON(uvScale),
})

/** Names come from packs, and not every word that a record answers to is an entry of it. */
const entryOf = <Value>(record: Record<string, Value> | undefined, key: string) =>
  record && hasOwnProperty(record, key) ? record[key] : undefined

/** The tokens that a pack's overrides amount to; none when they restyle nothing. */
export function readOverrides(
  definitions: ArrayLike<ResourcePackOverridesDefinition> | null | undefined,
  options?: TextureOptions,
): FilledCollection | undefined {
  const component: ComponentCollection = {}
  for (const { identifier, control, propertyData, textureData } of slice(definitions)) {
    const properties = entryOf(
      entryOf(resourcePackOverridesPropertyNameToTokenMeta, identifier),
      control || 'default',
    )
    for (const { name, value } of slice(propertyData)) {
      const meta = entryOf(properties, name)
      if (!meta) continue
      const parsed = parseJSON(value)
      if (isNotNil(parsed)) setCollectionValue(component, meta, parsed, options)
    }
    for (const texture of slice(textureData)) {
      const meta = entryOf(properties, texture.identifier)
      if (meta && isNotNil(texture.path)) {
        setCollectionValue(component, meta, parseTextureValue(texture), options)
      }
    }
  }
  for (const elements of Object.values(component.pressable ?? {})) {
    if (elements.border) elements.border = toFrames(elements.border)
  }
  return Object.keys(component).length > 0 ? toCollection(component) : undefined
}

const hasTexture = (style: StyleDeclarations | undefined) => style?.borderImageSource !== undefined

/**
 * A pack's frame takes the place of the plain one, so a tint without a texture would leave none. And
 * the frame marks the focus: where a pack has the same for all states, it isn't on every button.
 */
function toFrames(border: StateStyles): StateStyles {
  if (hasTexture(border.default) && hasTexture(border.focused)) return border
  const frames: StateStyles = {}
  for (const state of ['selected', 'focused', 'hovered', 'pressed'] as const) {
    const style = { ...border.default, ...border[state] }
    if (hasTexture(style)) frames[state] = style
  }
  return frames
}

/** Writes a value for every role and state that the property stands for. */
export function setCollectionValue(
  collection: ComponentCollection,
  { property, component, element, role, modifier }: TokenMeta,
  value: unknown,
  options?: TextureOptions,
) {
  const style = resourcePackOverridesValueToSemanticComponentValue(property, value, options)
  // A state that a collection names is drawn its way alone: an empty style would be see-through.
  if (Object.keys(style).length === 0) return
  for (const name of toRoles(role)) {
    const roles = (collection[component] ??= {})
    const elements = (roles[name] ??= {})
    const states = (elements[element] ??= {})
    for (const state of typeof modifier === 'string' ? [modifier] : modifier) {
      states[state] = { ...states[state], ...style }
    }
  }
}

function toRoles(role: TokenMeta['role']): readonly Role[] {
  if (typeof role !== 'string') return role
  if (role === 'all') return ROLES
  return isRole(role) ? [role] : []
}

const collections = new Map<string, FilledCollection>()

/**
 * The page keeps the style rules of a collection id for its whole life. So each look has an id of
 * its own, and a look that comes back finds its rules where it left them.
 */
function toCollection(component: ComponentCollection): FilledCollection {
  const content = JSON.stringify(component)
  let collection = collections.get(content)
  if (!collection) {
    const number = collections.size
    const id = number === 0 ? RESOURCE_PACK_OVERRIDES_ID : `${RESOURCE_PACK_OVERRIDES_ID}${number}`
    collection = collectionCreator({ id, color: {}, component })
    collections.set(content, collection)
  }
  return collection
}
