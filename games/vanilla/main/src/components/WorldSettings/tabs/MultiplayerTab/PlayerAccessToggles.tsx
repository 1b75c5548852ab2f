/*
 * Renders three access toggles bound to the playerAccess setting. The same multiplayer data also
 * tells whether platform access is supported, and that flag changes nothing but the title. When
 * the toggles are disabled is up to the caller.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { Toggles } from '@pallix/ui'
import { useFacetUnwrap } from '@pallix/vessa'
import { PlayerAccess, useLocalization } from '@vanilla/engine'
import { useMemo } from 'react'
import { useSetting } from '../../useSetting'
import type { MultiplayerSettingProps } from './props'

/** Who may join over the network of the account. */
export function PlayerAccessToggles({ multiplayer, disabled }: MultiplayerSettingProps) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const [access, setAccess] = useSetting(multiplayer, 'playerAccess')
  const [hasPlatformAccess] = useSetting(multiplayer, 'platformPlayerAccessSupported')
  // A flag that has no value yet is not true, so the general title shows until support is known.
  const isOneOfTwo = useFacetUnwrap(hasPlatformAccess) === true
  // Depends on the translator alone, so the array keeps its identity between renders. Unlike the
  // platform toggles, this list offers INVITED whatever the settings say.
  const options = useMemo(
    () => [
      {
        value: PlayerAccess.INVITED,
        label: t('.playerAccessInvitedLabel'),
        description: t('.playerAccessInvitedDescription'),
      },
      {
        value: PlayerAccess.FRIENDS,
        label: t('.playerAccessFriendsLabel'),
        description: t('.playerAccessFriendsDescription'),
      },
      {
        value: PlayerAccess.FRIENDS_OF_FRIENDS,
        label: t('.playerAccessFriendsOfFriendsLabel'),
        description: t('.playerAccessFriendsOfFriendsDescription'),
      },
    ],
    [t],
  )
  return (
    <Toggles
      title={t(isOneOfTwo ? '.halvernPlayerAccessTitle' : '.playerAccessTitle')}
      options={options}
      value={access}
      onChange={setAccess}
      disabled={disabled}
      disabledNarrationSuffix={t('.multiplayerSettingsDisabledNarrationHint')}
      wrapToggleText
      onMountComplete={useNotifyMountComplete()}
    />
  )
}
