import { useLocalization } from '@vanilla/engine'
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type AdvancedTabProps = NoticeProps &
  HardcoreProps &
  Pick<
    WorldSettingsProps,
    'advancedData' | 'cheatsData' | 'isUsingTemplate' | 'onSeedValueChange' | 'isSeedChangeLocked'
  >

/** How the world is made, and its finer rules. */
export function AdvancedTab(props: AdvancedTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.advancedTabLabel')} />
}
