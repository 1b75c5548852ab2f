import { useLocalization } from '@vanilla/engine'
import type { PackTabProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

/** What the world does differently. */
export function BehaviorPacksTab(props: PackTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return (
    <WorldSettingsTabContainer
      {...props}
      nestedRoutes
      narrationText={t('.behaviorPacksTabLabel')}
    />
  )
}
