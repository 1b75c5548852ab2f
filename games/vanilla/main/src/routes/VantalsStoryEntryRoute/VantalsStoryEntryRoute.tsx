/*
 * Decides where a player who wants to see a server's stories ends up. An effect walks through a
 * small state machine: it names the server, waits until its data is valid, fetches the settings
 * and waits for their success. From the same state and the game's facets a pure function derives
 * which dialog is up, if any. Once the data is ready and no dialog is due, a destination is
 * computed and replaces this route. Every dialog closes by going back.
 */
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
  type FacetSetter,
} from '@pallix/vessa'
import {
  FetchStatus,
  optInState,
  privacyAndOnlineSafetyFacet,
  vantalActionsFacet,
  vantalDataFacet,
  vantalStoriesSettingsFacet,
  type PrivacyAndOnlineSafetyFacet,
  type VantalDataFacet,
  type VantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { PrivacyAndOnlineSafetyModal } from '../../components/PrivacyAndOnlineSafetyModal'
import { VantalsStoryOwnerOptInNoticeModal } from '../../components/StoriesOptIn'
import {
  VantalsCannotContactVantalsErrorModal,
  VantalsRateLimitErrorModal,
  VantalsSomethingWentWrongErrorModal,
} from '../../components/VantalsErrorModals'
import { VantalsStoryContactingVantalsLoadingModal } from '../../components/VantalsLoadingModals'
import {
  VantalsStoryOptInRouteDetailPane,
  vantalsStoriesPath,
  vantalStoryOptInPath,
} from '../../helper/paths'
import { fetchSettings, nameServer } from '../../helper/storiesServer'

/**
 * The steps follow one another in this order and none is skipped. The one way back is to Enter,
 * when the route stops being active.
 */
enum EntryRouteState {
  Enter,
  Initializing,
  FetchSettings,
  DataReady,
}

interface EntryParams {
  /** The tab of the stories that opens in the end. */
  tab: string
  /**
   * May be missing from the path. It is passed on as it is to the requests and to the path
   * helpers.
   */
  vantalId?: string
}

type EntryModal =
  'loading' | 'server failed' | 'settings failed' | 'rate limit' | 'owner notice' | 'permissions'

/**
 * Stands before the stories of every hosted server: finds out whether the player takes part, and
 * sends them on to the stories or to the question. It shows nothing but dialogs.
 */
export function VantalsStoryEntryRoute() {
  const { goBack } = useRouterAPI()
  const [state, setState] = useFacetState(EntryRouteState.Enter)
  const modal = useFacetMap(
    modalOf,
    [],
    [
      useRouteIsActive(),
      state,
      useSharedFacet(vantalDataFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useSharedFacet(privacyAndOnlineSafetyFacet),
    ],
  )
  useEntry(state, setState)
  useGoOn(state, modal)
  return (
    <>
      <Mount when={modal} condition="loading">
        <VantalsStoryContactingVantalsLoadingModal onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="server failed">
        <VantalsSomethingWentWrongErrorModal.Component onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="settings failed">
        <VantalsCannotContactVantalsErrorModal.Component onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="rate limit">
        <VantalsRateLimitErrorModal.Component onClickClose={goBack} />
      </Mount>
      <Mount when={modal} condition="owner notice">
        <VantalsStoryOwnerOptInNoticeModal.Component onNoticeClosed={goBack} />
      </Mount>
      <Mount when={modal} condition="permissions">
        <PrivacyAndOnlineSafetyModal closeCallback={goBack} />
      </Mount>
    </>
  )
}

/**
 * Picks the dialog for a moment, or undefined for none. It keeps nothing, so a dialog goes away as
 * soon as the facts behind it change.
 */
function modalOf(
  isActive: boolean,
  state: EntryRouteState,
  { isFetchingVantalWorld, isVantalWorldValid }: VantalDataFacet,
  { currentFetchState, playerOptIn, vantalOptIn }: VantalStoriesSettingsFacet,
  { getClubCheckResult, getMultiplayerCheckResult }: PrivacyAndOnlineSafetyFacet,
): EntryModal | undefined {
  if (!isActive) return undefined
  switch (state) {
    case EntryRouteState.Enter:
      return 'loading'
    case EntryRouteState.Initializing:
      // A server that is neither being fetched nor valid has failed. While it is valid, the
      // loading dialog stays up until the effect has moved on to the next step.
      return isFetchingVantalWorld || isVantalWorldValid ? 'loading' : 'server failed'
    case EntryRouteState.FetchSettings:
      // Statuses without an entry in the table, such as Idle or Success, still count as loading.
      // Success lasts just until the effect reaches DataReady.
      return failures[currentFetchState] ?? 'loading'
    case EntryRouteState.DataReady:
      // The order matters. A player who has not opted in gets no dialog, as the question comes
      // first, whatever the owner has chosen. With the player in and the owner at None the owner
      // notice appears, and the permissions are checked only when both are in.
      if (playerOptIn !== optInState.OptedIn) return undefined
      if (vantalOptIn !== optInState.OptedIn) return 'owner notice'
      return getClubCheckResult && getMultiplayerCheckResult ? undefined : 'permissions'
  }
}

const failures: Partial<Record<FetchStatus, EntryModal>> = {
  [FetchStatus.InternalError]: 'settings failed',
  [FetchStatus.FetchFailed]: 'settings failed',
  [FetchStatus.RateLimit]: 'rate limit',
}

/** Each step waits for what the one before has asked of the game. */
function useEntry(state: Facet<EntryRouteState>, setState: FacetSetter<EntryRouteState>) {
  useFacetEffect(
    (isActive, state, actions, data, settings, { vantalId }) => {
      // A screen that comes over this one may name another server: then all begins anew.
      if (!isActive) return setState(EntryRouteState.Enter)
      switch (state) {
        case EntryRouteState.Enter:
          nameServer(actions, vantalId)
          return setState(EntryRouteState.Initializing)
        case EntryRouteState.Initializing:
          // Waits in both cases, but with different dialogs: loading while the server is fetched,
          // an error if it turned out invalid. Should valid data still arrive, the steps continue.
          if (data.isFetchingVantalWorld || !data.isVantalWorldValid) return undefined
          // Or the status would be that of the last request, perhaps about another server.
          actions.clearSettingsStatus()
          fetchSettings(actions, vantalId)
          return setState(EntryRouteState.FetchSettings)
        case EntryRouteState.FetchSettings:
          if (settings.currentFetchState !== FetchStatus.Success) return undefined
          // The answer has been taken, so its status is dropped. The consents in the same record
          // are read in DataReady, so this action must leave them in place.
          actions.clearSettingsStatus()
          return setState(EntryRouteState.DataReady)
      }
    },
    [setState],
    [
      useRouteIsActive(),
      state,
      useSharedFacet(vantalActionsFacet),
      useSharedFacet(vantalDataFacet),
      useSharedFacet(vantalStoriesSettingsFacet),
      useRouteParams<EntryParams>(),
    ],
  )
}

/** Leads the player on as soon as no dialog stands in the way, even one that has been up before. */
function useGoOn(state: Facet<EntryRouteState>, modal: Facet<EntryModal | undefined>) {
  const { replace } = useRouterAPI()
  // Stays undefined until the last step is reached, the route is active and no dialog is due. If
  // the permissions are missing at first and then granted, the dialog disappears and a destination
  // results without any further step.
  const destination = useFacetMap(
    (isActive, state, modal, { playerOptIn }, { tab, vantalId }) => {
      if (!isActive || state !== EntryRouteState.DataReady || modal) return undefined
      // With tab "timeline" and server "7", a player who is in goes to
      // /vantals-stories/timeline/7, and one who is not goes to
      // /vantals-story-opt-in/defaultPane/7.
      return playerOptIn === optInState.OptedIn
        ? vantalsStoriesPath(tab, vantalId)
        : vantalStoryOptInPath(VantalsStoryOptInRouteDetailPane.Default, vantalId)
    },
    [],
    [
      useRouteIsActive(),
      state,
      modal,
      useSharedFacet(vantalStoriesSettingsFacet),
      useRouteParams<EntryParams>(),
    ],
  )
  useFacetEffect(
    (destination) => {
      // Replacing keeps this route out of the history. Going back from the next screen would
      // otherwise land here and lead straight on again.
      if (destination) replace(destination)
    },
    [replace],
    [destination],
  )
}
