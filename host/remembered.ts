/**
 * For facets of what a player sets: a record whose fields survive a reload of the page, until the
 * browser's tab is closed.
 */
export function remembered<T extends object>(name: string, defaults: T): T {
  const stored = JSON.parse(sessionStorage.getItem(name) ?? '{}') as Partial<T>
  return new Proxy(
    { ...defaults, ...stored },
    {
      set(record, key, value) {
        const isWritten = Reflect.set(record, key, value)
        sessionStorage.setItem(name, JSON.stringify(record))
        return isWritten
      },
    },
  )
}
