/*
 * Shares the editor's settings through a facet that, unlike the other facets of the editor, is
 * declared with default data. The selectors each read one plain field from it.
 */
import { sharedFacet, sharedSelector } from '@pallix/vessa'

/** The game decides what the methods for stored values take. */
export interface EditorSettingsFacet {
  fontZoom: number
  theme: EditorTheme
  isEditorMode: boolean
  selectedTool: string
  selectedOperator: EditorOperatorType
  getKey(...parameters: unknown[]): string
  setKey(...parameters: unknown[]): void
  setKeys(...parameters: unknown[]): void
  hasKey(...parameters: unknown[]): boolean
}

export enum EditorTheme {
  Dark = 0,
  Light = 1,
  Redstone = 2,
  HighContrast = 3,
}

/**
 * The operators run from 0 without gaps, which makes Count, one past Stroke, their number. A new
 * operator would take 6 and move Count to 7.
 */
export enum EditorOperatorType {
  None = 0,
  Create = 1,
  Move = 2,
  Resize = 3,
  Rotate = 4,
  Stroke = 5,
  /** How many there are, not an operator. */
  Count = 6,
}

/**
 * Builds a new object on each call; the facet below takes one, made when the module loads.
 */
export const editorSettingFacetDefaultData = (): EditorSettingsFacet => ({
  fontZoom: 125,
  theme: EditorTheme.Dark,
  isEditorMode: false,
  selectedTool: '',
  selectedOperator: EditorOperatorType.Create,
  getKey: () => '',
  // These defaults store nothing: what is set is dropped, and `hasKey` answers false for every
  // key.
  setKey: () => {},
  setKeys: () => {},
  hasKey: () => false,
})

export const EDITOR_SETTINGS_FACET = 'vanilla.editorSettings'
export const editorSettingsFacet = sharedFacet<EditorSettingsFacet>(
  EDITOR_SETTINGS_FACET,
  editorSettingFacetDefaultData(),
)

export const editorIsEditorMode = sharedSelector(
  ({ isEditorMode }) => isEditorMode,
  [editorSettingsFacet],
)
export const editorSelectedToolSelector = sharedSelector(
  ({ selectedTool }) => selectedTool,
  [editorSettingsFacet],
)
export const editorFontZoomSelector = sharedSelector(
  ({ fontZoom }) => fontZoom,
  [editorSettingsFacet],
)
