/*
 * Decides what the servers tab shows: the menu with the details of a server, or a message in their
 * place. The state of the play screen picks a component from a table, and that component receives
 * the loading flag and the ref of the scrolling element. The same ref goes to
 * useLoadServerDetails, which scrolls the details to the top whenever it loads a server.
 */
import { useIsMounting } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NO_VALUE, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { SignInPromptLocation } from '@vanilla/ui'
import { useRef, type ComponentType, type RefObject } from 'react'
import { GenericErrorMessage } from '../../../components/GenericErrorMessage'
import { GuestAccountMessage } from '../../../components/GuestAccountMessage'
import { MenuAndDetails } from '../../../components/MenuAndDetails'
import { MessageScrollWrapper } from '../../../components/MessageScrollWrapper'
import { NoInternetMessage } from '../../../components/NoInternetMessage'
import { UnderConstructionMessage } from '../../../components/UnderConstructionMessage'
import { ServersTabFocusAlias } from '../../../helper/playScreen'
import { accountMessages } from '../accountMessages'
import { useGetPlayScreenState, type PlayScreenState } from '../useGetPlayScreenState'
import { ServerDescription } from './ServerDescription'
import { ServerSideMenu } from './ServerSideMenu'
import { useLoadServerDetails } from './useLoadServerDetails'

/** Servers of others and those that the player has added, or what keeps the player from them. */
export function ServersTab() {
  const state = useFacetUnwrap(useGetPlayScreenState(SignInPromptLocation.SERVERS))
  const detailsRef = useRef<HTMLElement>(null)
  // Stands before the early return because hooks must run in the same order on each render.
  // Loading thus does not wait for the state to be known.
  const isLoading = useLoadServerDetails(detailsRef)
  if (state === NO_VALUE) return null
  // The table is partial, so a state without an entry falls back to the construction message.
  const Content = contents[state] ?? UnderConstructionMessage
  return <Content detailsRef={detailsRef} isLoading={isLoading} />
}

interface ContentProps {
  /** Receives the element in which the details scroll. */
  detailsRef: RefObject<HTMLElement>
  /** Whether the details are still to come. */
  isLoading: Facet<boolean>
}

/**
 * Offline and Servers are hoisted function declarations and can be named directly. Guest is a
 * constant defined further down, so it may only be used inside functions that run later. Players
 * who are not signed in still see the servers; ServerPanel disables the button for them.
 */
const contents: Partial<Record<PlayScreenState, ComponentType<ContentProps>>> = {
  ...accountMessages,
  offline: Offline,
  'no-content': () => (
    <MessageScrollWrapper>
      <GenericErrorMessage context="servers" />
    </MessageScrollWrapper>
  ),
  'hva-guest-playstation': () => <Guest platform="playstation" />,
  'hva-guest-nintendo': () => <Guest platform="nintendo" />,
  'not-signed-in': Servers,
  content: Servers,
}

function Servers({ detailsRef, isLoading }: ContentProps) {
  const isMenuLoading = useIsMounting()
  // The details also wait for the menu: they count as loading until the menu has mounted and the
  // right server's data is there.
  const areDetailsLoading = useFacetMap(
    (isMenuLoading, isLoading) => isMenuLoading || isLoading,
    [],
    [isMenuLoading, isLoading],
  )
  return (
    <MenuAndDetails
      menu={<ServerSideMenu loading={isMenuLoading} />}
      menuAlias={ServersTabFocusAlias.SERVER_SIDE_MENU}
      details={<ServerDescription loading={areDetailsLoading} scrollViewRef={detailsRef} />}
      detailsAlias={ServersTabFocusAlias.SERVER_DESCRIPTION}
    />
  )
}

function Offline() {
  const { t } = useLocalization('PlayScreen.serverTab')
  return (
    <MessageScrollWrapper>
      <NoInternetMessage text={t('.noInternetMessage')} />
    </MessageScrollWrapper>
  )
}

const Guest = ({ platform }: { platform: string }) => (
  <MessageScrollWrapper>
    <GuestAccountMessage platform={platform} context="servers" />
  </MessageScrollWrapper>
)
