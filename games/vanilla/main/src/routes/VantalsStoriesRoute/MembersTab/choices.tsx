/*
 * Two dropdown menus that choose which members are listed and in what order. Both read and write
 * the same shared facet, so no choice is kept in the components. The filter limits the orders on
 * offer, and the sort menu also replaces a stored order that the filter rules out. One hook turns
 * the tables below into options for either menu.
 */
import { useLocalization } from '@pallix/localization'
import {
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  useSharedFacetPropSetter,
} from '@pallix/vessa'
import {
  VantalMemberFilterOption,
  VantalMemberSortOption,
  vantalPersistentDataFacet,
} from '@vanilla/engine'
import { useCallback } from 'react'
import { ModalMenuDropdown } from '../../../components/ModalMenuDropdown'
import styles from './Members.module.css'

const { All, Online, OptedIn, OptedOut } = VantalMemberFilterOption
const { AlphabeticalAscending, AlphabeticalDescending, LeastRecent, MostRecent } =
  VantalMemberSortOption

/** In the order of the menu. */
const filters = [
  { value: All, label: '.allMembers' },
  { value: Online, label: '.onlineMembers' },
  { value: OptedIn, label: '.vantalStoriesMembers' },
  { value: OptedOut, label: '.optedOutMembers' },
]
const ordersByTime = [
  { value: MostRecent, label: '.recentlyPlayed' },
  { value: LeastRecent, label: '.leastRecentlyPlayed' },
]
const ordersByName = [
  { value: AlphabeticalAscending, label: '.fromAtoZ' },
  { value: AlphabeticalDescending, label: '.fromZtoA' },
]
/**
 * Orders by time stand first and those by name follow, so the shorter menu is simply the tail of
 * this one.
 */
const orders = [...ordersByTime, ...ordersByName]

/** Who is online plays now, and of those who stay out it is not to be seen when they have played. */
const canSortByTime = (filter: VantalMemberFilterOption) => filter !== Online && filter !== OptedOut

/** Makes options for a menu of entries of the tables above. */
function useDescribeOptions(aliasPrefix: string) {
  const { t } = useLocalization('VantalsStories.members')
  // Counts within the entries it is given, not within the full table: A to Z is 3 of 4 when all
  // orders are offered but 1 of 2 when only the names remain. The function stays the same until
  // the language or the prefix changes, which lets the facet maps that depend on it stay too.
  // Labels must differ within a menu, because the focus alias is made from the translated label.
  return useCallback(
    <Value,>(entries: readonly { value: Value; label: string }[], current: Value) =>
      entries.map(({ value, label }, index) => ({
        value,
        label: t(label),
        enumeration: t('.enumeration', [String(index + 1), String(entries.length)]),
        gamepadAlias: `${aliasPrefix}${t(label)}`,
        isSelectable: true,
        isSelected: value === current,
      })),
    [t, aliasPrefix],
  )
}

export function MemberFilter() {
  const { t } = useLocalization('VantalsStories.members')
  const choices = useSharedFacet(vantalPersistentDataFacet)
  const describe = useDescribeOptions('gamepad-alias-filter-')
  return (
    <div className={styles.choice}>
      <ModalMenuDropdown
        title={t('.filter.title')}
        dropdownOptionRoleHint={t('.filter.title')}
        dropdownEnumeration={t('.enumeration', ['2', '3'])}
        options={useFacetMap(
          ({ currentMemberFilterOption: filter }) => describe(filters, filter),
          [describe],
          [choices],
        )}
        value={useFacetMap((choices) => choices.currentMemberFilterOption, [], [choices])}
        onItemSelect={useSharedFacetPropSetter(
          vantalPersistentDataFacet,
          'currentMemberFilterOption',
        )}
      />
    </div>
  )
}

export function MemberSort() {
  const { t } = useLocalization('VantalsStories.members')
  const choices = useSharedFacet(vantalPersistentDataFacet)
  const describe = useDescribeOptions('gamepad-alias-sort-')
  const setOrder = useSharedFacetPropSetter(vantalPersistentDataFacet, 'currentMemberSortOption')
  // Choosing Online while the order is MostRecent would leave a value that the sort menu no longer
  // offers. The effect then stores AlphabeticalAscending. On the run which that change brings
  // about, the order is no longer by time, so it writes nothing more and cannot loop. An order by
  // name is left as it is under any filter.
  useFacetEffect(
    ({ currentMemberFilterOption: filter, currentMemberSortOption: order }) => {
      const isByTime = order === MostRecent || order === LeastRecent
      if (isByTime && !canSortByTime(filter)) setOrder(AlphabeticalAscending)
    },
    [setOrder],
    [choices],
  )
  return (
    <div className={styles.choice}>
      <ModalMenuDropdown
        title={t('.sort.title')}
        dropdownOptionRoleHint={t('.sort.title')}
        dropdownEnumeration={t('.enumeration', ['3', '3'])}
        options={useFacetMap(
          ({ currentMemberFilterOption: filter, currentMemberSortOption: order }) =>
            describe(canSortByTime(filter) ? orders : ordersByName, order),
          [describe],
          [choices],
        )}
        value={useFacetMap((choices) => choices.currentMemberSortOption, [], [choices])}
        onItemSelect={setOrder}
      />
    </div>
  )
}
