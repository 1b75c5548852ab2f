import { paint, widthOf, type Picture } from './draw'

/** The pictures of an animation, each drawn from its number. */
export const frames = (count: number, draw: (frame: number) => Picture): readonly Picture[] =>
  Array.from({ length: count }, (_, frame) => draw(frame))

/** What a `Spritesheet` plays: the frames side by side, and an empty one at the end. */
export const strip = (frames: readonly Picture[]): Picture => {
  const width = widthOf(frames[0])
  return paint(width * (frames.length + 1), frames[0].length, (x, y) => {
    const frame = frames[Math.floor(x / width)]
    return frame ? frame[y][x % width] : '.'
  })
}

/** A scene that stands still where screens do, and one that moves, with " Animated" after its name. */
export const stillAndAnimated = (
  name: string,
  count: number,
  draw: (frame: number) => Picture,
) => ({
  [name]: draw(0),
  [`${name} Animated`]: frames(count, draw),
})

/** Whether a frame is one of some that follow each other. */
export const isAmong = (frame: number, first: number, count: number) =>
  frame >= first && frame < first + count

/** A value on its way through several, each of which it reaches, gently, at a certain frame. */
export function glide(frame: number, stops: readonly (readonly [frame: number, value: number])[]) {
  const next = stops.findIndex(([at]) => at > frame)
  if (next < 1) return stops[next < 0 ? stops.length - 1 : 0][1]
  const [[from, start], [to, end]] = [stops[next - 1], stops[next]]
  const way = (frame - from) / (to - from)
  return start + (end - start) * way * way * (3 - 2 * way)
}
