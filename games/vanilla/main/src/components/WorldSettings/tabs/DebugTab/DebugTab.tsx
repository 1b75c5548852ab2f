import type { NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'

export type DebugTabProps = NoticeProps &
  Pick<WorldSettingsProps, 'onExportTemplate' | 'onClearPlayerData'>

/** For those who develop the game. */
export function DebugTab(props: DebugTabProps) {
  return <WorldSettingsTabContainer {...props} narrationText="Debug" />
}
