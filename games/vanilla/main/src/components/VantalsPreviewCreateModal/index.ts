export * from './VantalsPreviewCreateModal'
