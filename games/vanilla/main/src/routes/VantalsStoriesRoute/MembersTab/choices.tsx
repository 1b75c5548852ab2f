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

/** Who is online plays now, and of those who stay out nobody is to see when they have played. */
const canSortByTime = (filter: VantalMemberFilterOption) => filter !== Online && filter !== OptedOut

/** Turns entries of the tables above into what a menu takes. */
function useDescribeOptions(aliasPrefix: string) {
  const { t } = useLocalization('VantalsStories.members')
  return <Value,>(entries: readonly { value: Value; label: string }[]) =>
    entries.map(({ value, label }, index) => ({
      value,
      label: t(label),
      enumeration: t('.enumeration', [String(index + 1), String(entries.length)]),
      gamepadAlias: `${aliasPrefix}${t(label)}`,
    }))
}

export function MemberFilter() {
  const { t } = useLocalization('VantalsStories.members')
  const choices = useSharedFacet(vantalPersistentDataFacet)
  return (
    <div className={styles.choice}>
      <ModalMenuDropdown
        title={t('.filter.title')}
        dropdownOptionRoleHint={t('.filter.title')}
        dropdownEnumeration={t('.enumeration', ['2', '3'])}
        options={useDescribeOptions('gamepad-alias-filter-')(filters)}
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
  const options = {
    all: describe([...ordersByTime, ...ordersByName]),
    byName: describe(ordersByName),
  }
  const setOrder = useSharedFacetPropSetter(vantalPersistentDataFacet, 'currentMemberSortOption')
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
          ({ currentMemberFilterOption }) =>
            canSortByTime(currentMemberFilterOption) ? options.all : options.byName,
          [t],
          [choices],
        )}
        value={useFacetMap((choices) => choices.currentMemberSortOption, [], [choices])}
        onItemSelect={setOrder}
      />
    </div>
  )
}
