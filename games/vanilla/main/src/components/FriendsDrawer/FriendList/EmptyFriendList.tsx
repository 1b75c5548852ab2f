/*
 * Shows a caption, a picture and the button for finding players, in place of a list with nobody in
 * it. The caption serves twice, as visible text and as the text of the narration context around
 * the whole block. The screen id is only handed on to the button, which needs it for its
 * telemetry.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { Typography } from '@pallix/ui'
import { Image, Spacing } from '@pallix/ui-primitive'
import { MinimalistDesignPreview } from '@vanilla/ui'
import picture from '../../../images/friends/no-friends.png'
import { AddFriendsButton, type AddFriendsButtonProps } from './AddFriendsButton'
import styles from './FriendList.module.css'

/** For players who have no friends yet. */
export function EmptyFriendList({ screenAnalyticsId }: AddFriendsButtonProps) {
  const { t } = useLocalization('EmptyFriendList')
  return (
    <NarrationContext text={t('.noFriendsCaption')}>
      <MinimalistDesignPreview tab="friends" borderless transparent />
      <div className={styles.empty}>
        <Typography type="body" align="center">
          {t('.noFriendsCaption')}
        </Typography>
        <Spacing size={4} />
        <Image src={picture} className={styles.picture} imageRendering="pixelated" />
        <Spacing size={4} />
        <AddFriendsButton screenAnalyticsId={screenAnalyticsId} />
      </div>
    </NarrationContext>
  )
}
