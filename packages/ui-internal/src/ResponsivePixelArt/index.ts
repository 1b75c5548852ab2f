export * from './ResponsiveFrame'
export * from './ResponsivePixelArt'
