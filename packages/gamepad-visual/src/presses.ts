import { flushEffects } from '@pallix/vessa'

/**
 * A press is meant for what the player saw. Where something else has come under their hand by
 * itself, such as a dialog, the next screen or the neighbour of a row that has gone, a press counts
 * only once they have had the time to notice. Where they have moved themselves, it counts at once.
 *
 * The player presses one thing at a time, on whatever screen, so all of this is kept once.
 */

/** Milliseconds in which players notice what their own press has brought about. */
const NOTICING_TIME = 250

/** Milliseconds in which they notice what has changed without them, or have read a short question. */
const READING_TIME = 400

/** Milliseconds for which they watch what their press brings about. */
const WATCHING_TIME = 1000

/** A pointer that moves by no more pixels than this has stayed where it was, as in a double click. */
const STILLNESS = 10

export interface Place {
  clientX: number
  clientY: number
}

/** When something else last came to lie under the player's hand, unless they know it by now. */
let changedAt = -Infinity
/** Milliseconds in which they notice it. */
let noticingTime = NOTICING_TIME
/** Where the pointer was then. */
let placeOfChange: Place | undefined
let pointer: Place | undefined

let pressedAt = -Infinity
let isTooSoon = false
let isSpent = false
let isActing = false
/** When a press last did something. */
let actedAt = -Infinity
/** When something last closed that no press had closed. */
let closedAt = -Infinity

const isFar = (from: Place | undefined, to: Place) =>
  !from || Math.hypot(to.clientX - from.clientX, to.clientY - from.clientY) > STILLNESS

export const notePointer = (place: Place) => void (pointer = place)

/** To be called as something else comes to lie under the player's hand. */
export function noteChange() {
  changedAt = performance.now()
  const isExpected = isActing || changedAt - actedAt < WATCHING_TIME
  noticingTime = isExpected ? NOTICING_TIME : READING_TIME
  placeOfChange = pointer
}

/** The player knows what the next press meets: they have moved there. */
export const expectNextPress = () => void (changedAt = -Infinity)

/** Every press begins here, by any hand, except B and what moves the focus. */
export function beginPress(place?: Place) {
  pressedAt = performance.now()
  if (place) {
    if (isFar(placeOfChange, place)) expectNextPress()
    pointer = place
  }
  isTooSoon = pressedAt - changedAt < noticingTime
  isSpent = false
}

/** Whether the player has pressed anything since, B included. */
export const hasPressedSince = (time: number) => Math.max(pressedAt, actedAt) > time

/** Whether the press was still meant for what was there before. */
export const isPressTooSoon = () => isTooSoon

/** The same for an item that has moved or appeared, perhaps after the press had begun. */
export const isPressTooSoonAfter = (time: number) => pressedAt - time < READING_TIME

/** An answer that can't be taken back isn't the rest of a press that has just done something else. */
export const isPressTooSoonToAnswer = (appearedAt: number) =>
  isPressTooSoonAfter(Math.max(appearedAt, actedAt))

/**
 * For what a press brings about before it acts, and what the player must see first, as when a text
 * field that the press ends the editing of refuses its text: the press does nothing else.
 */
export const spendPress = () => void (isSpent = true)
export const isPressSpent = () => isSpent

/** Does what a press does. What closes meanwhile, the player has closed. */
export function actOnPress(act: () => void) {
  isActing = true
  try {
    act()
  } finally {
    isActing = false
    actedAt = performance.now()
  }
}

/**
 * Does what a click beside a dialog or drawer does, mostly close it. The second click of the double
 * click that has opened it isn't meant so. The page hears of a click only as the button comes up
 * again, so that takes the longer time.
 */
export function pressBeside(place: Place, act: () => void) {
  // A dialog that has just opened takes the focus in an effect, which tells of the change.
  flushEffects()
  beginPress(place)
  if (!isPressTooSoonAfter(changedAt)) actOnPress(act)
}

/**
 * To be called as something closes that can do so by itself. Where no press has done it, a press
 * right after it was still meant for that.
 */
export function noteClosing() {
  if (isActing) return
  closedAt = performance.now()
  noteChange()
}

/** To be called as something opens that B stops as it did the one before: one wait can follow another. */
export const expectBack = () => void (closedAt = -Infinity)

/** Whether B was still meant for what has just closed by itself. */
export const isBackTooSoon = () => performance.now() - closedAt < READING_TIME
