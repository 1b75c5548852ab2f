/*
 * Shows used and total space as text and as a coloured bar, beside a button to the storage
 * settings. Everything shown about the space derives from the shared device information, so it
 * follows changes there. The fullness worked out first drives both the tag and the colour of the
 * bar.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColorValues, type InheritableRole } from '@pallix/semantic-tokens'
import { ProgressBar, Tag, Typography } from '@pallix/ui'
import { IconSettings } from '@pallix/ui-icons'
import { Panel } from '@pallix/ui-internal'
import { NavigationButton, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { storageSettingsPath } from '../../../../helper/paths'
import { useFormatBytes } from '../../../../hooks'
import styles from './StorageIndicator.module.css'

export interface StorageIndicatorProps {
  /**
   * Goes to the settings button, the place of that button in the focus grid.
   */
  gamepadIndex: number
  role?: InheritableRole
}

/** How full the device is, and the way to make room. */
export function StorageIndicator({ gamepadIndex, role = 'inherit' }: StorageIndicatorProps) {
  const { t } = useLocalization('StorageIndicator')
  const { push } = useRouterAPI()
  const formatBytes = useFormatBytes()
  const colors = useSemanticColorValues()
  const device = useSharedFacet(deviceInformationFacet)
  // Full if the device says so, if no size is known, or if the used space reaches the size. A size
  // of 0 thus counts as full even when isStorageFull is false.
  const isFull = useFacetMap(
    ({ isStorageFull, storageSize, storageUsed }) =>
      isStorageFull || storageSize <= 0 || storageUsed >= storageSize,
    [],
    [device],
  )
  const space = useFacetMap(
    ({ storageUsed, storageSize }) =>
      t('.storageSpace', [formatBytes(storageUsed), formatBytes(storageSize)]),
    [t, formatBytes],
    [device],
  )
  // The order matters: a device that is both low and full gets the destructive colour. Each colour
  // of the theme has a CSS variable to fall back on when it is not set.
  const color = useFacetMap(
    ({ isStorageLow }, isFull) => {
      if (isFull) return colors.destructive.background.default ?? 'var(--red50)'
      if (isStorageLow) return colors.notice.background.default ?? 'var(--orange20)'
      return colors.success.background.default ?? 'var(--green50)'
    },
    [colors],
    [device, isFull],
  )
  // The bar takes a share from 0 to 1, not a number up to 100: 1024 used of 4096 gives 0.25. A
  // size of 0 is not divided by but gives 1, a filled bar that agrees with the tag.
  return (
    <Panel role={role} compact border>
      <div className={styles.indicator}>
        <div className={styles.space}>
          <div className={styles.size}>
            <Typography type="secondaryButton">{space}</Typography>
            <Mount when={isFull}>
              <Spacing size={2} />
              <Tag role="destructiveTint">{t('.fullStorageTag')}</Tag>
            </Mount>
          </div>
          <Spacing size={3} />
          <ProgressBar
            percentage={useFacetMap(
              ({ storageUsed, storageSize }) => (storageSize > 0 ? storageUsed / storageSize : 1),
              [],
              [device],
            )}
            fillColor={color}
          />
        </div>
        <NavigationButton
          role={role}
          className={styles.settings}
          focusGridIndex={gamepadIndex}
          inputLegend={t('.settings')}
          narrationText={t('.settings')}
          onClick={() => push(storageSettingsPath)}
        >
          <IconSettings />
          <Spacing size={1} />
          <Typography type="captionTiny">{t('.settings')}</Typography>
        </NavigationButton>
      </div>
    </Panel>
  )
}
