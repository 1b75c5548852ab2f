import { createContext, useContext } from 'react'
import { createFacetContext } from '@pallix/vessa'
import { FocusOrigin, ROOT_NODE_ID, type FocusIdentity } from '@pallix/navigation-focus-tree'

/** The ids from the root down to the enclosing container, the parent of what is put below it. */
export const PathContext = createContext<readonly number[]>([])

export function useParentId(): number | undefined {
  const path = useContext(PathContext)
  return path[path.length - 1]
}

/**
 * Moves focus to a node, unless it is missing, disabled or hidden, and returns a function that
 * moves it back.
 */
export type SetFocusedId = (
  aliasOrId: FocusIdentity,
  /** True: only when nothing that can hold focus has it. */
  isDefault?: boolean,
  /** `ImperativeSetFocus` when not given. */
  origin?: FocusOrigin,
) => () => void

export const setFocusedIdContext = createContext<SetFocusedId>(() => () => {})
export const useSetFocusedId = () => useContext(setFocusedIdContext)

export const lastFocusOriginContext = createFacetContext<FocusOrigin>(FocusOrigin.Initial)
export const useLastFocusOrigin = () => useContext(lastFocusOriginContext)

export const focusedIdContext = createFacetContext<FocusIdentity>(ROOT_NODE_ID)
export const FocusedIdProvider = focusedIdContext.Provider
