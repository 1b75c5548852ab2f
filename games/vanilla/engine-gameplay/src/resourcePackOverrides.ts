import { sharedFacet } from '@pallix/vessa'

/** How the active resource packs restyle controls. */
export interface ResourcePackOverridesFacet {
  /** 0 or absent until the game is ready. A change in place counts only with a new stamp. */
  lastUpdated?: number | null
  definitions?: ArrayLike<ResourcePackOverridesDefinition> | null
}

export interface ResourcePackOverridesDefinition {
  /** The control, such as "common_buttons.light_text_button". */
  identifier: string
  /** Its state; empty or absent means "default". */
  control?: string | null
  propertyData?: ArrayLike<ResourcePackOverridesPropertyData> | null
  textureData?: ArrayLike<ResourcePackOverridesTextureData> | null
}

export interface ResourcePackOverridesPropertyData {
  /** A variable of the control, such as "$text_color". */
  name: string
  /** JSON text of a colour or a texture. */
  value?: string | null
}

/** A texture whose parts come one by one, each but the path as JSON text. */
export interface ResourcePackOverridesTextureData {
  /** A variable of the control, such as "texture". */
  identifier: string
  /** Inside the packs, without a file extension. */
  path?: string | null
  sliceSize?: string | null
  uvSize?: string | null
  uvScale?: string | null
}

export const RESOURCE_PACK_OVERRIDES_SHARED_FACET = 'vanilla.resourcePackOverrides'
export const resourcePackOverridesSharedFacet = sharedFacet<ResourcePackOverridesFacet>(
  RESOURCE_PACK_OVERRIDES_SHARED_FACET,
)

/** Red, green and blue, each from 0 to 1. */
export type ResourcePackOverridesColorValue = readonly [red: number, green: number, blue: number]

/** What the parts hold is up to the pack: check them before use. */
export interface ResourcePackOverridesTextureValue {
  path: unknown
  /** The insets of the nine slices in texture pixels: left, top, right, bottom. */
  sliceSize: unknown
  uvSize: unknown
  /** Factors for the top and bottom insets, and for the left and right ones. */
  uvScale?: unknown
}

export const isResourcePackOverridesColorValue = (
  value: unknown,
): value is ResourcePackOverridesColorValue =>
  Array.isArray(value) && value.length === 3 && value.every((part) => typeof part === 'number')

export const isResourcePackOverridesTextureValue = (
  value: unknown,
): value is ResourcePackOverridesTextureValue =>
  typeof value === 'object' &&
  value !== null &&
  'path' in value &&
  'sliceSize' in value &&
  'uvSize' in value
