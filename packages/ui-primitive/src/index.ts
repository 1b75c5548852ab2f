export * from './ControllerSpecificButtonTranslations'
