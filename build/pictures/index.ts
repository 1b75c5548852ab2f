/**
 * How the pictures of the pages are made.
 *
 * A picture is a list of text rows with one letter per pixel, see `palette.ts` for the letters.
 * Sources lie beside the components they belong to, in files named `*.pictures.ts`. Each exports a
 * record from a path beside the file, without `.png`, to a picture:
 *
 *     import { finish, grid } from '@build/pictures'
 *
 *     export default {
 *       'images/plus': finish(grid`
 *         ......
 *         ..gg..
 *         .gggg.
 *         ..gg..
 *         ......
 *       `),
 *     }
 *
 * `npm run pictures` writes them all, and beside them `.cache/pictures.html`, a sheet that shows
 * each on dark, middling and light ground. Commit sources and pictures together.
 *
 * The style: one pixel is 0.2 rem on the page (a 2.4 rem icon has 12 of them). Where that is no
 * whole number of screen pixels, `Image` and the icons draw the picture a little larger. Draw the
 * shape in flat colours and leave a margin of one pixel: `finish` adds the light from above-left
 * and the outline, so that all pictures share both. Marks that stand in a line of text (arrows,
 * crosses) stay flat. Compose what recurs: draw it once, then `place`, `recolour`, `mirror` or
 * `turn` it. `scenery.ts` has the parts of landscapes, `meadow.ts` a whole one, `people.ts` those who
 * play, and `blocks.ts` looks into a world of blocks.
 *
 * A list of pictures becomes one that moves, ten steps a second; `animation.ts` helps to draw them.
 * Where a page must stop the motion and wind it back, it takes a clip: a list in a file named
 * `*.clips.ts`, which is written as `.webm`. That needs ffmpeg, but only when a clip has changed.
 */
export * from './animation'
export * from './blocks'
export * from './draw'
export * from './letters'
export * from './marks'
export * from './meadow'
export * from './people'
export * from './scenery'
export * from './trophy'
export { tones, type Colour } from './palette'
