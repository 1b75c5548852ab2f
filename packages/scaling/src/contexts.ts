import { createContext, useContext } from 'react'
import { createFacetContext } from '@pallix/vessa'
import { createResizeRecalculation } from './resizeRecalculation'

/** Named steps of the interface scale: quarters. Other whole numbers are scales too. */
export enum GUIScales {
  SCALING_25 = 1,
  SCALING_50 = 2,
  SCALING_75 = 3,
  SCALING_100 = 4,
  SCALING_125 = 5,
  SCALING_150 = 6,
  SCALING_175 = 7,
  SCALING_200 = 8,
}

export const PIXELS_PER_SCALE_STEP = 2.5
export const DEFAULT_BASE_FONT_SIZE = GUIScales.SCALING_100 * PIXELS_PER_SCALE_STEP

/** How many pixels 1 rem has. */
export const baseFontSizeContext = createFacetContext<number>(DEFAULT_BASE_FONT_SIZE)
/** The interface scale as the game decided it. */
export const guiScaleContext = createFacetContext<number>(GUIScales.SCALING_100)
/** Makes the size observers below a scaling provider measure again. */
export const resizeRecalculationContext = createContext(createResizeRecalculation())

export const useBaseFontSize = () => useContext(baseFontSizeContext)
