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

/**
 * Values that the game hands to a page are live: reading a field reads the game, assigning one
 * writes it, and after a write or a method call the game sends the facet again.
 *
 * `state` is a plain object with fields, getters and methods. It is read through a proxy, as is
 * every record in it and in its lists. A record that several facets show is one record: all of them
 * tell of a write to it. Lists are frozen, and new after each change, so that code which edits or
 * keeps one fails here as it would in the game.
 */
export function live<T extends object>(state: T, changed: Tell, quietMethods = false): T {
  const records = new WeakMap<object, object>()
  let lists = new WeakMap<object, readonly unknown[]>()
  const tell = () => {
    lists = new WeakMap()
    changed()
  }

  const show = (value: unknown): unknown => {
    if (typeof value !== 'object' || value === null) return value
    if (Array.isArray(value)) return lists.get(value) ?? showList(value)
    const record = plainOf(value)
    return records.get(record) ?? showRecord(record)
  }

  function showList(list: unknown[]) {
    const shown = Object.freeze(list.map(show))
    lists.set(list, shown)
    return shown
  }

  function showRecord(record: object) {
    const methods = new Map<unknown, Method>()

    const proxy: object = new Proxy(record, {
      get(_, key) {
        if (computing) addReader(record, computing)
        const value = compute(() => Reflect.get(record, key, proxy) as unknown)
        if (typeof value !== 'function') return show(value)
        if (!methods.has(value)) methods.set(value, guarded(String(key), value as Method))
        return methods.get(value)
      },
      set(_, key, value) {
        const isWritten = Reflect.set(record, key, value)
        readers.get(record)?.forEach((tell) => tell())
        return isWritten
      },
    })

    function guarded(name: string, method: Method) {
      return function (this: unknown, ...parameters: unknown[]) {
        if (this !== proxy) throw new TypeError(`${name} was called without its object`)
        const result = method.apply(proxy, parameters)
        if (!quietMethods) tell()
        return show(result)
      }
    }

    addReader(record, tell)
    plainRecords.set(proxy, record)
    records.set(record, proxy)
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

  return show(state) as T
}
