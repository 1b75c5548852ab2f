import { useEffect, useMemo, useRef, useState, type ReactNode } from 'react'
import { InteractiveThemeProvider } from '@pallix/themes'
import { palettes, themes } from './themes'

export interface ThemeProviderProps {
  /** The theme to begin with; its palette becomes style variables. */
  theme?: string
  children?: ReactNode
}

const classNameOf = (theme: string) => ['theme', ...(themes[theme] ?? [])].join(' ')

/** Lets a development host change the theme while it runs. The delivered pages use the fixed one. */
export function ThemeProvider({ theme = 'vanilla', children }: ThemeProviderProps) {
  const root = useRef<HTMLDivElement>(null)
  const [current, setCurrent] = useState(theme)
  const value = useMemo(() => ({ theme: current, onSetTheme: setCurrent }), [current])

  useEffect(() => {
    setCurrent(theme)
    const colors = palettes[theme] ?? {}
    for (const name of Object.keys(colors))
      root.current?.style.setProperty(`--${name}`, colors[name])
  }, [theme])

  return (
    <InteractiveThemeProvider value={value}>
      <div ref={root} className={classNameOf('vanilla')}>
        <div className={classNameOf(current)}>{children}</div>
      </div>
    </InteractiveThemeProvider>
  )
}
