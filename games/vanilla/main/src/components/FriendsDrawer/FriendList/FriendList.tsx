/*
 * Turns four lists of players into one scrolling list with three headed sections. The lists arrive
 * as facets, are combined with the account, the device and the console's own friends into a single
 * facet of sections, and are drawn row by row through Friend. Grouping and wording are left to
 * groupFriends and getSections; what is decided here is whether the console is named on rows or in
 * a title. The button for adding friends stands above the sections.
 */
import { useCallback, useRef } from 'react'
import { isPlaystationPlatform, type Platform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { InputLegend, ListHeader, SectionList, type SectionListItem } from '@pallix/ui'
import type { ScrollViewProps } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  friendsListFacet,
  userAccountFacet,
  type FriendsListPlayer,
  type ProfileEntryPoint,
} from '@vanilla/engine'
import { hasPlatformFriends, MinimalistDesignPreview } from '@vanilla/ui'
import { playerKey, PlayerListItem, type PlayerItem } from '../../PlayerListItem'
import { AddFriendsButton } from './AddFriendsButton'
import { groupFriends, type PlatformName } from './groupFriends'
import { getSections } from './sections'

const FRIEND_LIST_ITEM_ALIAS_PREFIX = 'friend-list-item'

/**
 * Stands in for requests that a caller does not pass. It is created once for the module, so the
 * default keeps its identity from render to render and the sections are not derived anew because
 * of it.
 */
const nobody = createStaticFacet<ArrayLike<FriendsListPlayer>>([])

export interface FriendListProps extends Pick<
  ScrollViewProps,
  'spinnerBackgroundColor' | 'showSpinnerBorder'
> {
  loading: Facet<boolean>
  drawerOpen: Facet<boolean>
  friendsOnline: Facet<ArrayLike<FriendsListPlayer>>
  friendsOffline: Facet<ArrayLike<FriendsListPlayer>>
  incomingRequests?: Facet<ArrayLike<FriendsListPlayer>>
  outgoingRequests?: Facet<ArrayLike<FriendsListPlayer>>
  profileEntryPoint: ProfileEntryPoint
  screenAnalyticsId: string
}

/** The player's friends: who is online, whose answer is pending, who is away. */
export function FriendList({
  loading,
  drawerOpen,
  friendsOnline,
  friendsOffline,
  incomingRequests = nobody,
  outgoingRequests = nobody,
  profileEntryPoint,
  screenAnalyticsId,
  ...spinnerProps
}: FriendListProps) {
  const { t } = useLocalization('FriendList')
  const scroller = useRef<HTMLElement>(null)
  useFacetEffect(
    (isOpen, isLoading) => {
      // Runs when either facet changes. A closed drawer puts its list back to the top, so that it
      // opens at the start next time. Nothing is moved during loading, and the check of the ref
      // covers a list that is not mounted.
      if (!isOpen && !isLoading && scroller.current) scroller.current.scrollTop = 0
    },
    [],
    [drawerOpen, loading],
  )

  const sections = useFacetMap(
    (
      friendsOnline,
      friendsOffline,
      incomingRequests,
      outgoingRequests,
      { platformFriends },
      { isLoggedInWithHalvernAccount },
      { platform },
    ) => {
      // Undefined on platforms without friends of their own, and then neither rows nor titles name
      // a console.
      const platformName = getPlatformName(platform)
      // Guests have no other friends than the console's, so there the title names it once for all.
      const isNamedOnRows = isLoggedInWithHalvernAccount && platformName !== undefined
      // Looked up once for each online friend. For guests the set stays empty, so groupFriends
      // marks no row, and a missing platformFriends counts as an empty list.
      const platformFriendIds = new Set(
        isNamedOnRows ? Array.from(platformFriends ?? [], ({ zuid }) => zuid) : [],
      )
      const lists = { friendsOnline, friendsOffline, incomingRequests, outgoingRequests }
      // The console is named in one place at most. With 'switch' and a signed-in account, online
      // friends found in the set carry the name and the title stays plain; for a guest the rows
      // carry none and the title's key ends in '.switch'.
      return getSections(
        t,
        groupFriends(lists, platformFriendIds, platformName),
        isNamedOnRows ? undefined : platformName,
      )
    },
    [t],
    [
      friendsOnline,
      friendsOffline,
      incomingRequests,
      outgoingRequests,
      useSharedFacet(friendsListFacet),
      useSharedFacet(userAccountFacet),
      useSharedFacet(deviceInformationFacet),
    ],
  )
  const renderItem = useCallback(
    (row: SectionListItem<PlayerItem>) => (
      <Friend
        {...row}
        profileEntryPoint={profileEntryPoint}
        screenAnalyticsId={screenAnalyticsId}
      />
    ),
    [profileEntryPoint, screenAnalyticsId],
  )
  return (
    <SectionList
      {...spinnerProps}
      data={sections}
      keyOf={playerKey}
      loading={loading}
      scrollRef={scroller}
      delegateFocusFromMemory={false}
      renderItem={renderItem}
      renderSectionHeader={(title, role) => <ListHeader label={title} role={role} />}
      header={
        <>
          <MinimalistDesignPreview tab="friends" />
          <Spacing size={2} />
          <AddFriendsButton screenAnalyticsId={screenAnalyticsId} />
          <Spacing size={3} />
        </>
      }
      sectionSeparator={<Spacing size={3} />}
      footer={<InputLegend.Space extraSpace={<Spacing size={1} />} />}
    />
  )
}

interface FriendProps
  extends
    SectionListItem<PlayerItem>,
    Pick<FriendListProps, 'profileEntryPoint' | 'screenAnalyticsId'> {}

/**
 * A component of its own because the alias needs a hook, which renderItem could not call. Section
 * 0 and index 2 give 'friend-list-item-0-2'; the section is part of it so that equal indices in
 * two sections do not clash.
 */
const Friend = ({
  itemFacet,
  indexFacet,
  sectionIndexFacet,
  listLengthFacet,
  profileEntryPoint,
  screenAnalyticsId,
}: FriendProps) => (
  <PlayerListItem
    item={itemFacet}
    index={indexFacet}
    listLength={listLengthFacet}
    profileEntryPoint={profileEntryPoint}
    screenAnalyticsId={screenAnalyticsId}
    gamepadAlias={useFacetMap(
      (section, index) => `${FRIEND_LIST_ITEM_ALIAS_PREFIX}-${section}-${index}`,
      [],
      [sectionIndexFacet, indexFacet],
    )}
  />
)

/** Of consoles with a network, and so with friends, of their own. */
function getPlatformName(platform: Platform): PlatformName {
  if (!hasPlatformFriends(platform)) return undefined
  // Whatever passes the check above and is not a PlayStation counts as 'switch', so another
  // console admitted by hasPlatformFriends would get that name too.
  return isPlaystationPlatform(platform) ? 'playstation' : 'switch'
}
