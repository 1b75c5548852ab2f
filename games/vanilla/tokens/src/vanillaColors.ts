/*
 * Assigns palette colours to the roles of the game's look, as plain data that vanillaCollection
 * passes to collectionCreator. A role is divided into properties such as background; text, icon,
 * border and caret are divided again by emphasis, and below that come states such as hovered or
 * disabled. neutral is the base from which other roles take what they lack, so their entries can
 * stay short. The service and legend collections are resolved over this one, so a change here also
 * reaches tokens that they leave unset.
 */
import type { CollectionColors } from '@pallix/semantic-tokens'
import { palette } from '@vanilla/theme'

/**
 * The palette also supplies the style variables of the development host, so changing a shade there
 * affects both uses. Tests pin some of these values: gray30 is #d0d1d4, gray70 is #48494a, gray80
 * is #313233 and gray100 is #1e1e1f. Among these four a higher number means a darker gray, so the
 * neutral background darkens when pressed, from gray70 to gray80. Colours used in the table
 * without a palette name, such as those of some dataViz roles, are written there as hex values.
 */
const {
  black,
  blackOpacity10,
  blackOpacity25,
  blackOpacity30,
  blackOpacity40,
  blackOpacity50,
  blackOpacity60,
  blackOpacity70,
  blackOpacity80,
  blue10,
  blue20,
  deepBlue20,
  gray10,
  gray20,
  gray30,
  gray40,
  gray50,
  gray60,
  gray70,
  gray80,
  gray90,
  gray100,
  green10,
  green30,
  green50,
  green60,
  green70,
  orange10,
  orange20,
  red10,
  red50,
  red60,
  red80,
  white,
  whiteOpacity10,
  whiteOpacity20,
  whiteOpacity30,
  whiteOpacity40,
  whiteOpacity50,
  whiteOpacity60,
  whiteOpacity80,
  yellow10,
} = palette

/**
 * A missing state is filled from the same state of neutral, not from the role's own default:
 * noticeTint has a yellow10 background but no disabled one, so disabled gives gray30. Likewise
 * notice has no border and gets gray100. Changing neutral therefore shifts such roles too. Bevels
 * show depth by order: neutral80 has a light top and dark bottom by default, and the reverse when
 * pressed or selected, which makes it look sunken. satisfies checks the table against
 * CollectionColors and still keeps its own narrower type.
 */
export const vanillaColors = {
  neutral: {
    background: {
      default: gray70,
      hovered: gray60,
      pressed: gray80,
      selected: gray80,
      disabled: gray30,
    },
    text: {
      dimmer: { default: gray30, disabled: gray30 },
      dimmest: { default: gray40 },
      regular: { default: white, disabled: gray70 },
    },
    shadow: { default: gray80, disabled: gray40 },
    dropShadow: { default: blackOpacity25 },
    icon: {
      regular: { default: white, disabled: gray70 },
      dimmer: { default: gray30 },
      dimmest: { default: gray40 },
    },
    border: {
      regular: { default: gray100, disabled: gray50 },
    },
    caret: {
      regular: { default: green30 },
    },
    specular: { default: { top: whiteOpacity20, bottom: whiteOpacity10 } },
    bevel: { default: { top: whiteOpacity10, bottom: blackOpacity30 } },
    outline: { default: white },
    highlight: { default: 'transparent', hovered: blackOpacity10 },
    overlay: { default: blackOpacity70 },
  },
  neutral20: {
    background: { default: gray20, hovered: gray10, pressed: gray30 },
    shadow: { default: gray40 },
    text: {
      regular: { default: gray100 },
      dimmest: { default: gray30 },
    },
    icon: {
      regular: { default: white },
    },
    outline: { default: black },
    specular: { default: { top: white, bottom: whiteOpacity20 } },
    bevel: { default: { top: whiteOpacity10, bottom: blackOpacity30 } },
  },
  neutral50: {
    background: { default: gray50, hovered: gray40, pressed: gray60 },
    border: {
      regular: { default: gray100, disabled: gray50 },
    },
    overlay: { default: blackOpacity50 },
    icon: {
      regular: { default: gray50 },
    },
  },
  neutral60: {
    background: { default: gray60, hovered: gray70, pressed: gray80, disabled: gray70 },
    border: {
      regular: { default: gray100, disabled: gray50 },
      dimmest: { default: gray50 },
    },
    text: {
      regular: { default: white, disabled: gray40 },
    },
    icon: {
      regular: { default: white, disabled: gray40 },
    },
  },
  neutral80: {
    background: { default: gray80, hovered: gray70, pressed: gray90, selected: gray70 },
    shadow: { default: gray90 },
    text: {
      regular: { default: white },
      dimmer: { default: gray30 },
      dimmest: { default: gray40 },
    },
    caret: {
      regular: { default: green30 },
    },
    bevel: {
      default: { top: whiteOpacity10, bottom: blackOpacity40 },
      hovered: { top: whiteOpacity10, bottom: blackOpacity40 },
      pressed: { top: blackOpacity80, bottom: whiteOpacity10 },
      selected: { top: blackOpacity40, bottom: whiteOpacity10 },
    },
    overlay: { default: blackOpacity40 },
  },
  neutral100: {
    background: { default: gray100 },
    text: {
      regular: { default: white },
      dimmer: { default: gray30 },
      dimmest: { default: gray40 },
    },
  },
  /** The main button of a screen, and whatever is chosen or on: toggles, switches, ticked boxes. */
  primary: {
    background: { default: green50, hovered: green60, pressed: green70 },
    shadow: { default: green70 },
    text: {
      regular: { default: white },
    },
    icon: {
      regular: { default: white, disabled: gray40 },
    },
    border: {
      regular: { default: gray100 },
    },
    specular: {
      default: { top: whiteOpacity20, bottom: whiteOpacity10 },
      hovered: { top: whiteOpacity40, bottom: whiteOpacity30 },
    },
  },
  primaryTint: {
    background: { default: green30 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  secondary: {
    background: { default: gray30, hovered: gray40, pressed: gray40 },
    text: {
      regular: { default: gray100 },
    },
    icon: {
      regular: { default: gray100 },
    },
    shadow: { default: gray60 },
    border: {
      regular: { default: gray100 },
    },
    specular: {
      default: { top: whiteOpacity60, bottom: whiteOpacity40 },
      hovered: { top: whiteOpacity80, bottom: whiteOpacity60 },
    },
  },
  success: {
    background: { default: green50 },
    text: {
      regular: { default: white },
    },
  },
  successTint: {
    background: { default: green10 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  informative: {
    background: { default: blue20 },
    text: {
      regular: { default: white },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  informativeTint: {
    background: { default: blue10 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  destructive: {
    background: { default: red50, hovered: red60, pressed: red80 },
    text: {
      regular: { default: white },
    },
    icon: {
      regular: { default: white },
    },
    shadow: { default: red80 },
    specular: {
      default: { top: whiteOpacity20, bottom: whiteOpacity10 },
      hovered: { top: whiteOpacity50, bottom: whiteOpacity40 },
    },
  },
  destructiveTint: {
    background: { default: red10 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
  },
  notice: {
    background: { default: orange20 },
  },
  noticeTint: {
    background: { default: yellow10 },
    text: {
      regular: { default: gray100 },
    },
    border: {
      regular: { default: gray100 },
    },
    outline: { default: gray100 },
  },
  dataViz01: {
    background: { default: '#42CCCC' },
  },
  dataViz02: {
    background: { default: deepBlue20 },
  },
  dataViz03: {
    background: { default: orange10 },
  },
  dataViz04: {
    background: { default: '#89DEF9' },
  },
  dataViz05: {
    background: { default: green10 },
  },
  dataViz06: {
    background: { default: '#F064B8' },
  },
  dataViz07: {
    background: { default: yellow10 },
  },
  dataVizLine: {
    background: { default: gray30 },
  },
  paper: {
    background: { default: white },
    text: {
      regular: { default: black, disabled: gray70 },
      dimmer: { default: gray60 },
    },
    icon: {
      regular: { default: black, disabled: gray70 },
    },
    border: {
      regular: { default: gray100, disabled: gray50 },
    },
    caret: {
      regular: { default: black },
    },
    specular: { default: { top: whiteOpacity20, bottom: whiteOpacity10 } },
    bevel: { default: { top: whiteOpacity10, bottom: blackOpacity30 } },
    outline: { default: gray100 },
    highlight: { default: 'transparent', hovered: blackOpacity10 },
  },
  neutralAlpha60: {
    background: { default: blackOpacity60, hovered: gray70, pressed: gray90, selected: gray70 },
    bevel: {
      default: { top: blackOpacity40, bottom: whiteOpacity10 },
      hovered: { top: blackOpacity40, bottom: whiteOpacity10 },
      pressed: { top: blackOpacity80, bottom: whiteOpacity10 },
      selected: { top: blackOpacity40, bottom: whiteOpacity10 },
    },
    // Not missing but empty: the neutral border must not step in.
    border: {},
  },
} satisfies CollectionColors
