import { ping, strip } from '@build/pictures'

/** Light runs up the bars while the ping isn't known. Without the outline at its sides. */
const frames = ['kkk', 'wkk', 'wwk', 'www', 'kww', 'kkw'].map((bars) =>
  ping(bars).map((row) => row.slice(1, -1)),
)

export default {
  'servers/ping-animation': strip(frames),
}
