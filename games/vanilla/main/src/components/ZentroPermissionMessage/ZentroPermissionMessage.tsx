/*
 * Shows an empty-state message in a scroll view, with a single button that opens the help page
 * about parent permissions. The `variant` decides the picture and the body text, while the title
 * and the button stay the same for both.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { WebBrowserLink } from '@vanilla/engine'
import { useOpenLink } from '../../hooks'
import { onlineSafetyArts, useMessageArt } from '../messageArt'

export interface ZentroPermissionMessageProps {
  /** "parental" is for children, whose parents must change the settings. */
  variant: 'parental' | 'online'
}

/** Tells players whose settings forbid multiplayer where they can change that. */
export function ZentroPermissionMessage({ variant }: ZentroPermissionMessageProps) {
  const { t } = useLocalization('PlayScreen.zentroPermissionMessage')
  const isParental = variant === 'parental'
  // `variant` is also the key into `onlineSafetyArts`, so each variant needs a scene of that name
  // there.
  const art = useMessageArt(onlineSafetyArts[variant])
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  // The array stays the same object until the translation or the link handler changes, so other
  // renders don't pass new buttons on.
  const buttons = useMemo(() => {
    const text = t('.helpButton')
    return [{ text, inputLegend: text, imgSrc: IconExternalLink.imgSrc, onClick: openHelp }]
  }, [t, openHelp])
  return (
    <ScrollView floating flexShrinkWrapper>
      <Spacing size={2} />
      <EmptyStateMessage
        title={t('.title')}
        text={t(isParental ? '.parentalText' : '.text')}
        buttons={buttons}
        {...art}
      />
    </ScrollView>
  )
}
