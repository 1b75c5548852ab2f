import type { Facet } from '@pallix/vessa'
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'

export type CheatsTabProps = NoticeProps & HardcoreProps & Pick<WorldSettingsProps, 'cheatsData'>

/** A setting that only a world with cheats lets players change. */
export interface CheatSettingProps extends Pick<CheatsTabProps, 'cheatsData' | 'isHardcoreMode'> {
  disabled: Facet<boolean>
}
