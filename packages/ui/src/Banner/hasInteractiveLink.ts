import { isValidElement, type ReactNode } from 'react'
import { BannerLink } from './BannerLink'

/**
 * Whether a link is written anywhere among the children, also where a condition hides it for now:
 * so a banner does not change its kind while it is on screen.
 */
export function hasInteractiveLink(children: ReactNode): boolean {
  if (Array.isArray(children)) return children.some(hasInteractiveLink)
  return (
    isValidElement<{ children?: ReactNode }>(children) &&
    (children.type === BannerLink || hasInteractiveLink(children.props.children))
  )
}
