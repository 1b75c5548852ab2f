/*
 * Holds the hosted servers that the player belongs to, and answers the menu's requests to leave,
 * join, inspect or pick one. The facets share one list: leaving takes an entry out of it, the slot
 * details look a name up in it, and the returned helpers add to it or load it anew. Requests
 * finish later through the task helpers, so a callback may find that the player has moved on. Slot
 * choices guard against that by comparing object identity.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  GameMode,
  LeaveVantalResult,
  UNPAIRED_VANTALS_LIST_FACET,
  VANTAL_SLOTS_FACET,
  VANTALS_LIST_FACET,
  VANTALS_MEMBERSHIP_FACET,
  VantalsCompatibility,
  VantalsJoinVantalError,
  VantalsListState,
  type VantalsListEntry,
  type VantalsListFacet,
  type VantalSlotsFacet,
  type VantalsMembershipFacet,
  type VantalWorld,
} from '@vanilla/engine'
import type { Game } from '../game'
import { arriveLater, runTask } from '../tasks'
import { ZUID } from './account'
import { findPerson } from './people'

/** It stands in the list like any other, but whoever joins it is told that it can't be reached. */
export const UNREACHABLE_VANTAL = 4103

/**
 * Counted in seconds, like DAY, so the two can be combined: three days earlier is NEW_YEAR -
 * 259,200.
 */
const NEW_YEAR = 1_767_225_600
const DAY = 24 * 60 * 60

/** Somebody by name; without one, the player at this device. */
const member = (name?: string) => {
  // A name that findPerson doesn't know ends up here too, and then stands for the player, shown as
  // offline.
  const { zuid, isOnline } = (name && findPerson(name)) || { zuid: ZUID, isOnline: false }
  return { zuid, isOnline }
}

/** Those of others name their owner. */
const vantal = (
  world: Pick<VantalWorld, 'id' | 'vantalName'> & Partial<VantalWorld>,
): VantalsListEntry => ({
  isOwner: !world.ownerName,
  world: {
    slotName: 'My World',
    description: '',
    ownerName: 'LanternKeeper',
    ownerZuid: member(world.ownerName).zuid,
    maxPlayers: 10,
    players: [member(world.ownerName), member()],
    gameMode: GameMode.SURVIVAL,
    expired: false,
    closed: false,
    full: false,
    isInitialized: true,
    lastSaved: NEW_YEAR,
    ...world,
  },
})

/**
 * A function and not a constant, so that each call builds new entries and loadFor can bring back
 * those that were left. Entries without an ownerName count as the player's own, here 4102 and
 * 4101, and their order decides which of them an upload takes.
 */
const memberships = () => [
  vantal({
    id: UNREACHABLE_VANTAL,
    vantalName: 'Otter Creek',
    slotName: 'The Mill',
    description: 'We are building a mill. Bring wood.',
    ownerName: 'OakAndOtter',
    lastSaved: NEW_YEAR - 3 * DAY,
  }),
  vantal({
    id: 4102,
    vantalName: 'Last Summer',
    slotName: 'Beach House',
    gameMode: GameMode.CREATIVE,
    maxPlayers: 2,
    players: [member()],
    expired: true,
    lastSaved: NEW_YEAR - 200 * DAY,
  }),
  vantal({
    id: 4101,
    vantalName: 'Hearth and Harbour',
    slotName: 'The Old Lighthouse',
    description: 'Our world since the first winter. The lighthouse is for everybody.',
    players: [member(), member('MiraBuilds'), member('OakAndOtter'), member('SaltySparrow')],
  }),
  vantal({
    id: 4104,
    vantalName: 'Mira’s Full House',
    slotName: 'Skyline',
    description: 'First come, first served.',
    ownerName: 'MiraBuilds',
    gameMode: GameMode.CREATIVE,
    maxPlayers: 2,
    players: [member('MiraBuilds'), member('LanternLou'), member()],
    full: true,
    lastSaved: NEW_YEAR - DAY,
  }),
  vantal({
    id: 4105,
    vantalName: 'The Long Winter in the Valley behind the Seven Mountains',
    slotName: 'The Valley',
    ownerName: 'SaltySparrow',
    gameMode: GameMode.ADVENTURE,
    closed: true,
    lastSaved: null,
  }),
]

const subscriptions = [
  vantal({ id: 4201, vantalName: 'Hearth and Harbour' }),
  vantal({ id: 4202, vantalName: 'The Workshop' }),
]

/**
 * Marks a slot that holds no world. It is compared with the slot's id, not with its index.
 */
const EMPTY_SLOT = -1

/** Hosted servers, which the game calls vantals. */
export function vantals(game: Game) {
  const list = game.facet<VantalsListFacet>(VANTALS_LIST_FACET, {
    vantals: memberships(),
    state: VantalsListState.Idle,
    compatibility: VantalsCompatibility.Compatible,
  })
  const unpaired = game.facet<VantalsListFacet>(UNPAIRED_VANTALS_LIST_FACET, {
    vantals: subscriptions,
    state: VantalsListState.Idle,
    compatibility: VantalsCompatibility.Compatible,
  })

  const membership = game.facet<VantalsMembershipFacet>(VANTALS_MEMBERSHIP_FACET, {
    leaveVantalProgress: FacetTaskState.IDLE,
    leaveVantal(id) {
      game.record('leave-vantal', { id })
      runTask('leaveVantal', this, 'leaveVantalProgress', {
        time: 1000,
        done: () => {
          // The list is replaced, not changed in place. An id that isn't in it removes nothing,
          // and the result is Success all the same.
          list.vantals = list.vantals?.filter(({ world }) => world.id !== id)
          this.leaveVantalResult = LeaveVantalResult.Success
        },
        // The default applies when the task fails without naming an error.
        failed: (error = LeaveVantalResult.UnknownError) => (this.leaveVantalResult = error),
      })
    },
    clearLeaveVantal() {
      this.leaveVantalProgress = FacetTaskState.IDLE
      this.leaveVantalResult = null
    },

    joinVantalProgress: FacetTaskState.IDLE,
    joinVantal(inviteCode) {
      game.record('join-vantal', { inviteCode })
      // There is no done callback: a successful join changes only the task's state, and the list
      // stays as it was.
      runTask('joinVantal', this, 'joinVantalProgress', {
        failed: (error = VantalsJoinVantalError.UNKNOWN_ERROR) => (this.joinVantalError = error),
      })
    },
    clearJoinVantal() {
      this.joinVantalProgress = FacetTaskState.IDLE
      this.joinVantalError = null
    },
  })

  /** Another one at every choice, so that one which was given up is not activated after all. */
  let chosenSlot: { index: number } | undefined
  game.facet<VantalSlotsFacet>(VANTAL_SLOTS_FACET, {
    vantalSlots: [
      { id: 1, worldName: 'The Old Lighthouse', slotImage: 'lighthouse' },
      { id: 2, worldName: 'Beach House', slotImage: '' },
      { id: EMPTY_SLOT, worldName: 'Empty', slotImage: '' },
    ],
    selectedVantalName: '',
    isLoading: false,
    didFailToQuerySelectedVantalDetails: false,
    getSelectedVantalDetails(vantalId) {
      // Ids are numbers in the list but arrive here as text, hence String. The entry is looked up
      // before the wait, so leaving that server in the meantime doesn't lose its name.
      const selected = list.vantals?.find(({ world }) => String(world.id) === vantalId)
      this.isLoading = true
      // Success and failure both end the loading and set the name; an id that wasn't found gives
      // an empty one.
      const finish = (didFail: boolean) => {
        this.isLoading = false
        this.didFailToQuerySelectedVantalDetails = didFail
        this.selectedVantalName = selected?.world.vantalName ?? ''
      }
      arriveLater('getSelectedVantalDetails', {
        done: () => finish(false),
        failed: () => finish(true),
      })
    },

    isShowingConfirmationModal: false,
    isSlotSelected: false,
    didFailToActivateSlot: false,
    selectSlot(index) {
      // The object matters more than its index: choosing slot 0, resetting and choosing slot 0
      // again gives two objects that are not equal, so the first choice can't finish in place of
      // the second.
      chosenSlot = { index }
      // Nothing would be overwritten in an empty slot, so index 2 goes straight on, while 0 and 1
      // wait for the player to confirm.
      if (this.vantalSlots[index].id === EMPTY_SLOT) this.confirm()
      else this.isShowingConfirmationModal = true
    },
    confirm() {
      // Kept for the callbacks, because chosenSlot may have changed by the time they run.
      const slot = chosenSlot
      this.isShowingConfirmationModal = false
      arriveLater('selectSlot', {
        done: () => {
          if (slot !== chosenSlot) return
          game.record('select-slot', { server: this.selectedVantalName, ...slot })
          this.isSlotSelected = true
        },
        // A choice that was given up fails silently, since the comparison then yields false.
        failed: () => (this.didFailToActivateSlot = slot === chosenSlot),
        time: 1000,
      })
    },
    reset() {
      // This is what cancels a pending activation: its timer still runs, but its slot no longer
      // matches.
      chosenSlot = undefined
      this.isShowingConfirmationModal = false
      this.isSlotSelected = false
      this.didFailToActivateSlot = false
    },
  })

  return {
    list,
    unpaired,
    membership,
    // The new entry goes to the front and has no ownerName, so it becomes the first owned one,
    // which uploads outside preview builds then take. An empty name turns into 'My Vantal'.
    addOwn(id: number, vantalName: string) {
      list.vantals = [
        vantal({ id, vantalName: vantalName || 'My Vantal' }),
        ...(list.vantals ?? []),
      ]
    },
    /** The list is asked for again, and takes so long. */
    loadFor(milliseconds: number) {
      list.state = VantalsListState.Loading
      list.vantals = []
      setTimeout(() => {
        list.state = VantalsListState.Idle
        // Starts over from the original memberships, so servers added by addOwn are gone
        // afterwards and those that were left are back.
        list.vantals = memberships()
      }, milliseconds)
    },
  }
}
