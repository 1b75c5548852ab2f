import type { Facet } from '@pallix/vessa'

export interface MemberTabProps {
  /** Whether the stories screen is in front, on whichever tab. */
  isStoriesRouteActive: Facet<boolean>
  maximumDisplayedMembers?: number
}

/** The people of a hosted server. */
export function MemberTab(_props: MemberTabProps) {
  return null
}
