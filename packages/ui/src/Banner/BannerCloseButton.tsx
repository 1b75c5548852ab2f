/*
 * Draws the cross at the end of a closable banner, with the legend and narration of the title
 * bar's close button.
 */
import { useLocalization } from '@pallix/localization'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { IconCross, IconCrossWhite } from '@pallix/ui-icons'
import { NavigationButton } from '@pallix/ui-primitive'
import styles from './Banner.module.css'

interface BannerCloseButtonProps {
  role?: InheritableRole
  onClick: () => void
}

export function BannerCloseButton({ role = 'inherit', onClick }: BannerCloseButtonProps) {
  const { t } = useLocalization('TitleBar.Buttons.Close')
  // The icon follows the role's name, so `inherit` gets the white cross even inside a `noticeTint`
  // banner.
  return (
    <NavigationButton
      role={role}
      className={styles.closeButton}
      inputLegend={t('.inputLegend')}
      narrationText={t('.narration')}
      onClick={onClick}
    >
      {role === 'noticeTint' ? <IconCross /> : <IconCrossWhite />}
    </NavigationButton>
  )
}
