export * from './FurnaceRoute'
export * from './HudRoute'
