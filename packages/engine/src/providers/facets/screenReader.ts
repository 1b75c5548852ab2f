/*
 * Describes the game's screen reader and translates the narrator's terms into its own.
 * mapProfanityContext turns the flags of a context into filter bits, and the function from
 * screenReaderReadFactory passes such bits on with the text, packing its four booleans into the
 * options object that read expects.
 */
import type { ProfanityContext } from '@pallix/narrator'
import { sharedFacet } from '@pallix/vessa'

/** Bits that tell the game which of its word filters a text goes through. */
export enum ProfanityFilterContext {
  NONE = 0,
  UI_FRONT_END = 1,
  UI_IN_GAME = 2,
  /**
   * UI_FRONT_END and UI_IN_GAME together, 1 | 2.
   */
  ALL_UI = 3,
  IN_GAME_CHAT = 4,
  IN_GAME_ITEMS = 8,
  IN_GAME_NAME = 16,
  /**
   * Each single bit set: 1 + 2 + 4 + 8 + 16. A new bit has to be added here as well.
   */
  ALL = 31,
}

export interface ScreenReaderOptions {
  __Type: 'core.screenReaderOptions'
  canBeInterrupted: boolean
  isRequired: boolean
  shouldPlayInBackground: boolean
  shouldPlayWhenPlatformTTSEnabled: boolean
}

export interface ScreenReaderFacet {
  /** The player has turned on the narration of the interface. */
  isUITextToSpeechEnabled: boolean
  /** Nothing is being spoken. */
  isIdle: boolean
  read(text: string, filters: ProfanityFilterContext, options: ScreenReaderOptions): void
  clear(): void
}

export const SCREEN_READER_FACET = 'core.screenReader'
export const screenReaderSharedFacet = sharedFacet<ScreenReaderFacet>(SCREEN_READER_FACET)

export function screenReaderReadFactory(screenReader: ScreenReaderFacet) {
  // The four booleans are told apart by their order alone, so callers must keep to it.
  return (
    textToRead: string,
    profanityFilterContext: ProfanityFilterContext,
    interruptible: boolean,
    required: boolean,
    playInBackground: boolean,
    playWhenPlatformTTSEnabled: boolean,
  ): void =>
    screenReader.read(textToRead, profanityFilterContext, {
      __Type: 'core.screenReaderOptions',
      canBeInterrupted: interruptible,
      isRequired: required,
      shouldPlayInBackground: playInBackground,
      shouldPlayWhenPlatformTTSEnabled: playWhenPlatformTTSEnabled,
    })
}

export function mapProfanityContext(context: ProfanityContext): ProfanityFilterContext {
  // Each flag that is set adds its own bit: inGame and inGameChat give 2 | 4 = 6. With no flag set
  // the result is 0, which is NONE.
  return (
    (context.outOfGame ? ProfanityFilterContext.UI_FRONT_END : 0) |
    (context.inGame ? ProfanityFilterContext.UI_IN_GAME : 0) |
    (context.inGameChat ? ProfanityFilterContext.IN_GAME_CHAT : 0) |
    (context.inGameItem ? ProfanityFilterContext.IN_GAME_ITEMS : 0) |
    (context.inGameName ? ProfanityFilterContext.IN_GAME_NAME : 0)
  )
}
