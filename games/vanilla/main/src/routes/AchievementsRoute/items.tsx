import { useRouterAPI } from '@pallix/router'
import type { SectionListEntry } from '@pallix/ui'
import { NO_VALUE, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { Achievement } from '@vanilla/engine'
import { AchievementListItem, type AchievementListItemProps } from '@vanilla/ui'
import { achievementDetailPath } from '../../helper/paths'

type GridListItemWrapperProps = Pick<AchievementListItemProps, 'item' | 'index' | 'listLength'>

/** A row that opens its achievement's details. */
export function GridListItemWrapper(props: GridListItemWrapperProps) {
  const { push } = useRouterAPI()
  const open = useFacetCallback(
    ({ id }) =>
      () =>
        push(achievementDetailPath(id)),
    [push],
    [props.item],
  )
  return <AchievementListItem {...props} onClick={open} />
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
