import { useMemo } from 'react'
import { generateLocKey } from './generateLocKey'
import { useLocalizationContext, type FormatDate } from './LocalizationProvider'

/** Gives the text for a key; for a key without a text the complete key, so that the gap shows. */
export type TranslateKey = (key: string, parameters?: string[]) => string

export interface UseLocalization {
  /** Takes keys relative to the namespace, with their leading dot. */
  t: TranslateKey
  f: { formatDate: FormatDate }
}

/**
 * The texts of one component. The result changes only with the language: name `t` as a dependency.
 *
 * A game may have a hook of the same name, for texts that differ between its editions.
 */
export function useLocalization(namespace: string): UseLocalization {
  const { translationPrefix, translate, formatDate } = useLocalizationContext()
  return useMemo(
    () => ({
      t: (key, parameters) => {
        const completeKey = generateLocKey(translationPrefix, namespace, key)
        return translate(completeKey, parameters) ?? completeKey
      },
      f: { formatDate },
    }),
    [translationPrefix, namespace, translate, formatDate],
  )
}
