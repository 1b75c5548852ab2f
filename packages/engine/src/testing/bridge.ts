import type { BridgeHandler, EngineBridge } from '../bridge'

/**
 * The smallest game that a test needs: it answers requests for the facets in `facets`, at once or,
 * with `late` set, that many milliseconds later. Import this module before anything that talks to
 * the bridge, because the bridge is taken once, when its module is evaluated.
 */
export class TestBridge implements EngineBridge {
  facets: Record<string, unknown> = {}
  late: number | undefined
  /** Every event the page has sent, with its arguments. */
  sent: [event: string, ...args: unknown[]][] = []
  private handlers = new Map<string, BridgeHandler[]>()

  on(event: string, handler: BridgeHandler) {
    this.handlers.set(event, [...(this.handlers.get(event) ?? []), handler])
  }

  off(event: string, handler: BridgeHandler) {
    const handlers = this.handlers.get(event) ?? []
    this.handlers.set(
      event,
      handlers.filter((other) => other !== handler),
    )
  }

  trigger(event: string, ...args: unknown[]) {
    this.sent.push([event, ...args])
    this.emit(event, ...args)
    if (event !== 'facet:request') return
    const [name, id] = args as [string, string]
    if (!(name in this.facets)) return
    const answer = () => this.emit(`facet:updated:${id}`, this.facets[name])
    if (this.late === undefined) answer()
    else setTimeout(answer, this.late)
  }

  /** The game's side: reaches the page's handlers and is not recorded. */
  emit(event: string, ...args: unknown[]) {
    for (const handler of this.handlers.get(event) ?? []) handler(...args)
  }

  /** Sends a facet's new value to whoever holds it. */
  update(name: string, value: unknown) {
    this.facets[name] = value
    this.emit(`facet:updated:${name}`, value)
  }

  sentNames() {
    return this.sent.map(([event]) => event)
  }

  reset() {
    this.facets = {}
    this.late = undefined
    this.sent = []
    this.handlers.clear()
  }
}

export const bridge = new TestBridge()
if (typeof window !== 'undefined') window.engine = bridge
