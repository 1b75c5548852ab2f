import { useMemo, type ReactNode } from 'react'
import { LocalizationProvider, type Translate } from '@pallix/localization'
import { NO_VALUE, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { localeFacetSelector } from './facets'

/** Draws nothing until the game has told its language. */
export function LocalizationEngineProvider({ children }: { children?: ReactNode }) {
  const game = useFacetUnwrap(useSharedFacet(localeFacetSelector))
  // New with every value of the facet, so that texts made with it are made again.
  const translate = useMemo(
    (): Translate => (key, parameters) => {
      if (game === NO_VALUE) return key
      return parameters ? game.translateWithParameters(key, parameters) : game.translate(key)
    },
    [game],
  )

  if (game === NO_VALUE) return null
  return (
    <LocalizationProvider
      translationPrefix="hbui"
      locale={game.locale}
      translate={translate}
      formatDate={game.formatDate}
    >
      {children}
    </LocalizationProvider>
  )
}
