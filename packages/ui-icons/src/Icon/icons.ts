/*
 * Builds the mask icons that index.ts groups under the name Icon, with one createIcon call for
 * each picture. A call hands over a display name, the imported address of the picture and its own
 * size in pixels, which sizes the box when the caller gives no width or height. The sizes are
 * written by hand and have to match the PNG files, which icons.test.tsx checks for every export.
 * The pure marks let a bundler drop an icon that nobody imports, although it is made by a call at
 * load time.
 */
import { createIcon } from './createIcon'
import arrowBack from './images/arrowBack.icon.png'
import arrowDown from './images/arrowDown.icon.png'
import arrowForward from './images/arrowForward.icon.png'
import arrowUp from './images/arrowUp.icon.png'
import check from './images/check.icon.png'
import clock from './images/clock.icon.png'
import cloudSync from './images/cloud-sync.icon.png'
import cross from './images/cross.icon.png'
import trash from './images/delete.icon.png'
import docsPage from './images/docsPage.icon.png'
import docsSection from './images/docsSection.icon.png'
import enter from './images/enter.icon.png'
import externalLink from './images/externalLink.icon.png'
import magnifyingGlass from './images/magnifyingGlass.icon.png'
import off from './images/off.icon.png'
import on from './images/on.icon.png'
import player from './images/player.icon.png'
import vantalsStories from './images/vantalsStories.icon.png'
import warning from './images/warning.icon.png'

/**
 * Its 8 by 14 pixels become a box of 0.8rem by 1.4rem. The shape is drawn as 4 by 7 in
 * icons.pictures.ts and doubled there.
 */
export const ArrowBack = /* @__PURE__ */ createIcon({
  displayName: 'IconArrowBack',
  src: arrowBack,
  width: 8,
  height: 14,
})
/**
 * Width and height are swapped against ArrowBack, because this is the same arrow after an odd
 * number of quarter turns.
 */
export const ArrowDown = /* @__PURE__ */ createIcon({
  displayName: 'IconArrowDown',
  src: arrowDown,
  width: 14,
  height: 8,
})
export const ArrowForward = /* @__PURE__ */ createIcon({
  displayName: 'IconArrowForward',
  src: arrowForward,
  width: 8,
  height: 14,
})
export const ArrowUp = /* @__PURE__ */ createIcon({
  displayName: 'IconArrowUp',
  src: arrowUp,
  width: 14,
  height: 8,
})
export const Check = /* @__PURE__ */ createIcon({
  displayName: 'IconCheck',
  src: check,
  width: 16,
  height: 12,
})
export const Clock = /* @__PURE__ */ createIcon({
  displayName: 'IconClock',
  src: clock,
  width: 16,
  height: 16,
})
export const CloudSync = /* @__PURE__ */ createIcon({
  displayName: 'IconCloudSync',
  src: cloudSync,
  width: 20,
  height: 20,
})
export const Cross = /* @__PURE__ */ createIcon({
  displayName: 'IconCross',
  src: cross,
  width: 14,
  height: 14,
})
/**
 * The picture is imported as trash, since delete is a reserved word and can't name an import.
 */
export const Delete = /* @__PURE__ */ createIcon({
  displayName: 'IconDelete',
  src: trash,
  width: 16,
  height: 24,
})
export const DocsPage = /* @__PURE__ */ createIcon({
  displayName: 'IconDocsPage',
  src: docsPage,
  width: 20,
  height: 24,
})
export const DocsSection = /* @__PURE__ */ createIcon({
  displayName: 'IconDocsSection',
  src: docsSection,
  width: 16,
  height: 16,
})
export const Enter = /* @__PURE__ */ createIcon({
  displayName: 'IconEnter',
  src: enter,
  width: 24,
  height: 24,
})
export const ExternalLink = /* @__PURE__ */ createIcon({
  displayName: 'IconExternalLink',
  src: externalLink,
  width: 24,
  height: 24,
})
export const MagnifyingGlass = /* @__PURE__ */ createIcon({
  displayName: 'IconMagnifyingGlass',
  src: magnifyingGlass,
  width: 24,
  height: 24,
})
export const Off = /* @__PURE__ */ createIcon({
  displayName: 'IconOff',
  src: off,
  width: 12,
  height: 12,
})
/**
 * One drawn pixel doubled gives the width of 2, so the box is only 0.2rem wide.
 */
export const On = /* @__PURE__ */ createIcon({
  displayName: 'IconOn',
  src: on,
  width: 2,
  height: 12,
})
export const Player = /* @__PURE__ */ createIcon({
  displayName: 'IconPlayer',
  src: player,
  width: 12,
  height: 12,
})
export const VantalsStories = /* @__PURE__ */ createIcon({
  displayName: 'IconVantalsStories',
  src: vantalsStories,
  width: 12,
  height: 12,
})
export const Warning = /* @__PURE__ */ createIcon({
  displayName: 'IconWarning',
  src: warning,
  width: 24,
  height: 24,
})
