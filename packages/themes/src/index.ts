export * from './InteractiveTheme'
export * from './ThemeProvider'
