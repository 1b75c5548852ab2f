export * from './BoxBorder'
export * from './Pressable'
