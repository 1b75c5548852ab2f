import {
  sortVantalPlayerByLeastActive,
  sortVantalPlayerByMostRecent,
  sortVantalPlayerGamerTagAlphabeticallyAscending,
  sortVantalPlayerGamerTagAlphabeticallyDescending,
  VantalMemberFilterOption,
  VantalMemberSortOption,
  VantalPlayerRoleEnum,
  type VantalDataFacet,
  type VantalPersistentDataFacet,
  type VantalPlayer,
} from '@vanilla/engine'

export interface MemberList {
  /** Stands apart from the others, unless search or filter leave them out. */
  owner: VantalPlayer | undefined
  members: VantalPlayer[]
  searchText: string
  /** How many have been found by their names, whatever the filter then leaves. */
  foundCount: number
  /** How many of them are more than the tab can show. */
  cutCount: number
}

type Choices = Pick<
  VantalPersistentDataFacet,
  'currentMemberFilterOption' | 'currentMemberSortOption' | 'currentMemberSearchText'
>

const filters: Record<VantalMemberFilterOption, (player: VantalPlayer) => boolean> = {
  [VantalMemberFilterOption.All]: () => true,
  [VantalMemberFilterOption.Online]: ({ isOnline }) => isOnline,
  [VantalMemberFilterOption.OptedIn]: ({ hasOptedIn }) => hasOptedIn,
  [VantalMemberFilterOption.OptedOut]: ({ hasOptedIn }) => !hasOptedIn,
}

const sorters: Record<VantalMemberSortOption, (players: VantalPlayer[]) => VantalPlayer[]> = {
  [VantalMemberSortOption.MostRecent]: sortVantalPlayerByMostRecent,
  [VantalMemberSortOption.LeastRecent]: sortVantalPlayerByLeastActive,
  [VantalMemberSortOption.AlphabeticalAscending]: sortVantalPlayerGamerTagAlphabeticallyAscending,
  [VantalMemberSortOption.AlphabeticalDescending]: sortVantalPlayerGamerTagAlphabeticallyDescending,
}

/** Whom the tab shows: searched first, then filtered, then cut to the limit, and sorted last. */
export function listMembers(
  players: ArrayLike<VantalPlayer>,
  { userZuid, ownerZuid }: Pick<VantalDataFacet, 'userZuid' | 'ownerZuid'>,
  choices: Choices,
  limit: number,
): MemberList {
  const searchText = choices.currentMemberSearchText
  const wanted = searchText.toLocaleLowerCase()
  const found = Array.from(players).filter(
    ({ zuid, role, gamerTag }) =>
      (zuid === ownerZuid || role !== VantalPlayerRoleEnum.NONMEMBER) &&
      gamerTag.toLocaleLowerCase().includes(wanted),
  )
  const shown = found.filter(filters[choices.currentMemberFilterOption] ?? filters[0])
  const owner = shown.find(({ zuid }) => zuid === ownerZuid)
  const others = shown.filter((player) => player !== owner)
  const sort = sorters[choices.currentMemberSortOption] ?? sortVantalPlayerByMostRecent
  return {
    owner,
    members: sort(limitPlayers(others, limit - 1, userZuid)),
    searchText,
    foundCount: found.length,
    cutCount: Math.max(0, found.filter(({ zuid }) => zuid !== ownerZuid).length - limit + 1),
  }
}

/** The player themself always stays, and whoever uses stories stays before those who don't. */
function limitPlayers(players: VantalPlayer[], limit: number, userZuid: string): VantalPlayer[] {
  if (players.length <= limit) return players
  const rankOf = ({ zuid, hasOptedIn }: VantalPlayer) => {
    if (zuid === userZuid) return 0
    return hasOptedIn ? 1 : 2
  }
  return players.sort((a, b) => rankOf(a) - rankOf(b)).slice(0, limit)
}
