/** Records of the game arrive here; the receiver knows their shape by the event's name. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- a handler's arguments differ by event name
export type BridgeHandler = (...args: any[]) => void

/** The object that the game puts on `window` before the page's script runs. */
export interface EngineBridge {
  on(event: string, handler: BridgeHandler): void
  off(event: string, handler: BridgeHandler): void
  /** Also reaches the page's own handlers; the game may answer before the call returns. */
  trigger(event: string, ...args: unknown[]): unknown
  /** Only old game builds have it: today's translate through their locale facet. */
  translate?(key: string): string
}

/** How a handler answers the game: the game reads `value` after the handlers ran. */
export interface OutParameter<T = unknown> {
  value?: T
}

declare global {
  interface Window {
    engine: EngineBridge
  }
}

/**
 * The bridge itself, for what the functions below don't cover. The cast is for tests of plain
 * functions, which run without a page: there, nothing calls it.
 */
export const engine = (typeof window === 'undefined' ? undefined : window.engine) as EngineBridge

/** Returns the unsubscribe function. Data that outlives the call must be copied in the callback. */
export function onEvent<Args extends unknown[]>(
  event: string,
  callback: (...args: Args) => void,
): () => void {
  engine.on(event, callback)
  return () => engine.off(event, callback)
}

/** Answers an event of the game with what `getValue` returns, also when that is nothing. */
export function onReturnValueEvent<Args extends unknown[], T>(
  event: string,
  getValue: (...args: Args) => T,
): () => void {
  return onEvent(event, (out: OutParameter<T>, ...args: Args) => {
    out.value = getValue(...args)
  })
}

export function trigger(event: string, ...args: unknown[]): unknown {
  return engine.trigger(event, ...args)
}
