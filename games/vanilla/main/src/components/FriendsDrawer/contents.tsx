/*
 * Maps each state of the drawer to the component that fills it. The map is typed as a full record,
 * so a new state without an entry does not compile. All entries are given the same props, and
 * those that need none ignore them. The friend list brings its own scrolling, while the other
 * entries are wrapped in Message. States may share a component: both 'hva-guest' states show the
 * same Friends as 'friends-list'.
 */
import type { ComponentType, ReactNode } from 'react'
import { some } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { Banner } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { DenyReason, ProfileEntryPoint, userAccountFacet, WebBrowserLink } from '@vanilla/engine'
import { useGetFriends } from '@vanilla/ui'
import { useOpenLink } from '../../hooks'
import { AddFriendsOnlineSafety } from '../AddFriendsOnlineSafety'
import { BannedMessage } from '../BannedMessage'
import { ErrorOnLoadingMessage } from '../ErrorOnLoadingMessage'
import { NoInternetMessage } from '../NoInternetMessage'
import type { DrawerContentState } from './drawerContentState'
import { EmptyFriendList, FriendList } from './FriendList'
import { LoginMessage } from './LoginMessage'
import { UnderConstruction } from './UnderConstruction'

interface ContentProps {
  isDrawerOpen: Facet<boolean>
  screenAnalyticsId: string
}

/**
 * Used by Waiting and by the friend list alike, so the spinner keeps its look when the one gives
 * way to the other.
 */
const spinner = { spinnerBackgroundColor: 'transparent', showSpinnerBorder: false }

/**
 * Lets a message scroll where the drawer is too low to show it whole.
 */
const Message = ({ children }: { children: ReactNode }) => (
  <ScrollView flexShrinkWrapper>{children}</ScrollView>
)

function Friends({ isDrawerOpen, screenAnalyticsId }: ContentProps) {
  const { friendsOnline, friendsOffline, isLoading } = useGetFriends()
  // Each banner watches for its own reason and mounts independently of the other, so an account
  // denied for both reasons shows both above the list.
  return (
    <>
      <MultiplayerBanner reason={DenyReason.ZentroLive} text=".multiplayerBanner.text" />
      <MultiplayerBanner
        reason={DenyReason.ZentroLive_Parental}
        text=".multiplayerBanner.textParental"
      />
      <FriendList
        drawerOpen={isDrawerOpen}
        loading={isLoading}
        friendsOnline={friendsOnline}
        friendsOffline={friendsOffline}
        profileEntryPoint={ProfileEntryPoint.FriendsDrawer}
        {...spinner}
        screenAnalyticsId={screenAnalyticsId}
      />
    </>
  )
}

/** Says who could change that the player's friends cannot be joined. */
function MultiplayerBanner({ reason, text }: { reason: DenyReason; text: string }) {
  const { t } = useLocalization('FriendsDrawer')
  // True as soon as one of the account's reasons against multiplayer equals the given one. It is
  // derived from the account facet, so the banner comes and goes with the game's data.
  const isDenied = useFacetMap(
    ({ userPermissions }) =>
      some(userPermissions.multiplayer.denyReasons, (denyReason) => denyReason === reason),
    [reason],
    [useSharedFacet(userAccountFacet)],
  )
  // Both banners lead to the same help page, whichever reason mounted them.
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  return (
    <Mount when={isDenied}>
      <Banner role="noticeTint">
        <Banner.Text>{t(text)}</Banner.Text>
        <Spacing size={1} />
        <Banner.Link onClick={openHelp}>{t('.multiplayerBanner.learnMore')}</Banner.Link>
      </Banner>
    </Mount>
  )
}

function Banned() {
  // Expiration and reason are handed on as facets, so a change in the account reaches the message
  // without a new render here.
  const account = useSharedFacet(userAccountFacet)
  return (
    <Message>
      <BannedMessage
        usedInDrawer
        expiration={useFacetMap(({ banExpiration }) => banExpiration, [], [account])}
        reason={useFacetMap(({ banReason }) => banReason, [], [account])}
      />
    </Message>
  )
}

function Offline() {
  const { t } = useLocalization('FriendsDrawer')
  return (
    <Message>
      <NoInternetMessage text={t('.noInternetMessage')} borderless disableResize />
    </Message>
  )
}

function LoadingError() {
  const { t } = useLocalization('FriendsDrawer')
  // The drawer's own title fills the place of the tab, which the message puts into its translated
  // heading.
  return (
    <Message>
      <ErrorOnLoadingMessage tab={t('.title')} borderless />
    </Message>
  )
}

const OnlineSafety = () => (
  <Message>
    <AddFriendsOnlineSafety borderless />
  </Message>
)

/**
 * Differs from OnlineSafety by isParental alone.
 */
const ParentalOnlineSafety = () => (
  <Message>
    <AddFriendsOnlineSafety isParental borderless />
  </Message>
)

/**
 * Takes the screen id because the button inside reports its presses under it.
 */
const NoFriends = ({ screenAnalyticsId }: ContentProps) => (
  <Message>
    <EmptyFriendList screenAnalyticsId={screenAnalyticsId} />
  </Message>
)

const Login = () => (
  <Message>
    <LoginMessage />
  </Message>
)

/**
 * Serves three states: 'under-construction' and the two 'platform-guest' ones.
 */
const Placeholder = () => (
  <Message>
    <UnderConstruction />
  </Message>
)

/** Until the game has said whatever decides about the state. */
export const Waiting = () => <ScrollView loading {...spinner} />

/** What the drawer shows in each state. */
export const contents: Record<DrawerContentState, ComponentType<ContentProps>> = {
  'under-construction': Placeholder,
  offline: Offline,
  'hva-guest-nintendo': Friends,
  'hva-guest-playstation': Friends,
  'platform-guest-nintendo': Placeholder,
  'platform-guest-playstation': Placeholder,
  'login-prompt': Login,
  banned: Banned,
  'add-friends-parental-online-safety': ParentalOnlineSafety,
  'add-friends-online-safety': OnlineSafety,
  'empty-friends-list': NoFriends,
  'error-on-loading': LoadingError,
  'friends-list': Friends,
}
