import type { SectionListEntry } from '@pallix/ui'
import { NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import type { Achievement } from '@vanilla/engine'
import { AchievementListItem, type AchievementListItemProps } from '@vanilla/ui'
import { useOpenAchievement } from '../../hooks'

type GridListItemWrapperProps = Pick<AchievementListItemProps, 'item' | 'index' | 'listLength'>

/** A row that opens its achievement's details. */
export function GridListItemWrapper(props: GridListItemWrapperProps) {
  return <AchievementListItem {...props} onClick={useOpenAchievement(props.item)} />
}

/** The same for a row that is at times a section's header. It counts within its section. */
export function SectionListItemWrapper({ item }: { item: Facet<SectionListEntry<Achievement>> }) {
  return (
    <GridListItemWrapper
      item={useFacetMap((row) => (row.isHeader ? NO_VALUE : row.data), [], [item])}
      index={useFacetMap((row) => (row.isHeader ? NO_VALUE : row.localIndex), [], [item])}
      listLength={useFacetMap(({ sectionLength }) => sectionLength, [], [item])}
    />
  )
}
