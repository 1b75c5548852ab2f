import { useLocalization } from '@vanilla/engine'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type MultiplayerTabProps = NoticeProps &
  Pick<WorldSettingsProps, 'multiplayerData' | 'worldPacks' | 'onDeactivatePack'>

/** Who may join the world, and what they may do there. */
export function MultiplayerTab(props: MultiplayerTabProps) {
  const { t } = useLocalization('CreateNewWorldSideMenu')
  return <WorldSettingsTabContainer {...props} narrationText={t('.multiplayerTabLabel')} />
}
