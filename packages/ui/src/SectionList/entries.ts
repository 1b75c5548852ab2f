import { flatMap, range } from 'es-toolkit'
import type { SectionListSection } from './types'

/**
 * A section's header, one of its records, or the message that there are none: they all stand below
 * each other in one list.
 */
export interface SectionEntry<T> {
  section: SectionListSection<T>
  /** The section's place among those that show. */
  position: number
  sectionCount: number
  /** The record's place in its section, or which of the others it is: `HEADER` or `MESSAGE`. */
  index: number
}

export const HEADER = -1
export const MESSAGE = -2

export const flattenSections = <T>(sections: readonly SectionListSection<T>[]) =>
  flatMap(sections, (section, position) =>
    [HEADER, ...(section.data.length > 0 ? range(section.data.length) : [MESSAGE])].map(
      (index): SectionEntry<T> => ({ section, position, sectionCount: sections.length, index }),
    ),
  )

/** Keys of all entries, made of the records' own where these have any. */
export const createEntryKey =
  <T>(keyOf: ((item: T) => string) | undefined) =>
  ({ section, position, index }: SectionEntry<T>): string =>
    keyOf && index >= 0 ? `record ${keyOf(section.data[index])}` : `${position} ${index}`
