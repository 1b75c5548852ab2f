let context: AudioContext | undefined

/** A short tone whose height follows from the sound's name, so that names can be told apart. */
export function blip(name: string, volume: number, pitch: number) {
  if (!navigator.userActivation?.hasBeenActive) return
  context ??= new AudioContext()
  const tone = context.createOscillator()
  const loudness = context.createGain()
  const now = context.currentTime
  const step = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 24, 7)
  tone.type = 'triangle'
  tone.frequency.value = 220 * 2 ** (step / 12) * pitch
  loudness.gain.setValueAtTime(0.12 * volume, now)
  loudness.gain.exponentialRampToValueAtTime(0.001, now + 0.09)
  tone.connect(loudness).connect(context.destination)
  tone.start(now)
  tone.stop(now + 0.1)
}
