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
