/*
 * Fills the place of the screenshots with a message, a picture and a button that opens a help
 * page, or with nothing, depending on the error type.
 */
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { WebBrowserLink } from '@vanilla/engine'
import { useMemo } from 'react'
import { useOpenLink } from '../../hooks'
import small from '../../images/gallery/empty-gallery-small.png'
import large from '../../images/gallery/empty-gallery.png'
import { useMessageArt } from '../messageArt'

export enum ScreenshotGalleryErrorTypes {
  /**
   * Renders nothing, as does any value other than EmptyGallery.
   */
  NoError = 0,
  EmptyGallery = 1,
}

export interface ScreenshotGalleryErrorProps {
  errorType: ScreenshotGalleryErrorTypes
}

/** Stands in place of the screenshots. */
export const ScreenshotGalleryError = ({ errorType }: ScreenshotGalleryErrorProps) =>
  errorType === ScreenshotGalleryErrorTypes.EmptyGallery ? <EmptyGallery /> : null

/**
 * A component of its own, so that its hooks run only while the message is shown and the choice
 * above can return null without calling any.
 */
function EmptyGallery() {
  const { t } = useLocalization('ScreenshotGalleryError')
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  return (
    <EmptyStateMessage
      title={t('.emptyGalleryTitle')}
      text={t('.emptyGalleryMessage')}
      buttons={useMemo(
        () => [{ text: t('.learnMore'), variant: 'primary' as const, onClick: openHelp }],
        [t, openHelp],
      )}
      {...useMessageArt({ large, small, format: 'wide' })}
    />
  )
}
