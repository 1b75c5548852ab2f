import { useState } from 'react'
import { ROOT_NODE_ID } from '@pallix/navigation-focus-tree'

let lastId = ROOT_NODE_ID

/** The next node id of the page; none is given twice. */
export function __generateId(): number {
  lastId += 1
  return lastId
}

/** One node id for the life of the component. */
export function useNodeId(): number {
  const [id] = useState(__generateId)
  return id
}
