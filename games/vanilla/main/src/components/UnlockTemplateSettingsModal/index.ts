export * from './UnlockTemplateSettingsModal'
