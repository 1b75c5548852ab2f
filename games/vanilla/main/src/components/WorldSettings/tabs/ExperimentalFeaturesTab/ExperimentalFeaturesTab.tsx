import { useLocalization } from '@vanilla/engine'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type ExperimentalFeaturesTabProps = NoticeProps & Pick<WorldSettingsProps, 'experimentsData'>

/** What the game still tries out. */
export function ExperimentalFeaturesTab(props: ExperimentalFeaturesTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.experimentalFeaturesTabLabel')} />
}
