import type { Role } from '@pallix/semantic-tokens'
import type { SectionListSection } from '../SectionList/types'

interface EntrySection {
  /** The section's place among all that were given, those left out included. */
  sectionIndex: number
  sectionLength: number
  numberOfSections: number
  sectionTitle: string
  narrationTitle?: string
  narrationSuffix?: string
}

export interface SectionListHeaderEntry extends EntrySection {
  isHeader: true
  role: Role
}

export interface SectionListRecordEntry<T> extends EntrySection {
  isHeader: false
  data: T
  /** The record's place in its section. */
  localIndex: number
}

/** What one row of the list stands for. */
export type SectionListEntry<T> = SectionListHeaderEntry | SectionListRecordEntry<T>

/** All rows in order: each section that has records begins with a header. */
export function flattenSections<T>(
  sections: ArrayLike<SectionListSection<T>>,
): SectionListEntry<T>[] {
  const entries: SectionListEntry<T>[] = []
  for (let sectionIndex = 0; sectionIndex < sections.length; sectionIndex++) {
    const { title, role, data, narrationTitle, narrationSuffix } = sections[sectionIndex]
    if (data.length === 0) continue
    const section: EntrySection = {
      sectionIndex,
      sectionLength: data.length,
      numberOfSections: sections.length,
      sectionTitle: title,
      narrationTitle,
      narrationSuffix,
    }
    entries.push({ ...section, isHeader: true, role })
    for (let localIndex = 0; localIndex < data.length; localIndex++) {
      entries.push({ ...section, isHeader: false, data: data[localIndex], localIndex })
    }
  }
  return entries
}
