import type { Picture } from './draw'

/** The pictures of an animation, each drawn from its number. */
export const frames = (count: number, draw: (frame: number) => Picture): readonly Picture[] =>
  Array.from({ length: count }, (_, frame) => draw(frame))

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
