import './viewShims'

export * from './bridge'
export * from './facetDriver'
