export * from './KeyboardKey'
export * from './buttons'
export * from './keyboardMap'
