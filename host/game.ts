import { live, type Own } from './live'

type Handler = (...parameters: never[]) => void

export interface LogEntry {
  kind: string
  [detail: string]: unknown
}

/**
 * The game's side of the bridge: it answers requests for facets, queries and command sets, sends
 * changed facets again, and passes events both ways.
 */
export class Game {
  /** What the page made the game do: sounds, spoken texts, telemetry, notices, opened links. */
  readonly log: LogEntry[] = []
  /** The names of everything the page has asked for, in that order. */
  readonly requests: string[] = []

  /** The names that it does not answer for, however long the page waits. */
  readonly unanswered = new Set<string>()

  private readonly handlers = new Map<string, Set<Handler>>()
  /** By the name of a facet, a query or a command set. */
  private readonly answers = new Map<string, (instance: string, parameters: object) => void>()
  /** The instances that the page holds. A facet's is called as the facet itself. */
  private readonly open = new Set<string>()
  /** What is still to be told of changed instances. */
  private readonly pending = new Map<string, () => void>()

  constructor(private readonly late = 0) {}

  /** The object that a page finds as `window.engine`. */
  readonly engine = {
    on: (event: string, handler: Handler) => {
      const handlers = this.handlers.get(event) ?? new Set()
      this.handlers.set(event, handlers.add(handler))
    },
    off: (event: string, handler: Handler) => {
      this.handlers.get(event)?.delete(handler)
    },
    trigger: (event: string, ...parameters: unknown[]) => {
      this.send(event, ...parameters)
      if (event === 'facet:request') this.answer(...(parameters as [string, string, object]))
      else if (event === 'facet:discard') this.open.delete(parameters[0] as string)
      else if (!event.startsWith('facet:')) this.record('event', { event, parameters })
    },
  }

  /** Whether the page listens to an event; what is sent before is lost. */
  isHeard(event: string) {
    return Boolean(this.handlers.get(event)?.size)
  }

  /** Calls the page's handlers of an event. */
  send(event: string, ...parameters: unknown[]) {
    for (const handler of this.handlers.get(event) ?? []) handler(...(parameters as never[]))
  }

  record(kind: string, details: object) {
    const entry = { kind, ...details }
    this.log.push(entry)
    // In a task of its own: printing is slow while somebody watches, and the page waits for the call.
    setTimeout(() => console.debug('[game]', entry))
  }

  /** Declares a facet. Writing to the returned object changes the game, and the page hears of it. */
  facet<T extends object>(name: string, state: Own<T>, { quietMethods = false } = {}): Own<T> {
    const tell = () => this.announce(name, () => handedOut)
    const { own, handedOut } = live<T>(state, tell, quietMethods)
    this.answers.set(name, (instance) => this.reply(instance, () => handedOut))
    return own
  }

  /** Declares a facet whose methods only act: the page hears of it again when a field is written. */
  service<T extends object>(name: string, state: Own<T>): Own<T> {
    return this.facet<T>(name, state, { quietMethods: true })
  }

  /** Declares a query; `read` is called again for each open instance after `changed`. */
  query<P extends object>(name: string, read: (parameters: P) => object | null) {
    const instances = new Map<string, P>()
    this.answers.set(name, (instance, parameters) => {
      instances.set(instance, parameters as P)
      this.reply(instance, () => read(parameters as P))
    })
    return {
      changed: () => {
        for (const [instance, parameters] of instances)
          this.announce(instance, () => read(parameters))
      },
    }
  }

  /** Declares a command set. It is answered inside the call, however late everything else is. */
  commands(name: string, methods: object) {
    const { handedOut } = live(methods, () => {})
    this.answers.set(name, (instance) => this.send(`facet:updated:${instance}`, handedOut))
  }

  private answer(name: string, instance: string, parameters: object) {
    this.requests.push(name)
    if (this.unanswered.has(name)) return
    const answer = this.answers.get(name)
    if (answer) answer(instance, parameters)
    else this.send(`facet:error:${instance}`, 'activate-facet-not-found')
  }

  private reply(instance: string, read: () => unknown) {
    this.open.add(instance)
    const tell = () => this.tell(instance, read)
    if (this.late > 0) setTimeout(tell, this.late)
    else tell()
  }

  /** Sends a value to the page, unless that has given the instance back meanwhile. */
  private tell(instance: string, read: () => unknown) {
    if (this.open.has(instance)) this.send(`facet:updated:${instance}`, read())
  }

  /** Never from inside the call that changed something, and once for all changes of one task. */
  private announce(instance: string, read: () => unknown) {
    if (this.pending.has(instance)) return
    this.pending.set(instance, () => {
      this.pending.delete(instance)
      this.tell(instance, read)
    })
    setTimeout(() => this.pending.get(instance)?.(), this.late)
  }

  /** Tells of a changed facet at once: for news that the page needs before what comes next. */
  announceNow(name: string) {
    this.pending.get(name)?.()
  }
}
