type Method = (...parameters: unknown[]) => unknown

/**
 * Values that the game hands to a page are live: reading a field reads the game, assigning one
 * writes it, and after a write or a method call the game sends the facet again.
 *
 * A live object is a proxy over plain state. Lists are frozen copies, so that code which keeps or
 * edits one fails here as it would in the game.
 */
export function live<T extends object>(state: T, changed: () => void, quietMethods = false): T {
  const children = new WeakMap<object, object>()
  const methods = new Map<PropertyKey, unknown>()

  const proxy: T = new Proxy(state, {
    get(target, key) {
      const value: unknown = Reflect.get(target, key, proxy)
      if (typeof value === 'function') {
        if (!methods.has(key)) methods.set(key, guarded(String(key), value as Method))
        return methods.get(key)
      }
      if (Array.isArray(value)) return Object.isFrozen(value) ? value : frozen(target, key, value)
      if (typeof value === 'object' && value !== null) {
        if (!children.has(value)) children.set(value, live(value, changed, quietMethods))
        return children.get(value)
      }
      return value
    },
    set(target, key, value) {
      methods.delete(key)
      Reflect.set(target, key, value)
      changed()
      return true
    },
  })

  function guarded(name: string, method: Method) {
    return function (this: unknown, ...parameters: unknown[]) {
      if (this !== proxy) throw new TypeError(`${name} was called without its object`)
      const result = method.apply(proxy, parameters)
      if (!quietMethods) changed()
      return result
    }
  }

  return proxy
}

function frozen(target: object, key: PropertyKey, list: unknown[]) {
  const copy = Object.freeze([...list])
  Reflect.set(target, key, copy)
  return copy
}
