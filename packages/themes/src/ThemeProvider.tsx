import type { ReactNode } from 'react'
import { InteractiveThemeProvider } from './InteractiveTheme'

const FIXED_THEME = { theme: 'vanilla', onSetTheme: () => {} }

/** The theme of the delivered pages, which nobody can change. It draws nothing. */
export function ThemeProvider({ children }: { children?: ReactNode }) {
  return <InteractiveThemeProvider value={FIXED_THEME}>{children}</InteractiveThemeProvider>
}
