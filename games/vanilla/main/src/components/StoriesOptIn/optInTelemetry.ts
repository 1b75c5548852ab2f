import { useRouteParams } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet, vantalDataFacet } from '@vanilla/engine'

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
    (telemetry, { userZuid, ownerZuid }, { vantalId = '' }) =>
      (action: OptInAction) =>
        telemetry.fireEventVantalsStoriesOptIn(
          correlationId,
          action,
          vantalId,
          userZuid === ownerZuid,
        ),
    [correlationId],
    [
      useSharedFacet(telemetryFacet),
      useSharedFacet(vantalDataFacet),
      useRouteParams<{ vantalId?: string }>(),
    ],
  )
