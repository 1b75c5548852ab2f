/*
 * Checks the plain rules behind the profile screen without rendering it: which main action a
 * player card offers, which entries the options menu has, which picture a player gets and how two
 * values divide a bar. The first two run from tables that pair a relation and its circumstances
 * with the expected outcome.
 */
import { Platform } from '@pallix/device-information'
import { RelationToCurrentUser, type UserPermissions } from '@vanilla/engine'
import { expect, it } from 'vitest'
import { getActionState } from './PlayerCard/actionState'
import { getScreenshot } from './PlayerCard/getScreenshot'
import { getOptions, PlayerOption } from './PlayerOptions/playerOption'
import { getShare } from './StatListItem'

const { Self, TwoWayFriend, Following, Follower, Stranger, Unknown } = RelationToCurrentUser

const permission = (allowed: boolean) => ({ allowed, denyReasons: [] })
/**
 * One switch governs both multiplayer and adding friends, while viewing profiles stays allowed.
 * The cases therefore show what those two permissions do, not which of them did it.
 */
const account = (isAllowed = true) => ({
  userPermissions: {
    multiplayer: permission(isAllowed),
    addFriends: permission(isAllowed),
    viewProfiles: permission(true),
  } satisfies UserPermissions,
})

// Joining needs three things together: a mutual friend, a place other than the viewer's own and
// permission. The rows for 'here', for no place and for false each take one of them away and fall
// back to 'friends'.
it.each([
  [Self, '', true, 'dressing-room'],
  [TwoWayFriend, 'bay', true, 'join'],
  [TwoWayFriend, 'here', true, 'friends'],
  [TwoWayFriend, '', true, 'friends'],
  [TwoWayFriend, 'bay', false, 'friends'],
  [Following, 'bay', true, 'added'],
  [Follower, '', true, 'add-friend'],
  [Stranger, '', false, 'add-friend, disabled'],
  [Unknown, '', true, undefined],
])(
  'relation %i, playing in "%s", allowed: %s leads to %s',
  (relation, place, allowed, expected) => {
    // One string fills both the handle and the level, so "bay" is a game that can be joined
    // elsewhere, while "here" equals the viewer's current level below.
    const currentGame = { joinHandleId: place, levelId: place }
    const state = getActionState({ relation, currentGame }, account(allowed), {
      currentLevelId: 'here',
    })
    // An undefined state passes straight through the &&, which lets the Unknown row expect
    // undefined instead of a string.
    expect(state && state.type + (state.disabled ? ', disabled' : '')).toBe(expected)
  },
)

const { ShareMyProfile, SignOut, ManageAccountZentroApp, ViewZentroProfile } = PlayerOption
const { PrivacyAndSafety, RemoveFriend, Block, Mute, Report } = PlayerOption
// The order of the options counts too, because toEqual compares the arrays place by place.
it.each([
  [Self, Platform.UWP, true, [ShareMyProfile, ManageAccountZentroApp, PrivacyAndSafety]],
  [Self, Platform.WIN32, true, [ShareMyProfile, SignOut, ViewZentroProfile, PrivacyAndSafety]],
  [Self, Platform.PS5, true, [ShareMyProfile, SignOut]],
  [TwoWayFriend, Platform.UWP, true, [RemoveFriend, Block, Mute, Report, ViewZentroProfile]],
  [Following, Platform.PS5, true, [RemoveFriend, Block, Mute, Report]],
  [TwoWayFriend, Platform.PS5, false, [Block, Mute, Report]],
  [Stranger, Platform.PS5, true, [Block, Mute, Report]],
])(
  'relation %i on platform %i, allowed: %s has its options',
  (relation, platform, allowed, expected) => {
    const player = { relation, isBlocked: true, isMuted: false }
    expect(getOptions(player, platform, account(allowed)).map(({ value }) => value)).toEqual(
      expected,
    )
  },
)

it('a player keeps one of eight pictures', () => {
  expect(getScreenshot('')).toContain('village')
  expect(getScreenshot('abc')).toContain('camp')
})

it('two values share a bar, and two zeros its halves', () => {
  const share = (mine: number, theirs: number) => {
    const value = (value: number) => ({ value, display: '', narration: '' })
    return getShare({ label: '', icon: 0, data: value(mine), compareData: value(theirs) })
  }
  // Traced: 3 of 3 + 1 is 0.75, 2 of 4 is 0.5, and 0 of 5 is 0. For two zeros the plain division
  // would be 0 / 0, which is NaN, so that case has to be settled as one half.
  expect([share(3, 1), share(2, 2), share(0, 0), share(0, 5)]).toEqual([0.75, 0.5, 0.5, 0])
})
