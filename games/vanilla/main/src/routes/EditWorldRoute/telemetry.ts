import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'

/** How telemetry knows this screen and its dialogs about errors. */
export enum EditWorldRoute {
  EditWorldScreen = 'EditWorld',
  WorldEditingError = 'WorldEditingError',
  JoinVantalsError = 'JoinVantalsError',
  ResourcePackDownloadError = 'ResourcePacksDownloadError',
  UploadVantalsError = 'UploadVantalsError',
  UnexpectedLaunchError = 'UnexpectedLaunchError',
}

export const SCREEN = EditWorldRoute.EditWorldScreen

/** Reports what was changed, once it is kept. */
export const useReportOptions = () =>
  useFacetCallback(
    (telemetry) => () => telemetry.fireEventOptionsChanged(SCREEN),
    [],
    [useSharedFacet(telemetryFacet)],
  )

/** What was changed and not kept is not reported. */
export const useForgetOptions = () =>
  useFacetCallback(
    (telemetry) => () => telemetry.discardTrackedOptions(),
    [],
    [useSharedFacet(telemetryFacet)],
  )
