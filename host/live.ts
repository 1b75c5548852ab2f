type Method = (...parameters: unknown[]) => unknown
type Tell = () => void

/** The plain record behind each live one. */
const plainRecords = new WeakMap<object, object>()
/** By plain record: tells every facet that shows something of it. */
const readers = new WeakMap<object, Set<Tell>>()
/** Tells the facet whose getter is running: what that reads is part of the facet. */
let computing: Tell | undefined

const plainOf = (record: object) => plainRecords.get(record) ?? record

const addReader = (record: object, tell: Tell) =>
  void readers.set(record, (readers.get(record) ?? new Set()).add(tell))

/** A record as the game's own code holds it: its lists are true ones. */
export type Own<T> = { [Key in keyof T]: OwnList<T[Key]> }

// Texts have numbers among their keys too.
type OwnList<V> = V extends string ? V : number extends keyof V ? readonly V[number][] : V

/** What one side sees of the records and lists. */
interface View {
  records: WeakMap<object, object>
  lists: WeakMap<object, object>
  toList(elements: readonly unknown[]): object
}
const createView = (toList: View['toList']): View => ({
  records: new WeakMap(),
  lists: new WeakMap(),
  toList,
})

/**
 * Values that the game hands to a page are live: reading a field reads the game, assigning one
 * writes it, and after a write or a method call the game sends the facet again.
 *
 * `state` is a plain object with fields, getters and methods. It is read through a proxy, as is
 * every record in it and in its lists. A record that several facets show is one record: all of them
 * tell of a write to it. Lists are frozen, and new after each change, so that code which edits or
 * keeps one fails here as it would in the game. A page's have their length and elements alone: on
 * some platforms there is nothing else.
 */
export function live<T extends object>(
  state: Own<T>,
  changed: Tell,
  quietMethods = false,
): { own: Own<T>; handedOut: T } {
  const own = createView((elements) => elements)
  const handedOut = createView((elements) => ({ ...elements, length: elements.length }))
  const tell = () => {
    own.lists = new WeakMap()
    handedOut.lists = new WeakMap()
    changed()
  }

  const show = (value: unknown, view: View): unknown => {
    if (typeof value !== 'object' || value === null) return value
    if (Array.isArray(value)) return view.lists.get(value) ?? showList(value, view)
    const record = plainOf(value)
    return view.records.get(record) ?? showRecord(record, view)
  }

  function showList(list: unknown[], view: View) {
    const shown = Object.freeze(view.toList(list.map((element) => show(element, view))))
    view.lists.set(list, shown)
    return shown
  }

  function showRecord(record: object, view: View) {
    const methods = new Map<unknown, Method>()

    const proxy: object = new Proxy(record, {
      get(_, key) {
        if (computing) addReader(record, computing)
        const value = compute(() => Reflect.get(record, key, self) as unknown)
        if (typeof value !== 'function') return show(value, view)
        if (!methods.has(value)) methods.set(value, guarded(String(key), value as Method))
        return methods.get(value)
      },
      set(_, key, value) {
        const isWritten = Reflect.set(record, key, value)
        readers.get(record)?.forEach((tell) => tell())
        return isWritten
      },
      // Whoever copies one has nothing.
      ...(view === handedOut && { ownKeys: () => [] }),
    })
    /** Getters and methods are the game's own code. */
    const self = view === own ? proxy : (show(record, own) as object)

    function guarded(name: string, method: Method) {
      return function (this: unknown, ...parameters: unknown[]) {
        if (this !== proxy) throw new TypeError(`${name} was called without its object`)
        const result = method.apply(self, parameters)
        if (!quietMethods) tell()
        return show(result, view)
      }
    }

    addReader(record, tell)
    plainRecords.set(proxy, record)
    view.records.set(record, proxy)
    return proxy
  }

  function compute<V>(read: () => V) {
    const outer = computing
    computing = tell
    try {
      return read()
    } finally {
      computing = outer
    }
  }

  return { own: show(state, own) as Own<T>, handedOut: show(state, handedOut) as T }
}
