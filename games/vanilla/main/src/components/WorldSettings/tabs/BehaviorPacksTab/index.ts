export * from './BehaviorPacksTab'
