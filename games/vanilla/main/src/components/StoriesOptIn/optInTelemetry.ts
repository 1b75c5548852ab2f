import { useRouteParams } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'
import { useIsVantalOwner } from '../../hooks'

/** What players do about the stories, under the names of the game's event. */
export type OptInAction =
  | 'OptIn_Success'
  | 'OptIn_WaitingOnOwner'
  | 'OptIn_BadAccountSettings'
  | 'OptOut_InfoDialog'
  | 'OptOut_Settings'
  | 'CancelOptOut_InfoDialog'
  | 'CancelOptOut_Settings'
  | 'BackOut_InfoDialog'
  | 'LearnMore'

/** Ties together the events of one screen. */
export const createCorrelationId = () => String(Math.floor(Math.random() * 1_000_000_000))

export const useCreateOptInTelemetryCallback = (correlationId: string) =>
  useFacetCallback(
    (telemetry, isOwner, { vantalId = '' }) =>
      (action: OptInAction) =>
        telemetry.fireEventVantalsStoriesOptIn(correlationId, action, vantalId, isOwner),
    [correlationId],
    [useSharedFacet(telemetryFacet), useIsVantalOwner(), useRouteParams<{ vantalId?: string }>()],
  )
