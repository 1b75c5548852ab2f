/*
 * Props of the advanced tab: notices, hardcore state and five members of the world settings.
 */
import type { HardcoreProps, NoticeProps, WorldSettingsProps } from '../../props'

export type AdvancedTabProps = NoticeProps &
  HardcoreProps &
  Pick<
    WorldSettingsProps,
    'advancedData' | 'cheatsData' | 'isUsingTemplate' | 'onSeedValueChange' | 'isSeedChangeLocked'
  >
