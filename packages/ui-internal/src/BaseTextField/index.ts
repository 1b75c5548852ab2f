export * from './keyboardCallbacks'
