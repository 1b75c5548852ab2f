import { useMemo } from 'react'
import {
  generateLocKey,
  useLocalizationContext,
  type FormatDate,
  type TranslateKey,
} from '@pallix/localization'
import { useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { isTuviBuildSelector } from '../buildSettings'

export interface UseEditionLocalization {
  /** Takes keys relative to the namespace, with their leading dot. */
  t: TranslateKey
  /** The game's way of writing a date, itself and not in a record as in the kit's hook. */
  f: FormatDate
}

/**
 * The texts of one component, in the words of the schools edition where that has its own. Components
 * that speak alike in every edition take the hook of the same name from `@pallix/localization`.
 */
export function useLocalization(namespace: string): UseEditionLocalization {
  const { translationPrefix, translate, formatDate } = useLocalizationContext()
  const isTuviBuild = useFacetUnwrap(useSharedFacet(isTuviBuildSelector)) === true
  return useMemo(
    () => ({
      t: (key, parameters) => {
        const completeKey = generateLocKey(translationPrefix, namespace, key)
        if (isTuviBuild) {
          const editionKey = `${completeKey}.tuvi`
          const editionText = translate(editionKey, parameters) ?? editionKey
          // The game answers with the key itself when it has no text for it.
          if (editionText !== editionKey) return editionText
        }
        return translate(completeKey, parameters) ?? completeKey
      },
      f: formatDate,
    }),
    [translationPrefix, namespace, translate, formatDate, isTuviBuild],
  )
}
