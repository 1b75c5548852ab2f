/*
 * Gives the hosted-server service its own primary, primaryTint and informative colours and adds
 * two roles, PDPCore and PDPPlus. The table is resolved inside the game's collection, so a role
 * missing here, such as neutral, keeps the game's look.
 */
import type { CollectionColors } from '@pallix/semantic-tokens'
import { palette } from '@vanilla/theme'

const {
  black,
  blackOpacity30,
  deepBlue10,
  deepBlue50,
  deepBlue60,
  deepBlue70,
  deepBlue100,
  deepBlueOpacity50,
  gray30,
  gray40,
  gray50,
  gray70,
  gray100,
  pink10,
  pink30,
  white,
  whiteOpacity10,
} = palette

/**
 * Listed roles are completed from the game as well: primary sets no dropShadow and resolves to
 * vanilla-primary-dropShadow, while its default background becomes deepBlue50, #7345E5, instead of
 * the game's green50. PDPCore and PDPPlus have no counterpart in vanillaColors; without this
 * collection PDPCore text resolves to undefined, so its users need the service's provider around
 * them. The primary bevel is light above and dark below by default, and hovered, pressed and
 * selected share one reversed pair.
 */
export const vantalsColors = {
  primary: {
    background: { default: deepBlue50, hovered: deepBlue60, pressed: deepBlue70, disabled: gray30 },
    border: {
      regular: { default: gray100, disabled: gray50 },
    },
    overlay: { default: deepBlueOpacity50 },
    shadow: { default: deepBlue70, disabled: gray40 },
    text: {
      regular: { default: white, disabled: gray70 },
    },
    icon: {
      regular: { default: white, disabled: gray70 },
    },
    specular: {
      default: { top: 'rgba(208, 131, 255, 0.5)', bottom: 'rgba(182, 81, 245, 0.4)' },
      hovered: { top: 'rgba(208, 131, 255, 0.7)', bottom: 'rgba(182, 81, 245, 0.6)' },
    },
    caret: {
      regular: { default: black },
    },
    bevel: {
      default: { top: whiteOpacity10, bottom: blackOpacity30 },
      hovered: { top: 'rgba(5, 0, 41, 0.4)', bottom: 'rgba(208, 131, 255, 0.5)' },
      pressed: { top: 'rgba(5, 0, 41, 0.4)', bottom: 'rgba(208, 131, 255, 0.5)' },
      selected: { top: 'rgba(5, 0, 41, 0.4)', bottom: 'rgba(208, 131, 255, 0.5)' },
    },
    outline: { default: white },
  },
  primaryTint: {
    background: { default: deepBlue10 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  informative: {
    background: { default: deepBlue100 },
    text: {
      regular: { default: white },
    },
    border: {
      regular: { default: gray100, disabled: gray50 },
    },
  },
  PDPCore: {
    specular: { default: { top: 'rgba(172, 144, 243, 0.5)', bottom: 'rgba(172, 144, 243, 0.5)' } },
    text: {
      regular: { default: white, disabled: '#777682' },
      dimmer: { default: pink10 },
      dimmest: { default: '#5D5974' },
      stronger: { default: deepBlue10 },
    },
  },
  PDPPlus: {
    specular: { default: { top: 'rgba(244, 96, 210, 0.5)', bottom: 'rgba(244, 96, 210, 0.5)' } },
    text: {
      regular: { default: white, disabled: '#777682' },
      dimmer: { default: pink10 },
      dimmest: { default: '#5D5974' },
      stronger: { default: pink30 },
    },
  },
} satisfies CollectionColors
