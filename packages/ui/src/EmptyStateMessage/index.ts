export * from './EmptyStateMessage'
export type { EmptyStateMessageButton } from './EmptyStateButton'
