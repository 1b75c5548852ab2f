/*
 * Renders a toggle for each of three permission levels, bound to the playerPermissions setting.
 * The options are built from a small table, which supplies the value, the texts and three icons
 * for each level. Their narration also depends on whether the operator level is the sole reason
 * that achievements are off.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { Toggles } from '@pallix/ui'
import { useFacetMemo } from '@pallix/vessa'
import { PlayerPermissions, useLocalization } from '@vanilla/engine'
import { useSetting } from '../../useSetting'
import type { MultiplayerSettingProps, MultiplayerTabProps } from './props'
import { PlayerPermissionIcon } from './PlayerPermissionIcon'
import { useIsOperatorOnlyReason } from './useIsOperatorOnlyReason'

/**
 * The names become part of translation keys, so they have to match them: 'Member' leads to
 * '.playerPermissionsMemberLabel'. The order here is the order of the options.
 */
const levels = [
  [PlayerPermissions.VISITOR, 'Visitor'],
  [PlayerPermissions.MEMBER, 'Member'],
  [PlayerPermissions.OPERATOR, 'Operator'],
] as const

/** What those who join may do. */
export function PlayerPermissionsToggles({
  multiplayer,
  disabled,
  achievementsDisabledMessages,
}: MultiplayerSettingProps & Pick<MultiplayerTabProps, 'achievementsDisabledMessages'>) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  const [permissions, setPermissions] = useSetting(multiplayer, 'playerPermissions')
  // OPERATOR is read out as disabling achievements. The other two levels are read out as enabling
  // them only while OPERATOR is set and exactly one reason is listed; with two reasons, the other
  // one would remain after the change.
  const options = useFacetMemo(
    (isOnlyReason) =>
      levels.map(([level, name]) => ({
        value: level,
        label: t(`.playerPermissions${name}Label`),
        description: t(`.playerPermissions${name}Description`),
        icons: {
          selected: <PlayerPermissionIcon type={level} status="selected" />,
          unselected: <PlayerPermissionIcon type={level} status="unselected" />,
          disabled: <PlayerPermissionIcon type={level} status="disabled" />,
        },
        narrationSuffix:
          level === PlayerPermissions.OPERATOR
            ? tAll('.narrationSuffixDisablesAchievements')
            : isOnlyReason
              ? tAll('.narrationSuffixEnablesAchievements')
              : undefined,
      })),
    [t, tAll],
    [useIsOperatorOnlyReason({ multiplayerData: multiplayer, achievementsDisabledMessages })],
  )
  return (
    <Toggles
      title={t('.playerPermissionsTitle')}
      options={options}
      value={permissions}
      onChange={setPermissions}
      disabled={disabled}
      disabledNarrationSuffix={t('.multiplayerSettingsDisabledNarrationHint')}
      onMountComplete={useNotifyMountComplete()}
    />
  )
}
