export * from './TitleBar'
