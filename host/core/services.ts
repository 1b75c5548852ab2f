import type { ScreenReaderFacet, SoundFacet } from '@pallix/engine'
import type { Game } from '../game'
import { blip } from './blip'

/** Sounds and spoken texts go into the log; a sound is also heard, as a short blip of its own. */
export function services(game: Game) {
  let played = 0
  game.service<SoundFacet>('core.sound', {
    play(name, volume, pitch) {
      game.record('sound', { name, volume, pitch })
      blip(name, volume, pitch)
      return ++played
    },
    isPlaying: () => false,
    fadeOut() {},
  })
  return game.service<ScreenReaderFacet>('core.screenReader', {
    isUITextToSpeechEnabled: true,
    isIdle: true,
    read(text) {
      game.record('speech', { text })
    },
    clear() {},
  })
}
