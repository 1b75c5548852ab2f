/*
 * Shows a tinted banner with a warning icon and one translated line; it takes no props, so whoever
 * mounts it decides when the list counts as cut.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticColorValues } from '@pallix/semantic-tokens'
import { Banner } from '@pallix/ui'
import { Icon } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import styles from './StoriesMessages.module.css'

/** Tells that a list of members has been cut. */
export function MaxMembersBanner() {
  const { t } = useLocalization('VantalsStories')
  // The same role as the banner's, to keep icon and banner matching.
  const { text } = useSemanticColorValues('noticeTint')
  return (
    <Banner role="noticeTint">
      <div className={styles.warning}>
        <Icon.Warning color={text.regular.default} />
      </div>
      <Spacing size={1} />
      <Banner.Text>{t('.members.warning')}</Banner.Text>
    </Banner>
  )
}
