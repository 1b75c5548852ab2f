import { createContext, useContext, useMemo, type ReactNode } from 'react'
import { isRtlLocale } from './isRtlLocale'

/** The game's text for a complete key, or nothing. The game puts the parameters in, by position. */
export type Translate = (key: string, parameters?: string[]) => string | null | undefined

/** The game's way of writing a date, given in seconds since the epoch. */
export type FormatDate = (seconds: number) => string

export interface Localization {
  /** First word of every key. */
  translationPrefix: string
  translate: Translate
  formatDate: FormatDate
  /** The game's name for the locale, such as "en_US". */
  locale: string
  /** Whether the locale's language is written right to left. */
  isRtl: boolean
}

const localizationContext = createContext<Localization>({
  translationPrefix: 'hbui',
  translate: (key) => key,
  formatDate: String,
  locale: 'en-US',
  isRtl: false,
})

export interface LocalizationProviderProps extends Omit<Localization, 'isRtl'> {
  children?: ReactNode
}

export function LocalizationProvider({
  translationPrefix,
  translate,
  formatDate,
  locale,
  children,
}: LocalizationProviderProps) {
  const isRtl = useMemo(() => isRtlLocale(locale), [locale])
  const localization = useMemo(
    () => ({ translationPrefix, translate, formatDate, locale, isRtl }),
    [translationPrefix, translate, formatDate, locale, isRtl],
  )
  return (
    <localizationContext.Provider value={localization}>{children}</localizationContext.Provider>
  )
}

/** Everything at once, for hooks that build their own way of translating. */
export function useLocalizationContext(): Localization {
  return useContext(localizationContext)
}
