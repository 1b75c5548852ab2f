export * from './FlatList'
