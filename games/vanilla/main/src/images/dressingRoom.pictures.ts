/*
 * Draws a player in front of a plain wall who changes clothes every 8 frames, so 32 frames show
 * each of the four outfits once.
 */
import { frames, paint, placeAll, player, type Colour } from '@build/pictures'

const wall = paint(128, 48, (x, y) => (y > 41 ? 'n' : x % 8 === 0 ? '=' : 's'))

const OUTFITS: Colour[] = ['red', 'green', 'purple', 'orange']

const draw = (frame: number) =>
  placeAll(wall, [[player({ clothes: OUTFITS[Math.floor(frame / 8) % 4] }), 55, 24]])

export default {
  'dressingRoom/Sign-in_Prompts_Launch': draw(0),
  'dressingRoom/Sign-in_Prompts_Launch Animated': frames(32, draw),
}
