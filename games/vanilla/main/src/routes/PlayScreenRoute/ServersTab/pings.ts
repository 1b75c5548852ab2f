import type { TranslateKey } from '@pallix/localization'
import { IconPingGreen, IconPingRed, IconPingYellow } from '@pallix/ui-icons'
import { WorldPingStatus } from '@vanilla/engine'

/** How the connection to a server is shown and spoken. */
export const pings = {
  [WorldPingStatus.Low]: {
    Icon: IconPingGreen,
    label: '.lowPing',
    spoken: 'lowPing',
    playSuffix: '.PlaySuffixExtServerLowPing',
  },
  [WorldPingStatus.Medium]: {
    Icon: IconPingYellow,
    label: '.mediumPing',
    spoken: 'mediumPing',
    playSuffix: '.PlaySuffixExtServerMediumPing',
  },
  [WorldPingStatus.High]: {
    Icon: IconPingRed,
    label: '.highPing',
    spoken: 'highPing',
    playSuffix: '.PlaySuffixExtServerHighPing',
  },
  // Without an icon: an animation runs until the ping is known.
  [WorldPingStatus.Unavailable]: {
    Icon: undefined,
    label: '.loadingPing',
    spoken: 'unavailablePing',
    playSuffix: '.PlaySuffixExtServerUnavailablePing',
  },
}

export const pingOf = (status: WorldPingStatus) =>
  pings[status] ?? pings[WorldPingStatus.Unavailable]

/** For listeners: how good the connection to a server of their own is, and how many play there. */
export const getNarrationSuffixTranslation = (
  status: WorldPingStatus,
  playerCount: number,
  t: TranslateKey,
) => {
  const players = playerCount === 1 ? 'OnePlayer' : 'ManyPlayers'
  return `${t(pingOf(status).playSuffix)} ${t(`.PlaySuffixExtServer${players}`, [String(playerCount)])}`
}
