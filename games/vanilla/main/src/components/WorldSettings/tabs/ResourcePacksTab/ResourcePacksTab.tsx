import { useLocalization } from '@vanilla/engine'
import type { PackTabProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

/** What the world looks and sounds like. */
export function ResourcePacksTab(props: PackTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return (
    <WorldSettingsTabContainer
      {...props}
      nestedRoutes
      narrationText={t('.resourcePacksTabLabel')}
    />
  )
}
