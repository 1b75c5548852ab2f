import { useEffect } from 'react'

const latin = 'Noto Sans'
const japanese = 'Noto Sans JP'
const korean = 'Noto Sans KR'
const simplified = 'Noto Sans SC'
const traditional = 'Noto Sans TC'
const arabic = 'Noto Sans AR'
const fallbacks = ['Noto Sans Mongolian', 'Noto Sans Syriac', 'Noto Sans TamilSupplement']

const defaultOrder = [latin, simplified, traditional, japanese, korean, arabic]

/** The first pattern that fits a locale code gives its order. */
const orders: [locale: RegExp, families: string[]][] = [
  [/^ja/, [japanese, traditional, simplified, korean, latin]],
  [/^zh_TW$/, [traditional, simplified, japanese, korean, latin]],
  [/^zh_CN$/, [simplified, traditional, japanese, korean, latin]],
  [/^ko/, [korean, traditional, simplified, japanese, latin]],
  [/^ar_/, [arabic, latin, korean, traditional, simplified, japanese]],
]

/**
 * The font families in the order that suits a language: Chinese, Japanese and Korean fonts share
 * characters (the full stop among them) and draw them differently.
 */
export function getLocaleSpecificFonts(locale: string): string[] {
  const [, families = defaultOrder] = orders.find(([pattern]) => pattern.test(locale)) ?? []
  return [...families, ...fallbacks]
}

export function useLocaleSpecificFonts(locale: string) {
  useEffect(() => {
    const families = getLocaleSpecificFonts(locale).join(',')
    document.body.style.setProperty('--localeSpecificNotoSansFonts', families)
  }, [locale])
}
