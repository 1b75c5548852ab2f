export * from './DebugTab'
