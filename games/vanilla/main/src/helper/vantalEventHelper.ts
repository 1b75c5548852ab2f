import { find, map, slice } from '@pallix/gameface-hacks'
import type { TranslateKey } from '@pallix/localization'
import { FetchStatus, VantalPlayerRoleEnum, type VantalPlayer } from '@vanilla/engine'
import gamerIconVillager from '../images/vantalsStories/gamer-icon-villager.png'

/** What an event's text says when two or more players share the event. */
export enum VantalEventGroupType {
  /** It names them in one list. */
  List = 0,
  /** It names nobody. */
  NoGamertag = 1,
}

export interface VantalEventInfo {
  /** The card that shows the event. */
  treatmentSize: 'large' | 'medium'
  groupType?: VantalEventGroupType
}

const { List, NoGamertag } = VantalEventGroupType

/** Every event that the game posts in the stories of a server, by the id that it sends. */
export const VANTAL_EVENT_INFO_MAP: ReadonlyMap<string, VantalEventInfo> = new Map<
  string,
  VantalEventInfo
>([
  ['FirstGreatDragonDefeated', { treatmentSize: 'large' }],
  ['FirstWraithDefeated', { treatmentSize: 'large' }],
  ['250HostileMobs', { treatmentSize: 'medium', groupType: List }],
  ['AllMobNameEasterEggs', { treatmentSize: 'medium', groupType: List }],
  ['CookEverything', { treatmentSize: 'medium' }],
  ['DefeatGreatdragon', { treatmentSize: 'medium', groupType: NoGamertag }],
  ['DefeatWraith', { treatmentSize: 'medium', groupType: NoGamertag }],
  ['DiamondEverything', { treatmentSize: 'medium', groupType: List }],
  ['FirstAbandonedMineshaftFound', { treatmentSize: 'medium' }],
  ['FirstAncientCityFound', { treatmentSize: 'medium' }],
  ['FirstBadlandsFound', { treatmentSize: 'medium' }],
  ['FirstConduit', { treatmentSize: 'medium' }],
  ['FirstDiamondFound', { treatmentSize: 'medium' }],
  ['FirstEnchantment', { treatmentSize: 'medium', groupType: List }],
  ['FirstEndPortal', { treatmentSize: 'medium' }],
  ['FirstFullyExploredMap', { treatmentSize: 'medium' }],
  ['FirstMushroomFieldFound', { treatmentSize: 'medium' }],
  ['FirstUnderworldFortressFound', { treatmentSize: 'medium' }],
  ['FirstDarksteel', { treatmentSize: 'medium', groupType: List }],
  ['FirstUnderworldPortalLit', { treatmentSize: 'medium' }],
  ['FirstPeakMountainFound', { treatmentSize: 'medium' }],
  ['FirstPillagerOutpostFound', { treatmentSize: 'medium' }],
  ['FirstPoweredBeacon', { treatmentSize: 'medium' }],
  ['FirstWoodlandMansionFound', { treatmentSize: 'medium' }],
  ['NamedMob', { treatmentSize: 'medium' }],
  ['NamedMobDies', { treatmentSize: 'medium' }],
  ['NewMember', { treatmentSize: 'medium', groupType: List }],
  ['PillagerCaptainDefeated', { treatmentSize: 'medium' }],
  ['VantalCreated', { treatmentSize: 'medium' }],
  ['SlotSwitch', { treatmentSize: 'medium' }],
])

const pictures = import.meta.glob<string>('../images/vantalsEvents/*.png', {
  eager: true,
  import: 'default',
})

/** The picture of an event, 64 by 36 pixels; nothing for an event that the pages don't know. */
export const getEventImage = (eventName: string): string | undefined =>
  pictures[`../images/vantalsEvents/${eventName}.png`]

/** How many players an event's card names and shows. The texts rely on at least two. */
export const MAX_LARGE_EVENT_PLAYER_DISPLAY = { full: 11, narrow: 5 }
export const MAX_MEDIUM_EVENT_PLAYER_DISPLAY = { full: 5, narrow: 2 }

/** Stands in for a player who is not among the server's members. */
export const placeholderVantalStoriesPlayer: VantalPlayer = {
  zuid: '0UnknownPlayer',
  gamerTag: 'unknownPlayer',
  gamerIcon: gamerIconVillager,
  role: VantalPlayerRoleEnum.VISITOR,
  fetchProfileStatus: FetchStatus.Success,
  lastSeenTime: 0,
  isOnline: false,
  hasOptedIn: false,
}

/** A member of the server, or who stands in for one that is not there. */
export const findVantalStoriesPlayer = (
  players: ArrayLike<VantalPlayer>,
  zuid: string,
): VantalPlayer => find(players, (player) => player.zuid === zuid) ?? placeholderVantalStoriesPlayer

/** A player's picture. Who has none looks like a villager. */
export const getVantalStoriesPicture = ({ gamerIcon }: Pick<VantalPlayer, 'gamerIcon'>): string =>
  gamerIcon || gamerIconVillager

export function getVantalEventInfo(eventId: string): VantalEventInfo | undefined {
  const info = VANTAL_EVENT_INFO_MAP.get(eventId)
  if (!info) console.error(`Error in getVantalEventInfo: ${eventId} not found`)
  return info
}

/** Callers treat an event without a size as a medium one. */
export function getVantalEventTreatmentSize(
  eventId: string,
): VantalEventInfo['treatmentSize'] | undefined {
  const size = VANTAL_EVENT_INFO_MAP.get(eventId)?.treatmentSize
  if (!size) console.error(`Error in getVantalEventTreatmentSize: ${eventId} not found`)
  return size
}

type NamedPlayer = Pick<VantalPlayer, 'gamerTag'>

/** Names players in their order, and counts those who are too many. The texts nest in each other. */
export function groupedPlayerListText(
  t: TranslateKey,
  playerData: ArrayLike<NamedPlayer>,
  maxDisplayedPlayers: number,
): string {
  const names = map(playerData, ({ gamerTag }) => gamerTag)
  if (names.length === 0) {
    console.error('Error in newMemberGroupedText: playerData is empty')
    return t('.invalid')
  }
  if (names.length === 2) return t('.eventText.list.twoMembers', names)

  const rest = names.length - maxDisplayedPlayers
  const [first, ...others] = names.slice(0, rest > 0 ? maxDisplayedPlayers : -1)
  const text = others.reduce((text, name) => t('.eventText.list', [text, name]), first)
  if (rest <= 0) return t('.eventText.list.end', [text, names[names.length - 1]])
  return rest === 1
    ? t('.eventText.list.overflow.single', [text])
    : t('.eventText.list.overflow.multi', [text, String(rest)])
}

export interface VantalEventText {
  /** Of the namespace "VantalsStories.feedEvent". */
  t: TranslateKey
  eventId: string
  /** Those who took part, the earliest first. */
  playerData: ArrayLike<NamedPlayer>
  maxDisplayedPlayers: number
}

/** What has happened, in one sentence. Large cards show and name the players apart from it. */
export function getVantalEventTextContent({
  t,
  eventId,
  playerData,
  maxDisplayedPlayers,
}: VantalEventText): string {
  const info = getVantalEventInfo(eventId)
  if (!info) return t('.invalid')

  const key = `.${info.treatmentSize}.${eventId}`
  if (playerData.length > 1 && info.groupType === List) {
    const newestFirst = slice(playerData).reverse()
    return t(`${key}.grouped`, [groupedPlayerListText(t, newestFirst, maxDisplayedPlayers)])
  }
  if (playerData.length > 1 && info.groupType === NoGamertag) return t(`${key}.grouped`)
  return info.treatmentSize === 'medium' && playerData.length > 0
    ? t(key, [playerData[0].gamerTag])
    : t(key)
}
