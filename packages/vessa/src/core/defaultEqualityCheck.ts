import { NO_VALUE } from './facet'

/**
 * Whether a value can be skipped because nothing can have changed. Objects and functions never can:
 * the game writes into its objects and sends the same ones again.
 */
export function isSameImmutable(previous: unknown, next: unknown): boolean {
  if (previous !== next) return false
  if (next === null) return true
  const kind = typeof next
  return kind === 'string' || kind === 'number' || kind === 'boolean' || kind === 'undefined'
}

/** The check in use when none is given. Cells know it by identity and apply its rule themselves. */
export const defaultEqualityCheck = () => {
  let previous: unknown = NO_VALUE
  return (next: unknown): boolean => {
    if (isSameImmutable(previous, next)) return true
    previous = next
    return false
  }
}
