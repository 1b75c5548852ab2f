import type { Role } from '@pallix/semantic-tokens'

/** One titled part of a list. */
export interface SectionListSection<T> {
  title: string
  role: Role
  data: ArrayLike<T>
  /** What is said in place of the title. */
  narrationTitle?: string
  /** What is said after the section's position. */
  narrationSuffix?: string
  /** Stands in place of the records; without it a section that has none is left out. */
  emptyStateMessage?: string
}
