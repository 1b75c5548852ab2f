import { createContext, useContext } from 'react'

export interface InteractiveTheme {
  theme: string
  onSetTheme: (theme: string) => void
}

const InteractiveThemeContext = createContext<InteractiveTheme>({
  theme: 'vanilla',
  onSetTheme: () => {},
})

/** Names the theme of everything inside. */
export const InteractiveThemeProvider = InteractiveThemeContext.Provider

/** The theme in force, and how to choose another where the host allows it. */
export const useInteractiveTheme = (): InteractiveTheme => useContext(InteractiveThemeContext)
