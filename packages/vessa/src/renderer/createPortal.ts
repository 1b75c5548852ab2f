import type { ReactNode, ReactPortal } from 'react'
import { targetContainer } from './container'

const PORTAL = Symbol.for('react.portal')

/**
 * Draws `children` under another element of the view. Each call makes a new target, and React
 * draws a portal with a new target afresh: keep the returned portal (`useMemo`) in a component
 * that renders again while the portal's content must stay.
 */
export function createPortal(
  children: ReactNode,
  container: HTMLElement,
  key?: string | null,
): ReactPortal {
  const portal = {
    $$typeof: PORTAL,
    // React tells "no key" by null; several portals with an absent key would be taken for one.
    key: key ?? null,
    children,
    containerInfo: targetContainer(container),
  }
  // React's type names the fields of an element, which a portal doesn't have.
  return portal as unknown as ReactPortal
}
