/** The complete key of a text. `key` brings its own leading dot: nothing is put before it. */
export function generateLocKey(prefix: string, namespace: string, key: string): string {
  return `${prefix}${prefix === '' ? '' : '.'}${namespace}${key}`
}
