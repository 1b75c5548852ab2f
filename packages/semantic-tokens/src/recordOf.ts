/** A record with an entry for each key, in the order of the keys. */
export function recordOf<Key extends string, Value>(
  keys: readonly Key[],
  valueOf: (key: Key) => Value,
): Record<Key, Value> {
  // Empty for a moment only: the loop gives every key its value.
  const record = {} as Record<Key, Value>
  for (const key of keys) record[key] = valueOf(key)
  return record
}

/** The same, but each value is made when it is first read. */
export function lazyRecordOf<Key extends string, Value>(
  keys: readonly Key[],
  valueOf: (key: Key) => Value,
): Record<Key, Value> {
  const record = {} as Record<Key, Value>
  for (const key of keys) {
    const get = () => {
      const value = valueOf(key)
      Object.defineProperty(record, key, { value, enumerable: true })
      return value
    }
    Object.defineProperty(record, key, { get, enumerable: true, configurable: true })
  }
  return record
}
