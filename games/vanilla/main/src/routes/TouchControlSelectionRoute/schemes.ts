import { TouchControlSchemeEnum } from '@vanilla/engine'
import classic from '../../images/touchControls/video_classic.webm'
import crosshair from '../../images/touchControls/video_crosshair.webm'
import touch from '../../images/touchControls/video_touch.webm'

/** What shows of each scheme; the game's numbers are the keys. */
export const schemes = {
  [TouchControlSchemeEnum.TOUCH]: { video: touch, label: '.touchLabel', info: '.touchInfo' },
  [TouchControlSchemeEnum.CROSSHAIR]: {
    video: crosshair,
    label: '.crosshairLabel',
    info: '.crosshairInfo',
  },
  [TouchControlSchemeEnum.CLASSIC]: {
    video: classic,
    label: '.classicLabel',
    info: '.classicInfo',
  },
} satisfies Record<TouchControlSchemeEnum, { video: string; label: string; info: string }>

/** The order in which the choices stand, which is not that of their numbers. */
export const choices = [
  TouchControlSchemeEnum.TOUCH,
  TouchControlSchemeEnum.CLASSIC,
  TouchControlSchemeEnum.CROSSHAIR,
]
