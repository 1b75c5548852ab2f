import { slice } from '@pallix/gameface-hacks'
import { sharedFacet, sharedSelector } from '@pallix/vessa'
import { KeyboardKey, type MouseActionType } from '@vanilla/editor-events'

export interface EditorInputFacet {
  /** By input context, then by the id of the binding. */
  keyBindings: Record<string, Record<string, EditorKeyBinding> | null>
  mouseBindings: ArrayLike<EditorMouseBinding>
}

export interface EditorKeyBinding {
  key: KeyboardKey
  /** Bits of `InputModifier`. */
  modifier: number
  inputType: unknown
  /** What the binding runs, when that is not named like the binding itself. */
  actionId?: string | null
}

export interface EditorMouseBinding {
  contextId: string
  actionType: MouseActionType
  eventId: string
}

export interface EditorKeyBindingEntry {
  event: string
  modifier: number
  inputType: unknown
}

export const EDITOR_INPUT_FACET = 'vanilla.editorInput'
export const editorInputFacet = sharedFacet<EditorInputFacet>(EDITOR_INPUT_FACET)

export const editorKeyBindingDataSelector = sharedSelector(
  ({ keyBindings }) => keyBindings,
  [editorInputFacet],
)

/** By input context, then by key code. */
export type KeyBindingLookup = Record<string, Record<number, EditorKeyBindingEntry[]>>

export const editorKeyBindingsSelector = sharedSelector(
  ({ keyBindings }) => {
    const lookup: KeyBindingLookup = {}
    for (const [contextId, bindings] of Object.entries(keyBindings)) {
      if (!bindings) continue
      const byKey = (lookup[contextId] = {} as KeyBindingLookup[string])
      for (const [id, { key, actionId, modifier, inputType }] of Object.entries(bindings)) {
        if (key === KeyboardKey.UNDEFINED) continue
        const entries = (byKey[key] ??= [])
        entries.push({ event: actionId ?? id, modifier, inputType })
      }
    }
    return lookup
  },
  [editorInputFacet],
)

/** The ids of the events, by input context, then by mouse action. */
export type MouseBindingLookup = Record<string, Record<number, string[]>>

export const editorMouseBindingsSelector = sharedSelector(
  ({ mouseBindings }) => {
    const lookup: MouseBindingLookup = {}
    for (const { contextId, actionType, eventId } of slice(mouseBindings)) {
      const byAction = (lookup[contextId] ??= {})
      const events = (byAction[actionType] ??= [])
      events.push(eventId)
    }
    return lookup
  },
  [editorInputFacet],
)
