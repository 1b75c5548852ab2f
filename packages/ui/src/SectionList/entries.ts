import { flatMap } from 'es-toolkit'
import type { SectionListSection } from './types'

/** A section's header, or one of its records: they all stand below each other in one list. */
export interface SectionEntry<T> {
  section: SectionListSection<T>
  /** The section's place among those that show. */
  position: number
  sectionCount: number
  /** The record's place in its section; the header's is `HEADER`. */
  index: number
}

export const HEADER = -1

export const flattenSections = <T>(sections: readonly SectionListSection<T>[]) =>
  flatMap(sections, (section, position) =>
    Array.from({ length: section.data.length + 1 }, (_, row): SectionEntry<T> => ({
      section,
      position,
      sectionCount: sections.length,
      index: row + HEADER,
    })),
  )

/** Keys of all entries, made of the records' own where these have any. */
export const createEntryKey =
  <T>(keyOf: ((item: T) => string) | undefined) =>
  ({ section, position, index }: SectionEntry<T>): string =>
    keyOf && index !== HEADER ? `record ${keyOf(section.data[index])}` : `${position} ${index}`
