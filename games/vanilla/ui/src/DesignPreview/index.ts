export * from './actions'
export * from './DesignPreview'
export * from './MinimalistDesignPreview'
