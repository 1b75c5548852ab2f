export * from './TabBar'
export type { TabBarItem } from './Tab'
