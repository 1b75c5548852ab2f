import { onEvent } from '@pallix/engine'

/** Receives an event of the game whose payload is JSON text. Returns the unsubscribe function. */
export function onEditorEvent(eventId: string, callback: (payload: unknown) => void): () => void {
  return onEvent(eventId, (text: string) => {
    let payload: unknown
    try {
      payload = JSON.parse(text)
    } catch (error) {
      // Thrown from here it would end up in the game's own call.
      console.warn(`The editor event "${eventId}" does not hold JSON`, error)
      return
    }
    callback(payload)
  })
}
