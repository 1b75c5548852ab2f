export * from './PanelButton'
