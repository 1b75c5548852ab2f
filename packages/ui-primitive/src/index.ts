export * from './ControllerSpecificButtonTranslations'
export * from './ScreenAnimation'
export * from './Spacing'
