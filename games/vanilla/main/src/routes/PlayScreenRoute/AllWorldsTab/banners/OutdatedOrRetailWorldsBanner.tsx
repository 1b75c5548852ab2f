/*
 * Shows a notice with a link to the storage settings. Closing is left to the caller, and following
 * the link does not call onClose, so the notice is not silenced by it.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { storageSettingsPath } from '../../../../helper/paths'

export interface OutdatedOrRetailWorldsBannerProps {
  /**
   * Part of the translation key: 'previewPS5' looks up '.previewPS5.text'. A new variant therefore
   * needs a text under its own name.
   */
  variant: 'retail' | 'preview' | 'previewPS5'
  onClose: () => void
}

/** Says that worlds of another version of the game may be missing from the list. */
export function OutdatedOrRetailWorldsBanner({
  variant,
  onClose,
}: OutdatedOrRetailWorldsBannerProps) {
  const { t } = useLocalization('PlayScreen.outdatedOrRetailWorldsBanner')
  const { push } = useRouterAPI()
  return (
    <Banner role="informative" onClose={onClose}>
      <Banner.Text>{t(`.${variant}.text`)}</Banner.Text>
      <Spacing size={1} />
      <Banner.Link onClick={() => push(storageSettingsPath)}>{t('.link')}</Banner.Link>
    </Banner>
  )
}
