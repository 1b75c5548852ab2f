import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { WorldEditorFacet, WorldOperationsFacet } from '@vanilla/engine'

/** The game does not always give a reason. Where it does, 0 is one too. */
const hasFailed = (state: FacetTaskState, error?: number | null) =>
  state === FacetTaskState.FAILED || state === FacetTaskState.CANCELLED || error != null

export const hasLoadFailed = (editor: WorldEditorFacet) =>
  hasFailed(editor.loadWorldTaskState, editor.loadWorldError)

export const hasSaveFailed = (editor: WorldEditorFacet) =>
  hasFailed(editor.saveLocalWorldTaskState, editor.saveLocalWorldError)

/** Here 0 can also say that all went well, and the state decides. */
export const hasDuplicationFailed = (operations: WorldOperationsFacet) =>
  hasFailed(operations.duplicateWorldTaskState, operations.duplicateWorldError || null)

export const hasConversionFailed = (operations: WorldOperationsFacet) =>
  hasFailed(operations.makeWorldInfiniteState)

export const hasClearingFailed = (operations: WorldOperationsFacet) =>
  hasFailed(operations.clearPlayerDataTaskState)
