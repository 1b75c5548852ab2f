/*
 * Shows the access toggles for the platform's own network, with wording and choices that depend on
 * the platform. The settings facet supplies the value and the platform facet the prefix of the
 * translation keys, and the options are worked out again when either changes. The option builder
 * is a plain function of settings, platform and translator, so it can be called without rendering
 * anything.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import type { TranslateKey } from '@pallix/localization'
import { Toggles } from '@pallix/ui'
import { NO_VALUE, useFacetMap, useFacetMemo, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { PlayerAccess, useLocalization, type MultiplayerWorldSettings } from '@vanilla/engine'
import { useSetting } from '../../useSetting'
import type { MultiplayerSettingProps } from './props'

/** Who may join over the console's own network. */
export function PlatformPlayerAccessToggles({
  multiplayer,
  disabled,
  platform,
}: MultiplayerSettingProps & { platform: Facet<Platform> }) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const [access, setAccess] = useSetting(multiplayer, 'platformPlayerAccess')
  // The title takes a plain string, so the platform is unwrapped here; until it has a value, the
  // general title stands in. On a PlayStation platform the key becomes
  // '.playstationPlayerAccessTitle'.
  const knownPlatform = useFacetUnwrap(platform)
  return (
    <Toggles
      title={t(
        knownPlatform === NO_VALUE ? '.playerAccessTitle' : `.${getTextPrefix(knownPlatform)}Title`,
      )}
      options={useFacetMemo(
        (multiplayer, platform) => getPlatformPlayerAccessToggleOptions(multiplayer, platform, t),
        [t],
        [multiplayer, platform],
      )}
      value={access}
      onChange={setAccess}
      disabled={useFacetMap(
        ({ platformPlayerAccessEnabled }, isDisabled) => !platformPlayerAccessEnabled || isDisabled,
        [],
        [multiplayer, disabled],
      )}
      wrapToggleText
      onMountComplete={useNotifyMountComplete()}
    />
  )
}

/** What the keys begin with: consoles have names of their own for their networks. */
const getTextPrefix = (platform: Platform) => {
  if (isNintendoPlatform(platform)) return 'nintendoPlayerAccess'
  return isPlaystationPlatform(platform) ? 'playstationPlayerAccess' : 'playerAccess'
}

export function getPlatformPlayerAccessToggleOptions(
  { platformPlayerInviteAccessSupported }: MultiplayerWorldSettings,
  platform: Platform,
  t: TranslateKey,
) {
  const prefix = getTextPrefix(platform)
  const friends = [
    {
      value: PlayerAccess.FRIENDS,
      label: t('.playerAccessFriendsLabel'),
      description: t(`.${prefix}FriendsDescription`),
    },
    {
      value: PlayerAccess.FRIENDS_OF_FRIENDS,
      label: t('.playerAccessFriendsOfFriendsLabel'),
      description: t(`.${prefix}FriendsOfFriendsDescription`),
    },
  ]
  // INVITED needs both the support flag and the general prefix. On Nintendo or PlayStation the
  // list stays at two entries even when invites are supported; elsewhere it then has three, with
  // INVITED first.
  if (!platformPlayerInviteAccessSupported || prefix !== 'playerAccess') return friends
  return [
    {
      value: PlayerAccess.INVITED,
      label: t('.playerAccessInvitedLabel'),
      description: t('.playerAccessInvitedDescription'),
    },
    ...friends,
  ]
}
