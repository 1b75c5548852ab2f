/*
 * Shares the editor's mode and its toast permission through one facet, with selectors that each
 * pick out or derive a single value.
 */
import { sharedFacet, sharedSelector } from '@pallix/vessa'

export interface EditorFacet {
  editorMode: EditorMode
  canShowModeShortcutToast: boolean
}

export enum EditorMode {
  Disabled = 0,
  Tool = 1,
  Crosshair = 2,
}

export const EDITOR_FACET = 'vanilla.editor'
export const editorFacet = sharedFacet<EditorFacet>(EDITOR_FACET)

export const currentEditorModeSelector = sharedSelector(
  ({ editorMode }) => editorMode,
  [editorFacet],
)
/**
 * True for Tool alone: Crosshair gives false, just as Disabled does.
 */
export const isEditorToolboxModeSelector = sharedSelector(
  ({ editorMode }) => editorMode === EditorMode.Tool,
  [editorFacet],
)
export const editorCanShowModeShortcutToastSelector = sharedSelector(
  ({ canShowModeShortcutToast }) => canShowModeShortcutToast,
  [editorFacet],
)
