export * from './ControllerSpecificButtonTranslations'
export * from './ImageIcon'
export * from './ScreenAnimation'
export * from './Spacing'
