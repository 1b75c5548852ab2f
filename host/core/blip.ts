const RATE = 8000
const LENGTH = RATE / 10
const sounds = new Map<string, HTMLAudioElement>()

/** The sounds that a page brings itself, by name: a list of files each. */
interface OwnSounds {
  __globalDevDravikUISoundDefinitions?: Record<string, { sounds: { name: string }[] } | undefined>
}

/** A page's own sound, or in place of one of the game's a short tone. */
export function blip(name: string, volume: number, pitch: number) {
  if (!navigator.userActivation?.hasBeenActive) return
  const own = (window as OwnSounds).__globalDevDravikUISoundDefinitions?.[name]
  const key = `${name} ${pitch}`
  const sound = sounds.get(key) ?? new Audio(own?.sounds[0].name ?? toneOf(name, pitch))
  sounds.set(key, sound)
  if (own) sound.playbackRate = pitch
  sound.volume = Math.min(1, Math.max(0, volume))
  sound.currentTime = 0
  // A device without sound is no fault of the page.
  sound.play().catch(() => {})
}

/** Its height follows from the name, so that names can be told apart. */
function toneOf(name: string, pitch: number) {
  const step = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 24, 7)
  return URL.createObjectURL(draw(220 * 2 ** (step / 12) * pitch))
}

/**
 * A tone that dies away, as a sound file. The browser could make it itself, but would stop the page
 * for a tenth of a second to get ready for that.
 */
function draw(frequency: number) {
  // "RIFF", size, "WAVE", "fmt ", then one channel of 8 bits, and "data" with its length.
  const head = [0x46464952, LENGTH + 36, 0x45564157, 0x20746d66, 16, 0x10001, RATE, RATE, 0x80001]
  const wave = Uint8Array.from({ length: LENGTH }, (_, index) => {
    const loudness = 15 * Math.exp((-5 * index) / LENGTH)
    return 128 + loudness * Math.sin((2 * Math.PI * frequency * index) / RATE)
  })
  return new Blob([Uint32Array.from([...head, 0x61746164, LENGTH]), wave], { type: 'audio/wav' })
}
