import type { StyleDeclarations } from '@pallix/semantic-tokens'
import {
  isResourcePackOverridesColorValue,
  isResourcePackOverridesTextureValue,
  type ResourcePackOverridesColorValue,
} from '@vanilla/engine-gameplay'
import type { TokenMeta } from './overridableProperties'
import { addToTextureCache } from './textureCache'

/** Insets of the nine slices: left, top, right, bottom, or one for all four. */
export type SliceSize = readonly [left: number, top: number, right: number, bottom: number] | number
/** Factors for the slices above and below, and for those at the sides. */
export type UvScale = readonly [vertical: number, horizontal: number]

export interface TextureOptions {
  /** Takes texture paths for complete addresses. */
  disablePackProtocol?: boolean
}

/**
 * The style that a value of a pack gives to a property. Values are whatever a pack's author wrote,
 * and end up in a style sheet, so nothing but numbers gets past here, and paths, which the style
 * sheet escapes.
 */
export function resourcePackOverridesValueToSemanticComponentValue(
  property: TokenMeta['property'],
  value: unknown,
  options?: TextureOptions,
): StyleDeclarations {
  if (property === 'borderImageSource') return textureDeclarations(value, options)
  if (!isResourcePackOverridesColorValue(value) || !isNumbers(value, 3)) return {}
  return property === 'filter'
    ? { filter: resourcePackOverridesBorderColorToColorMatrix(value) }
    : { color: resourcePackOverridesColorToRGB(value) }
}

function textureDeclarations(value: unknown, options?: TextureOptions): StyleDeclarations {
  if (!isResourcePackOverridesTextureValue(value)) return {}
  const { path, sliceSize, uvScale } = value
  if (typeof path !== 'string' || !path || !isSliceSize(sliceSize)) return {}
  return {
    borderImageSource: getResourcePackOverridesTextureUrl(path, options),
    borderImageSlice: nineSliceToBorderImageSlice(sliceSize, isUvScale(uvScale) ? uvScale : [1, 1]),
    borderImageWidth: nineSliceBorderImageWidth(sliceSize),
  }
}

const isNumbers = (value: unknown, length: number) =>
  Array.isArray(value) && value.length === length && value.every(Number.isFinite)

// JSON knows numbers without end: "1e999".
const isSliceSize = (value: unknown): value is SliceSize =>
  Number.isFinite(value) || isNumbers(value, 4)

const isUvScale = (value: unknown): value is UvScale => isNumbers(value, 2)

export function getResourcePackOverridesTextureUrl(
  path: string,
  { disablePackProtocol = false }: TextureOptions = {},
): string {
  if (disablePackProtocol) return path
  const address = `pack://${path}.png?filtering=point`
  addToTextureCache(address)
  return address
}

/** A border image counts its sides from the top, clockwise. */
const clockwise = (size: SliceSize) => {
  const [left, top, right, bottom] = typeof size === 'number' ? [size, size, size, size] : size
  return [top, right, bottom, left] as const
}

export function nineSliceToBorderImageSlice(size: SliceSize, [vertical, horizontal]: UvScale) {
  const [top, right, bottom, left] = clockwise(size)
  // "fill" keeps the middle of the texture as the face.
  return `${top * vertical} ${right * horizontal} ${bottom * vertical} ${left * horizontal} fill`
}

/** Five pixels of a texture are a rem on the page, as in all pictures. */
export const nineSliceBorderImageWidth = (size: SliceSize) =>
  (typeof size === 'number' ? [size] : clockwise(size)).map((side) => `${side / 5}rem`).join(' ')

/** Multiplies each channel of the border's picture. */
export const resourcePackOverridesBorderColorToColorMatrix = ([
  red,
  green,
  blue,
]: ResourcePackOverridesColorValue) =>
  `coh-color-matrix(${[
    [red, 0, 0, 0, 0],
    [0, green, 0, 0, 0],
    [0, 0, blue, 0, 0],
    [0, 0, 0, 1, 0],
  ]
    .map((row) => row.join(', '))
    .join(', ')})`

export const resourcePackOverridesColorToRGB = (color: ResourcePackOverridesColorValue) =>
  `rgb(${color.map((part) => part * 255).join(',')})`
