/*
 * Wraps the game's scripting facet in a `DataStoreDispatcher`. Tag, event type and payload pass
 * through unchanged, while a description is copied into a record with a type tag first.
 */
import { sharedFacet, sharedSelector } from '@pallix/vessa'
import type { DataStoreDispatcher, DataStoreEventType } from '@vanilla/editor-events'

/** Hands events to the game's editor scripts. */
export interface EditorScriptingFacet {
  dispatchDataStoreEvent(
    dataTag: string,
    eventType: DataStoreEventType,
    payload: string,
    description?: object | null,
  ): void
}

export const EDITOR_SCRIPTING_FACET = 'vanilla.editorScripting'
export const editorScriptingFacet = sharedFacet<EditorScriptingFacet>(EDITOR_SCRIPTING_FACET)

/** The game knows the type of a record by its tag. */
export const createDataStorePayloadDescription = <T extends object>(description: T) => ({
  __Type: 'DataStorePayloadDescription' as const,
  ...description,
})

export const editorDataStoreDispatcher = sharedSelector(
  (scripting): DataStoreDispatcher => ({
    // Called as a method, so the facet stays its `this`. A null or undefined description is handed
    // on as it is, without a tagged record.
    dispatch: (dataTag, eventType, payload, description) =>
      scripting.dispatchDataStoreEvent(
        dataTag,
        eventType,
        payload,
        description && createDataStorePayloadDescription(description),
      ),
  }),
  [editorScriptingFacet],
)
