/*
 * Shows an empty state with a help button where online safety settings stop a player from adding
 * friends. One flag picks the text and the picture together, so a parental message also gets the
 * parental art. The tracking events beside it report rendering as completed at once, since nothing
 * here waits for data.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { WebBrowserLink } from '@vanilla/engine'
import { useOpenLink } from '../../hooks'
import { onlineSafetyArts, useMessageArt } from '../messageArt'

export interface AddFriendsOnlineSafetyProps {
  /** It is a parent who has to change the settings. */
  isParental?: boolean
  /**
   * Goes to the message and to the choice of its art alike, so that both follow the same layout.
   */
  borderless?: boolean
}

/** Tells players without friends that their settings keep them from adding any. */
export function AddFriendsOnlineSafety({
  isParental = false,
  borderless = false,
}: AddFriendsOnlineSafetyProps) {
  const { t } = useLocalization('FriendsDrawer.AddFriendsOnlineSafety')
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  // Keeps the same array between renders until the translation or the link handler changes.
  const buttons = useMemo(
    () => [{ text: t('.helpButton'), imgSrc: IconExternalLink.imgSrc, onClick: openHelp }],
    [t, openHelp],
  )
  return (
    <>
      <EmptyStateMessage
        title={t('.title')}
        text={t(isParental ? '.textParental' : '.text')}
        buttons={buttons}
        borderless={borderless}
        {...useMessageArt(
          isParental ? onlineSafetyArts.parental : onlineSafetyArts.online,
          borderless,
        )}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}
