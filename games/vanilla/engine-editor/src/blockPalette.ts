import { slice } from '@pallix/gameface-hacks'
import { sharedFacet, sharedSelector } from '@pallix/vessa'

export interface EditorBlockPaletteFacet {
  activePaletteIndex: number
  activePalette: unknown
  blockNameList: ArrayLike<string>
}

/** One record for both types, since the view binds only plain values. */
export interface EditorBlockPaletteItem {
  __Type: 'EditorBlockPaletteItem'
  type: BlockPaletteItemType
  /** Of a simple item. */
  blockName?: string | null
  /** Of a probability item. The game writes it with a small b. */
  weightedblockList?: ArrayLike<EditorWeightedBlock> | null
}

export interface EditorWeightedBlock {
  __Type: 'EditorWeightedBlock'
  blockName: string
  [field: string]: unknown
}

export enum BlockPaletteItemType {
  Simple = 0,
  /** Any one of several blocks. */
  Probability = 1,
}

export const EDITOR_BLOCK_PALETTE_FACET = 'vanilla.editorBlockPalette'
export const editorBlockPaletteFacet = sharedFacet<EditorBlockPaletteFacet>(
  EDITOR_BLOCK_PALETTE_FACET,
)

export const editorActiveBlockPaletteIndexSelector = sharedSelector(
  ({ activePaletteIndex }) => activePaletteIndex,
  [editorBlockPaletteFacet],
)
export const editorActiveBlockPaletteSelector = sharedSelector(
  ({ activePalette }) => activePalette,
  [editorBlockPaletteFacet],
)
export const editorBlockNameListSelector = sharedSelector(
  ({ blockNameList }) => blockNameList,
  [editorBlockPaletteFacet],
)

/** The game knows the type of a record by its tag. */
export const createWeightedBlock = <T extends object>(block: T) => ({
  __Type: 'EditorWeightedBlock' as const,
  ...block,
})
export const createBlockPaletteItem = <T extends object>(item: T) => ({
  __Type: 'EditorBlockPaletteItem' as const,
  ...item,
})

/** The block that stands for an item. */
export function getBlockPaletteItemBlockName(
  data: Pick<EditorBlockPaletteItem, 'type' | 'blockName' | 'weightedblockList'>,
): string | undefined {
  if (data.type === BlockPaletteItemType.Simple) return data.blockName ?? 'air'
  if (data.type !== BlockPaletteItemType.Probability) return 'air'
  const first = data.weightedblockList?.[0]
  return first ? first.blockName : 'air'
}

export function cloneBlockPaletteItem<T extends Partial<EditorBlockPaletteItem>>(item: T): T {
  const { weightedblockList } = item
  if (!weightedblockList) return { ...item }
  // The view's lists are objects, so a plain copy of one would not be a list.
  return { ...item, weightedblockList: slice(weightedblockList).map((block) => ({ ...block })) }
}
