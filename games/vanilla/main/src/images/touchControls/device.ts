import {
  finish,
  frames,
  glide,
  grid,
  isAmong,
  paint,
  placeAll,
  type Camera,
  type Picture,
} from '@build/pictures'
import type { Part } from './hands'
import { village } from './village'

/**
 * What the clips have in common. In the first half the player goes to the crate and breaks it; in
 * the second the crate is put back, and everything runs in reverse, so that the end is the start.
 */
const LENGTH = 84
const BROKEN = 34
const PLACED = LENGTH - BROKEN

/** It takes a while to break a crate, and a moment to put one down. */
export const isBreaking = (frame: number) => isAmong(frame, BROKEN - 7, 8)
export const isPlacing = (frame: number) => isAmong(frame, PLACED - 1, 4)

function crateAt(frame: number) {
  if (isAmong(frame, BROKEN, PLACED - BROKEN)) return 'gone'
  return isAmong(frame, BROKEN - 4, 4) ? 'cracked' : 'whole'
}

/** While the finger drags the view around. */
export const isDragging = (frame: number) => isAmong(Math.min(frame, LENGTH - frame), 5, 18)

/** Something that changes on the way to the crate, by stops in the first half. */
export const thereAndBack = (frame: number, stops: readonly (readonly [number, number])[]) =>
  glide(Math.min(frame, LENGTH - frame), stops)

/** 1 on the way there and -1 on the way back. */
export const direction = (frame: number) =>
  glide(frame, [
    [0, 0],
    [3, 1],
    [40, 1],
    [44, -1],
    [81, -1],
    [LENGTH, 0],
  ])

const empty = placeAll(
  paint(250, 120, () => 'i'),
  [
    [
      finish(
        paint(208, 110, (x, y) => {
          const [across, down] = [Math.min(x, 207 - x), Math.min(y, 109 - y)]
          return across < 1 || down < 1 || across + down < 6 ? '.' : 'w'
        }),
      ),
      21,
      5,
    ],
    [paint(192, 94, () => '#'), 29, 13],
  ],
)

/** The device with the village on its screen, and what lies over that: controls, then hands. */
export const clip = (camera: (frame: number) => Camera, over: (frame: number) => Part[]) =>
  frames(LENGTH, (frame) =>
    placeAll(empty, [[village(crateAt(frame), camera(frame)), 30, 14], ...over(frame)]),
  )

/** Puts the middle of a picture at a place. */
export const centred = (picture: Picture, x: number, y: number): Part => [
  picture,
  Math.round(x) - Math.floor(picture[0].length / 2),
  Math.round(y) - Math.floor(picture.length / 2),
]

const disc = (radius: number, letter: string, hole = 0): Picture =>
  paint(radius * 2 + 1, radius * 2 + 1, (x, y) => {
    const distance = Math.hypot(x - radius, y - radius)
    return distance < radius + 0.3 && distance >= hole ? letter : '.'
  })

export const joystick = [
  centred(finish(disc(15, 'W', 13.2)), 62, 80),
  centred(finish(disc(7, 'w')), 62, 80),
]

const ring = disc(10, 'W', 8.5)

/** A ring around the place that is touched. */
export const touch = (isTouched: boolean, x: number, y: number): Part[] =>
  isTouched ? [centred(ring, x, y)] : []

/** A key on the screen, and how it looks while it is pressed. */
export function key(mark: Picture): [Picture, Picture] {
  const plate = (letter: string) =>
    finish(
      paint(20, 20, (x, y) => {
        const [across, down] = [Math.min(x, 19 - x), Math.min(y, 19 - y)]
        return across < 1 || down < 1 || across + down < 3 ? '.' : letter
      }),
    )
  return [
    placeAll(plate('w'), [centred(mark, 10, 10)]),
    placeAll(plate('y'), [centred(mark, 10, 10)]),
  ]
}

const piece = finish(grid`
  ......
  .yyyy.
  .yyyy.
  .yyyy.
  .yyyy.
  ......
`)

/** What flies off the crate when it breaks. */
export function pieces(frame: number, x: number, y: number): Part[] {
  const age = frame - BROKEN
  if (age < 0 || age > 8) return []
  return [-3, -2, -1, 1, 2, 3].map((way) => [
    piece,
    Math.round(x - 2 + way * (3 + age * 1.5)),
    Math.round(y - 13 + Math.abs(way) * 3 + age * age * 0.6 - age * 2),
  ])
}
