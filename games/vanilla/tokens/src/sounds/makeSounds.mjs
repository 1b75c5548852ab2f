// Makes the interface sounds beside this file: `node makeSounds.mjs`, with `oggenc` installed.
// The results are committed; run it again only after changing a sound here.
import { execFileSync } from 'node:child_process'
import { fileURLToPath } from 'node:url'

const SAMPLE_RATE = 44100

/** A tone that glides from one pitch to another (Hz) and dies away over its length (seconds). */
const tone = ({ from, to = from, length, volume = 1, at = 0 }) => {
  let phase = 0
  return (time) => {
    const progress = (time - at) / length
    if (progress < 0 || progress >= 1) return 0
    phase += (2 * Math.PI * from * (to / from) ** progress) / SAMPLE_RATE
    const attack = Math.min(1, (time - at) / 0.002)
    return volume * attack * (1 - progress) ** 3 * Math.sin(phase)
  }
}

const SOUNDS = {
  // A key that goes down and comes up again.
  release: [
    tone({ from: 240, to: 150, length: 0.06, volume: 0.45 }),
    tone({ from: 520, to: 640, length: 0.08, volume: 0.35, at: 0.035 }),
  ],
  // A small bubble.
  snes_pop: [tone({ from: 320, to: 1100, length: 0.09, volume: 0.5 })],
  // A panel that sinks away.
  modal_hide: [
    tone({ from: 620, to: 210, length: 0.2, volume: 0.35 }),
    tone({ from: 930, to: 315, length: 0.15, volume: 0.12, at: 0.01 }),
  ],
}

/** Seconds that each file lasts. */
const LENGTH = 0.25

for (const [name, tones] of Object.entries(SOUNDS)) {
  const samples = Int16Array.from({ length: SAMPLE_RATE * LENGTH }, (_, index) => {
    const level = tones.reduce((sum, play) => sum + play(index / SAMPLE_RATE), 0)
    return Math.round(level * 32767)
  })
  const output = fileURLToPath(new URL(`${name}.ogg`, import.meta.url))
  // A fixed serial number makes the same file every time.
  const format = ['--raw', '--raw-rate', `${SAMPLE_RATE}`, '--raw-chan', '1', '--serial', '1']
  execFileSync('oggenc', ['--quiet', ...format, '--quality', '2', '--output', output, '-'], {
    input: new Uint8Array(samples.buffer),
  })
}
