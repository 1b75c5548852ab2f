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
