/*
 * Puts together the description of the chosen server: notifications and the server panel first,
 * then a scrolling part that differs between external and other servers. The details come from
 * useServerDetails, so the child components need no server passed to them. Around it all lies the
 * narration, with the server's name as context and its connection and player count as the entry.
 */
import { useLocalization } from '@pallix/localization'
import {
  joinNarration,
  NarrationContext,
  NarrationEntry,
  ShouldNarrateOnTextChangeContextProvider,
} from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { ScrollView } from '@pallix/ui-internal'
import { Mount, useFacetCallback, type Facet } from '@pallix/vessa'
import { NetworkWorldType } from '@vanilla/engine'
import { DesignPreview } from '@vanilla/ui'
import type { RefObject } from 'react'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { PlayScreenTabs } from '../../../helper/playScreen'
import { ExternalServerDescription } from './ExternalServerDescription'
import { pingOf } from './pings'
import { ServerNotifications } from './ServerNotifications'
import { ServerPanel } from './ServerPanel'
import { ThirdPartyServerDescription } from './ThirdPartyServerDescription'
import { useServerDetails } from './useServerDetails'

export interface ServerDescriptionProps {
  loading: Facet<boolean>
  /** Receives the element that scrolls. */
  scrollViewRef: RefObject<HTMLElement>
}

/** Everything about the server that is chosen in the menu, and the way into it. */
export function ServerDescription({ loading, scrollViewRef }: ServerDescriptionProps) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const name = useServerDetails(({ name }) => t('.narrationScreen', [name]), [t])
  // The ping part picks its text by the spoken key that pingOf gives. The player part uses the
  // singular for exactly 1, so a count of 0 reads as "people", like a count of 2.
  const state = useServerDetails(
    ({ pingStatus, playerCount }) =>
      joinNarration(
        t(`.ServerDescription.${pingOf(pingStatus).spoken}`),
        t(`.ServerDescription.${playerCount === 1 ? 'person' : 'people'}Playing`, [
          String(playerCount),
        ]),
      ),
    [t],
  )
  // NarrationEntry takes a function and not a facet, so the text is handed over when it is asked
  // for.
  const getState = useFacetCallback((state) => () => state, [], [state])
  // Drives both Mounts below, one for true and one for false, so the two descriptions exclude each
  // other.
  const isExternal = useServerDetails(({ type }) => type === NetworkWorldType.External)
  // The notifications and the panel stand outside the ScrollView, so they stay in place while the
  // description scrolls. The loading facet goes to both the panel and the ScrollView, which keeps
  // them in step.
  return (
    // Pings and players change all the time; who listens hears how they are when coming here.
    <ShouldNarrateOnTextChangeContextProvider value={false}>
      <AdaptiveSpacing />
      <NarrationContext text={name}>
        <NarrationEntry getText={getState}>
          <ServerNotifications />
          <ServerPanel loading={loading} />
          {/* Who comes here while it loads is then on the play button, not in the description. */}
          <ScrollView floating focusControlDisabled loading={loading} innerRef={scrollViewRef}>
            <Mount when={isExternal}>
              <ExternalServerDescription />
            </Mount>
            <Mount when={isExternal} condition={false}>
              <ThirdPartyServerDescription />
              <AdaptiveSpacing />
              <DesignPreview tab={PlayScreenTabs.Servers} stackedButtons={isNarrow} />
              <AdaptiveSpacing />
            </Mount>
          </ScrollView>
        </NarrationEntry>
      </NarrationContext>
    </ShouldNarrateOnTextChangeContextProvider>
  )
}
