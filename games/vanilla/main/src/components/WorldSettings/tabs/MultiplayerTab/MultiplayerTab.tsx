/*
 * Shows the multiplayer switch and, below it, the settings for who can join and what they may do.
 * All of these take the same multiplayerData facet and one disabled facet derived from it, so
 * turning the switch off disables them but leaves them in sight. Which of them are there at all
 * depends on the platform, the build and the account, as worked out in useNetworks. The warning
 * state is passed up to the container, which deals with it.
 */
import { DeferredMount, DeferredMountWithCallback } from '@pallix/deferred-mount'
import { isNintendoPlatform, isPlaystationPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { SectionHeader, Switch } from '@pallix/ui'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isTuviBuildSelector, useLocalization, userAccountFacet } from '@vanilla/engine'
import { isMultiplayerOn } from '../../multiplayer'
import { useSetting } from '../../useSetting'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { HVALogin } from './HVALogin'
import { MultiplayerSwitch } from './MultiplayerSwitch'
import { PlatformPlayerAccessToggles } from './PlatformPlayerAccessToggles'
import { PlayerAccessToggles } from './PlayerAccessToggles'
import { PlayerPermissionsToggles } from './PlayerPermissionsToggles'
import type { MultiplayerSettingProps, MultiplayerTabProps } from './props'

/** Who may join the world, and what they may do there. */
export function MultiplayerTab(props: MultiplayerTabProps) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  const { t: tMenu } = useLocalization('CreateNewWorldSideMenu')
  const { multiplayerData, achievementsDisabledMessages } = props
  // Only the value of the pair is needed here and in the next line; neither setting is changed on
  // this tab's level.
  const [warningState] = useSetting(multiplayerData, 'generalWarningState')
  const [hasPlatformAccess] = useSetting(multiplayerData, 'platformPlayerAccessSupported')
  const { platform, showSignIn, showPlayerAccess, showLan } = useNetworks()
  // Stays a facet, so the settings react to the switch without a new render of the tab.
  const disabled = useFacetMap(
    (multiplayer) => !isMultiplayerOn(multiplayer),
    [],
    [multiplayerData],
  )
  // Spread into every setting below the switch. A new one should get it too, or it would stay
  // usable with multiplayer off.
  const common = { multiplayer: multiplayerData, disabled }

  // The switch stands outside the narration context, which gives the heading only to the settings
  // that depend on it. The components with toggles are in DeferredMountWithCallback, the others in
  // the plain one.
  return (
    <WorldSettingsTabContainer
      {...props}
      narrationText={tMenu('.multiplayerTabLabel')}
      multiplayerWarningState={warningState}
    >
      <DeferredMount>
        <MultiplayerSwitch
          multiplayerData={multiplayerData}
          worldPacks={props.worldPacks}
          achievementsDisabledMessages={achievementsDisabledMessages}
          onDeactivatePack={props.onDeactivatePack}
        />
      </DeferredMount>
      <NarrationContext
        text={joinNarration(t('.settingsTitle'), t('.narrationComponentTypeSectionHeader'))}
      >
        <DeferredMount>
          <SectionHeader title={t('.settingsTitle')} />
        </DeferredMount>
        <Mount when={hasPlatformAccess}>
          <DeferredMountWithCallback>
            <PlatformPlayerAccessToggles {...common} platform={platform} />
          </DeferredMountWithCallback>
        </Mount>
        <Mount when={showSignIn}>
          <DeferredMount>
            <HVALogin {...common} />
          </DeferredMount>
        </Mount>
        <Mount when={showPlayerAccess}>
          <DeferredMountWithCallback>
            <PlayerAccessToggles {...common} />
          </DeferredMountWithCallback>
        </Mount>
        <DeferredMountWithCallback>
          <PlayerPermissionsToggles
            {...common}
            achievementsDisabledMessages={achievementsDisabledMessages}
          />
        </DeferredMountWithCallback>
        <Mount when={showLan}>
          <DeferredMount>
            <SettingSwitch {...common} setting="visibleToLanPlayers" />
          </DeferredMount>
        </Mount>
        <DeferredMount>
          <SettingSwitch {...common} setting="friendlyFire" />
        </DeferredMount>
      </NarrationContext>
    </WorldSettingsTabContainer>
  )
}

/** Over which networks others can come: that of the account, the console's own, the local one. */
function useNetworks() {
  // Narrowed down to the platform, so that what derives from it doesn't depend on the rest of the
  // device information.
  const platform = useFacetMap(
    ({ platform }) => platform,
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  // PlayStation and Nintendo consoles.
  const hasOwnNetwork = useFacetMap(
    (platform) => isPlaystationPlatform(platform) || isNintendoPlatform(platform),
    [],
    [platform],
  )
  const isTuviBuild = useSharedFacet(isTuviBuildSelector)
  // Signing in is offered only on those consoles, and goes away as soon as the account is signed
  // in.
  const showSignIn = useFacetMap(
    (hasOwnNetwork, { isLoggedInWithHalvernAccount }) =>
      hasOwnNetwork && !isLoggedInWithHalvernAccount,
    [],
    [hasOwnNetwork, useSharedFacet(userAccountFacet)],
  )
  // On a PlayStation without sign-in, only showSignIn is true. After signing in, showPlayerAccess
  // takes its place, and showLan stays false because of the console's own network. On a PC both
  // showPlayerAccess and showLan are true. A build for which isTuviBuild holds has neither of
  // these two, on any platform.
  return {
    platform,
    showSignIn,
    showPlayerAccess: useFacetMap(neither, [], [showSignIn, isTuviBuild]),
    showLan: useFacetMap(neither, [], [hasOwnNetwork, isTuviBuild]),
  }
}

/**
 * True only if both are false. showSignIn and showPlayerAccess can therefore never be true
 * together.
 */
const neither = (one: boolean, other: boolean) => !one && !other

/**
 * One component for the settings that are a plain yes or no.
 */
function SettingSwitch({
  multiplayer,
  disabled,
  setting,
}: MultiplayerSettingProps & { setting: 'visibleToLanPlayers' | 'friendlyFire' }) {
  const { t } = useLocalization('CreateNewWorld.multiplayer')
  // The name of the setting is both the field that is read and written and the stem of the text
  // keys: friendlyFire leads to .friendlyFireTitle and .friendlyFireDescription. Another setting
  // needs texts named in the same way.
  const [value, change] = useSetting(multiplayer, setting)
  return (
    <Switch
      title={t(`.${setting}Title`)}
      description={t(`.${setting}Description`)}
      value={value}
      onChange={change}
      disabled={disabled}
      disabledNarrationSuffix={t('.multiplayerSettingsDisabledNarrationHint')}
    />
  )
}
