export * from './BackgroundImage'
export * from './Image'
export * from './ImageResponsive'
export type * from './props'
