export * from './Panel'
export * from './PanelTexts'
