export * from './BedtimeComponent'
export * from './BedtimeRoute'
