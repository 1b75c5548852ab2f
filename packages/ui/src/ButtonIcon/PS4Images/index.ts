/*
 * Makes the glyph set where select shows Touchpad at the size sharePS4.
 */
import { createGlyphSet } from '../createGlyphSet'
import styles from './PS4Images.module.css'

export const PS4Images = /* @__PURE__ */ createGlyphSet(styles, {
  start: ['Menu', 'optionsPS4'],
  select: ['Touchpad', 'sharePS4'],
  trigger: 'flatTriggers',
})
