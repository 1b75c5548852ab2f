import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { useOptOut } from '@vanilla/ui'
import picture from '../../images/friendsDrawer/under-construction.png'
import styles from './FriendsDrawer.module.css'

/** Stands in for friends where this drawer has none yet, and leads to the older screen that has. */
export function UnderConstruction() {
  const { t } = useLocalization('FriendsDrawer')
  const optOut = useOptOut('friends')
  const buttons = useMemo(
    () => [
      {
        text: t('.emptyStateButtonLabel'),
        inputLegend: t('.emptyStateButtonInputLegend'),
        onClick: optOut,
      },
    ],
    [t, optOut],
  )
  return (
    <EmptyStateMessage
      borderless
      title={t('.emptyStateTitle')}
      text={t('.emptyStateBody')}
      imgSrc={picture}
      imgClass={styles.scene}
      buttons={buttons}
    />
  )
}
