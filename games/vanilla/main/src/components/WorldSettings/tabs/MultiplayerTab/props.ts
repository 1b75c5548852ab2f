import type { Facet } from '@pallix/vessa'
import type { NoticeProps, WorldSettingsProps } from '../../props'

export type MultiplayerTabProps = NoticeProps &
  Pick<WorldSettingsProps, 'multiplayerData' | 'worldPacks' | 'onDeactivatePack'>

/** Something that counts only while others can join. */
export interface MultiplayerSettingProps {
  multiplayer: MultiplayerTabProps['multiplayerData']
  disabled: Facet<boolean>
}
