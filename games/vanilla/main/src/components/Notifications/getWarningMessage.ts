/*
 * Turns a multiplayer warning state into the text for the current platform. A table gives a state
 * either a plain key or a function that picks the key by platform, and the exported function
 * resolves the entry and translates it. If either step finds nothing, the result is an empty text.
 */
import { isNintendoPlatform, Platform } from '@pallix/device-information'
import { GeneralMultiplayerWarningStateEnum as State } from '@vanilla/engine'

const WARNINGS = '.multiplayerWarnings'

/** Where players of two consoles have texts of their own, others have none. */
const byConsole = (playstation: string, nintendo: string) => (platform: Platform) => {
  // Compares with PS4 alone, so PS5 gets `undefined` and in the end no text.
  if (platform === Platform.PS4) return playstation
  return isNintendoPlatform(platform) ? nintendo : undefined
}

/**
 * States without an entry, such as `NONE`, have nothing to say.
 */
const keys: Partial<Record<State, string | ReturnType<typeof byConsole>>> = {
  [State.CHECK_INTERNET_CONNECTION]: 'checkInternetConnection',
  [State.DISCONNECTED_THIRD_PARTY_WITH_SUBSCRIPTION]: byConsole(
    'playstationDisconnectedThirdPartyWithSubscription',
    'nintendoDisconnectedThirdPartyWithSubscription',
  ),
  [State.LOCAL_MULTIPLAYER_PRIVILEGES_BLOCKED_THIRD_PARTY]:
    'nintendoLocalMultiplayerPrivilegesBlockedThirdParty',
  [State.MULTIPLAYER_PRIVILEGES_BLOCKED_THIRD_PARTY]: byConsole(
    'playstationMultiplayerPrivilegesBlockedThirdParty',
    'nintendoMultiplayerPrivilegesBlockedThirdParty',
  ),
  [State.MULTIPLAYER_PRIVILEGES_BLOCKED]: 'multiplayerPrivilegesBlocked',
  [State.MULTIPLAYER_PRIVILEGES_BLOCKED_ON_CONSOLE]: 'multiplayerPrivilegesBlockedOnConsole',
  [State.CROSS_PLATFORM_DISABLED]: 'playstationCrossPlatformDisabled',
  [State.NON_MULTIPLAYER_SKIN_EQUIPPED]: 'nonMultiplayerSkinEquipped',
}

/** Why multiplayer is limited, or an empty text where there is nothing to say. */
export function getWarningMessage(
  state: State,
  platform: Platform,
  t: (key: string) => string,
): string {
  const entry = keys[state]
  // On PS4, `MULTIPLAYER_PRIVILEGES_BLOCKED_THIRD_PARTY` resolves to
  // `playstationMultiplayerPrivilegesBlockedThirdParty`.
  const key = typeof entry === 'function' ? entry(platform) : entry
  return key ? t(`${WARNINGS}.${key}`) : ''
}
