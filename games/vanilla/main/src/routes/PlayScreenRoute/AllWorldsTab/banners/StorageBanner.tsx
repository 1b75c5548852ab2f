/*
 * Shows a text and a link to the storage settings, both already translated by the caller.
 * Following the link does not call onClose.
 */
import { useRouterAPI } from '@pallix/router'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { storageSettingsPath } from '../../../../helper/paths'

export interface StorageBannerProps {
  text: FacetProp<string>
  link: FacetProp<string>
  /**
   * Without it, closing falls back to doNothing, and the banner stays until its parent removes it.
   */
  onClose?: () => void
}

/** Says that worlds may lie on another storage. */
export function StorageBanner({ text, link, onClose = doNothing }: StorageBannerProps) {
  const { push } = useRouterAPI()
  return (
    <Banner role="neutral100" onClose={onClose}>
      <Banner.Text>{text}</Banner.Text>
      <Spacing size={1} />
      <Banner.Link onClick={() => push(storageSettingsPath)}>{link}</Banner.Link>
    </Banner>
  )
}

const doNothing = () => {}
