/*
 * Translates keys that are already complete, so neither prefix nor namespace is put before them.
 */
import { useMemo } from 'react'
import { useLocalizationContext, type FormatDate } from './LocalizationProvider'
import type { TranslateKey } from './useLocalization'

export interface UseLocalizationGlobal {
  /** Takes complete keys, as they come inside the game's data. */
  gt: TranslateKey
  f: { formatDate: FormatDate }
}

export function useLocalizationGlobal(): UseLocalizationGlobal {
  const { translate, formatDate } = useLocalizationContext()
  return useMemo(
    () => ({
      // An empty text is kept; only null or undefined gives the key.
      gt: (key, parameters) => translate(key, parameters) ?? key,
      f: { formatDate },
    }),
    [translate, formatDate],
  )
}
