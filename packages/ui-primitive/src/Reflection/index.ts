export * from './Reflection'
export * from './ReflectionEffect'
