/*
 * Declares the shared facet through which pages join a hosted server by invitation or leave one. A
 * method starts the work, its progress field tells how far it is, and the outcome is read before
 * the matching clear method is called. Joining and leaving keep separate states.
 */
import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

export interface VantalsMembershipFacet {
  /** Takes the last part of an invitation link. */
  joinVantal(inviteCode: string): void
  joinVantalProgress: FacetTaskState
  /**
   * `ALREADY_MEMBER` is 0, so compare with null.
   */
  joinVantalError?: VantalsJoinVantalError | null
  joinVantalResult?: unknown
  clearJoinVantal(): void

  /** Takes the id as a number, unlike the other methods about hosted servers. */
  leaveVantal(vantalId: number): void
  leaveVantalProgress: FacetTaskState
  /**
   * Success is 3 here and 0 is a failure, so neither truthiness nor a check for 0 finds success.
   */
  leaveVantalResult?: LeaveVantalResult | null
  clearLeaveVantal(): void
}

export enum VantalsJoinVantalError {
  ALREADY_MEMBER = 0,
  VANTAL_EXPIRED = 1,
  VANTAL_CLOSED = 2,
  MEMBER_OF_TOO_MANY_VANTALS = 3,
  BAD_INVITE = 4,
  BLOCKED_INVITE = 5,
  UNEXPECTED_SERVER_RESPONSE = 6,
  UNKNOWN_ERROR = 7,
  ANONYMOUS_ACCOUNT = 8,
}

export enum LeaveVantalResult {
  VantalsAPIUnavailable = 0,
  ErrorTaskInProgress = 1,
  UnknownError = 2,
  Success = 3,
  Unknown = 4,
}

export const VANTALS_MEMBERSHIP_FACET = 'vanilla.vantalsMembership'
export const vantalsMembershipFacet = sharedFacet<VantalsMembershipFacet>(VANTALS_MEMBERSHIP_FACET)
