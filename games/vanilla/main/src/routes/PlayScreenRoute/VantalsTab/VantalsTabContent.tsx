/*
 * Condenses the server list, its loading flag and a timeout into one state, and mounts the view
 * for it: the menu with the details, the offer, or an error. The menu and the details get the
 * loading flag as well, so they are already up while the list loads. The modals for leaving a
 * server stand beside these views and so outlive a switch between them, while the details only
 * receive the function that starts the leaving.
 */
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { VantalsListState, vantalsListSharedFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { GenericErrorMessage } from '../../../components/GenericErrorMessage'
import { MenuAndDetails } from '../../../components/MenuAndDetails'
import { VantalsPDP } from '../../../components/VantalsPDP'
import { VantalsTabFocusAlias } from '../../../helper/playScreen'
import { ButtonHeader } from './ButtonHeader'
import { ClaimPreviewVantal } from './ClaimPreviewVantalBanner'
import { useLeavingVantal } from './leaving'
import { VantalInformation } from './VantalInformation'
import { usePlayRouteParams } from './vantals'
import { VantalsSideMenu } from './VantalsSideMenu'

/** The servers that the player has, or what the service offers to those who have none. */
export function VantalsTabContent() {
  const list = useSharedFacet(vantalsListSharedFacet)
  const isLoading = useFacetMap(({ state }) => state === VantalsListState.Loading, [], [list])
  const state = useFacetMap(
    (isLoading, { vantals }, hasTimedOut) => {
      // A missing list counts as an empty one, but only once loading has ended. An empty list
      // after 3 seconds of loading still gives 'content', after 10 seconds it gives
      // 'loading-timed-out', and when loading then ends it gives 'no-vantals'. A timeout wins even
      // if servers are already listed.
      if (!isLoading && !vantals?.length) return 'no-vantals'
      return isLoading && hasTimedOut ? 'loading-timed-out' : 'content'
    },
    [],
    [isLoading, list, useIsLate(isLoading)],
  )
  // Here, since leaving the last one takes the details away before the game has told how it went.
  const { askToLeave, modals } = useLeavingVantal()
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <Mount when={state} condition="loading-timed-out">
        <ScrollView floating flexShrinkWrapper>
          <Spacing size={2} />
          <GenericErrorMessage context="vantals" />
        </ScrollView>
      </Mount>
      <Mount when={state} condition="content">
        <MenuAndDetails
          menu={<VantalsSideMenu loading={isLoading} />}
          menuAlias={VantalsTabFocusAlias.VANTALS_SIDE_MENU}
          details={<VantalInformation loading={isLoading} onLeave={askToLeave} />}
          detailsAlias={VantalsTabFocusAlias.VANTALS_PLAY_BUTTON}
          detailsKey={useFacetMap(({ id = '' }) => id, [], [usePlayRouteParams()])}
        />
      </Mount>
      <Mount when={state} condition="no-vantals">
        <VantalsPDP
          loading={isLoading}
          hideUpsellButton
          header={
            <>
              <Spacing size={2} />
              <ClaimPreviewVantal />
              <ButtonHeader />
              <Spacing size={2} />
            </>
          }
          footer={<Spacing size={2} />}
          screenAnalyticsId="VantalsTabPDP"
        />
      </Mount>
      {modals}
    </SemanticTokensProvider>
  )
}

/**
 * In milliseconds, so ten seconds.
 */
const VANTALS_LOADING_TIMEOUT = 10_000

/** True once the loading that goes on now has taken too long. */
function useIsLate(isLoading: Facet<boolean>): Facet<boolean> {
  const [isLate, setIsLate] = useFacetState(false)
  useFacetEffect(
    (isLoading) => {
      // Starts each loading afresh: without this, a second one would count as late from its first
      // moment if the one before had timed out.
      setIsLate(false)
      if (!isLoading) return
      const timer = setTimeout(() => setIsLate(true), VANTALS_LOADING_TIMEOUT)
      // Stops the clock when loading ends or the component goes away. A load that takes 4 seconds
      // therefore never turns late.
      return () => clearTimeout(timer)
    },
    [setIsLate],
    [isLoading],
  )
  return isLate
}
