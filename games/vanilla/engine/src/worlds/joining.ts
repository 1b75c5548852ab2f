/*
 * Declares the facet that pages use to enter a world hosted elsewhere, with the outcomes it can
 * report. Each kind of server has its own join method, task state and clear method, so a page has
 * to watch and clear the fields that belong to the method it called.
 */
import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/**
 * Joins worlds that run elsewhere. All ids are texts. A result stays until its clear method is
 * called; the clear method also sets the state back.
 */
export interface NetworkWorldJoinerFacet {
  joinExternalServer(id: string): void
  joinExternalServerTaskState: FacetTaskState
  /**
   * `OK` is 0: test for null to learn whether there is a result, then compare it with `OK`.
   */
  joinExternalServerResult?: JoinServerWorldResult | null
  clearJoinExternalServerTaskState(): void

  joinThirdPartyServer(id: string): void
  joinThirdPartyServerTaskState: FacetTaskState
  joinThirdPartyServerResult?: JoinServerWorldResult | null
  clearJoinThirdPartyServerTaskState(): void

  /** The game itself tells the player what went wrong. */
  joinLanServer(id: string): void
  joinLANServerTaskState: FacetTaskState
  clearJoinLANServerTaskState(): void

  joinFriendServer(serverId: string): void
  joinFriendServerState: FacetTaskState
  joinFriendServerResult?: JoinServerWorldResult | null
  clearJoinFriendServerTaskState(): void

  /**
   * Unlike the other joins, it declares no state, result or clear method of its own.
   */
  joinFriendServerByInvite(joinHandleId: string): void

  joinVantalWorld(id: string): void
  joinVantalTaskState: FacetTaskState
  /**
   * Uses its own enum, and the numbers do not carry over: 4 is `MultiplayerPrivilegeBlocked` here
   * but `UserNeedsToBeSignedInError` for the other joins.
   */
  joinVantalResult?: JoinVantalWorldResult | null
  clearJoinVantalTaskState(): void
}

export enum JoinServerWorldResult {
  OK = 0,
  InvalidServerIdError = 1,
  InvalidUserError = 2,
  NoInternetError = 3,
  UserNeedsToBeSignedInError = 4,
  BlockedByPlatformError = 5,
  BlockedByZNTError = 6,
  BlockedByVersionError = 7,
  UserBannedError = 8,
  ThirdPartyBadIPError = 9,
  ThirdPartyNoServerOrServerLockedError = 10,
  UnknownError = 11,
}

/**
 * The numbers skip 3. Keep them explicit, since automatic numbering would shift each value from
 * `MultiplayerPrivilegeBlocked` on.
 */
export enum JoinVantalWorldResult {
  Ok = 0,
  JoinVantalAlreadyInProgress = 1,
  VantalIDConversionFailed = 2,
  MultiplayerPrivilegeBlocked = 4,
  VantalsNotInitialized = 5,
  MobileDataBlockedAndNoWifi = 6,
  InvalidCrossPlatformMultiplayerSkin = 7,
  VantalsApiNotAvailable = 8,
  UnassignedDevVersion = 9,
  MemberOfTooManyVantals = 10,
  CannotConnectToVantal = 11,
  UnknownError = 12,
}

export const NETWORK_WORLD_JOINER_FACET = 'vanilla.networkWorldJoiner'
export const networkWorldJoinerFacet = sharedFacet<NetworkWorldJoinerFacet>(
  NETWORK_WORLD_JOINER_FACET,
)
