/*
 * Decides which options a menu has for a player, and in which order. The relation chooses between
 * two lists, one for the signed-in player's own profile and one for everybody else's; the platform
 * and the permissions then take out single entries. The result is plain data with localization
 * keys, and whoever shows the menu has to carry out the choice.
 */
import { isBrowserSupportedPlatform, Platform } from '@pallix/device-information'
import { RelationToCurrentUser, type PlayerProfile, type UserAccountFacet } from '@vanilla/engine'

/**
 * The numbers are written out and leave out 8, so adding or moving a member does not shift the
 * others.
 */
export enum PlayerOption {
  RemoveFriend = 0,
  Block = 1,
  Mute = 2,
  Report = 3,
  ViewZentroProfile = 4,
  ShareMyProfile = 5,
  SignOut = 6,
  PrivacyAndSafety = 7,
  ManageAccountZentroApp = 9,
}

/**
 * Following is enough: somebody who was added but has not added the player back can be removed as
 * well.
 */
export const isAddedFriend = ({ relation }: Pick<PlayerProfile, 'relation'>) =>
  relation === RelationToCurrentUser.TwoWayFriend || relation === RelationToCurrentUser.Following

/**
 * An isSelected of false still means a switch, one that is off. Leave it undefined for an entry
 * that simply acts.
 */
export interface OptionEntry {
  value: PlayerOption
  key: string
  /** Leads out of the game. */
  isExternal?: boolean
  /** Set where the option can be on or off. */
  isSelected?: boolean
  /** Acts at once on what the player would miss. */
  waitsToBeRead?: boolean
}

/** What can be done with the player, in the order of the menu. */
export function getOptions(
  player: Pick<PlayerProfile, 'relation' | 'isBlocked' | 'isMuted'>,
  platform: Platform,
  { userPermissions }: Pick<UserAccountFacet, 'userPermissions'>,
): OptionEntry[] {
  const hasBrowser = isBrowserSupportedPlatform(platform)
  // There the account belongs to the system's own app.
  const isManagedByApp = platform === Platform.UWP
  // A condition that fails leaves false in its place, and the filter at the end takes it out. On
  // UWP with a browser the own profile thus gets ShareMyProfile, ManageAccountZentroApp and
  // PrivacyAndSafety, in this order.
  const entries: (OptionEntry | false)[] =
    player.relation === RelationToCurrentUser.Self
      ? [
          { value: PlayerOption.ShareMyProfile, key: '.shareMyProfile' },
          !isManagedByApp && {
            value: PlayerOption.SignOut,
            key: '.signOut',
            waitsToBeRead: true,
          },
          isManagedByApp && {
            value: PlayerOption.ManageAccountZentroApp,
            key: '.manageAccount',
            isExternal: true,
          },
          !isManagedByApp &&
            hasBrowser && {
              value: PlayerOption.ViewZentroProfile,
              key: '.manageZentroProfile',
              isExternal: true,
            },
          hasBrowser && {
            value: PlayerOption.PrivacyAndSafety,
            key: '.privacyAndSafety',
            isExternal: true,
          },
        ]
      : [
          userPermissions.addFriends.allowed &&
            isAddedFriend(player) && {
              value: PlayerOption.RemoveFriend,
              key: '.removeFriend',
              waitsToBeRead: true,
            },
          {
            value: PlayerOption.Block,
            key: '.block',
            isSelected: player.isBlocked,
            waitsToBeRead: true,
          },
          { value: PlayerOption.Mute, key: '.mute', isSelected: player.isMuted },
          { value: PlayerOption.Report, key: '.report' },
          hasBrowser && {
            value: PlayerOption.ViewZentroProfile,
            key: '.viewZentroProfile',
            isExternal: true,
          },
        ]
  return entries.filter((entry) => entry !== false)
}
