import { useLocalization } from '@vanilla/engine'
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type CheatsTabProps = NoticeProps & HardcoreProps & Pick<WorldSettingsProps, 'cheatsData'>

/** What makes a world easier, and switches off achievements. */
export function CheatsTab(props: CheatsTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.cheatsTabLabel')} />
}
