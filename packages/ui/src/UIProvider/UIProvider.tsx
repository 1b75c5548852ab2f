import { ScalingProvider } from '@pallix/scaling'
import { ThemeProvider } from '@pallix/themes'
import { useLangDirection } from '@pallix/ui-hooks'
import { ScreenAnimationEnabledProvider } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { noop } from 'es-toolkit'
import { useLocaleSpecificFonts } from './localeFonts'
import './page.css'

export interface UIProviderProps {
  children?: ReactNode
  /** In quarter steps: 4 is 100 %. */
  guiScale: Facet<number>
  /** Called each time a new scale stands on the page. */
  onGuiScaleApplied?: () => void
  screenAnimationEnabled: Facet<boolean>
  isRtl?: boolean
  /** The game's locale code, such as "ja_JP". */
  locale: string
}

/** What holds for a whole page: text direction, fonts of the language, theme and scale. */
export function UIProvider({
  children,
  guiScale,
  onGuiScaleApplied = noop,
  screenAnimationEnabled,
  isRtl = false,
  locale,
}: UIProviderProps) {
  useLangDirection(isRtl)
  useLocaleSpecificFonts(locale)
  return (
    <ScreenAnimationEnabledProvider value={screenAnimationEnabled}>
      <ThemeProvider>
        <ScalingProvider guiScale={guiScale} onGuiScaleApplied={onGuiScaleApplied}>
          {children}
        </ScalingProvider>
      </ThemeProvider>
    </ScreenAnimationEnabledProvider>
  )
}
