import type { ReactNode, ReactPortal } from 'react'
import { targetContainer } from './container'

const PORTAL = Symbol.for('react.portal')

/** Draws `children` under another element of the view, outside their own place in the page. */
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
