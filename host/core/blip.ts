const RATE = 8000
const LENGTH = RATE / 10
/** By frequency. */
const sounds = new Map<number, HTMLAudioElement>()

/** A short tone whose height follows from the sound's name, so that names can be told apart. */
export function blip(name: string, volume: number, pitch: number) {
  if (!navigator.userActivation?.hasBeenActive) return
  const step = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 24, 7)
  const frequency = 220 * 2 ** (step / 12) * pitch
  const sound = sounds.get(frequency) ?? new Audio(URL.createObjectURL(draw(frequency)))
  sounds.set(frequency, sound)
  sound.volume = Math.min(1, Math.max(0, volume))
  sound.currentTime = 0
  // A device without sound is no fault of the page.
  sound.play().catch(() => {})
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
