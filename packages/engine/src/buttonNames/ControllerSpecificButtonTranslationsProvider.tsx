/*
 * Translates the button and key names and hands them, as a facet in a context, to everything
 * below.
 */
import { useMemo, type ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { controllerSpecificButtonTranslationsContext } from '@pallix/ui-primitive'
import { useFacetWrap } from '@pallix/vessa'
import { buildButtonTranslations } from './buildButtonTranslations'

/** Lets narration name each button as the player's own controller or keyboard labels it. */
export function ControllerSpecificButtonTranslationsProvider({
  children,
}: {
  children?: ReactNode
}) {
  const { t } = useLocalization('ControllerSpecificButtonNarration')
  // The memo spares later renders 278 translations, 41 buttons × 5 controllers + 73 keys, for as
  // long as `t` stays the same.
  const names = useFacetWrap(useMemo(() => buildButtonTranslations(t), [t]))
  return (
    <controllerSpecificButtonTranslationsContext.Provider value={names}>
      {children}
    </controllerSpecificButtonTranslationsContext.Provider>
  )
}
