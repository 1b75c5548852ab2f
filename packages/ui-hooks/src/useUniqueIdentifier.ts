import { useState } from 'react'

let nextIdentifier = 0

/** A text that no other component of the page has. */
export function useUniqueIdentifier(): string {
  const [identifier] = useState(() => `unique-identifier${nextIdentifier++}`)
  return identifier
}
