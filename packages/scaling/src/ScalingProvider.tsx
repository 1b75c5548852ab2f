import { useEffect, useState, type ReactNode } from 'react'
import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'
import {
  baseFontSizeContext,
  DEFAULT_BASE_FONT_SIZE,
  guiScaleContext,
  PIXELS_PER_SCALE_STEP,
  resizeRecalculationContext,
} from './contexts'
import { onWindowResize } from './onWindowResize'
import { createResizeRecalculation } from './resizeRecalculation'
import { LOW_HEIGHT } from './useIsWindowLow'
import { NARROW_WIDTH } from './useWindowBreakpoint'

export interface ScalingProviderProps {
  /** The interface scale in quarter steps: 4 is 100 %. */
  guiScale: Facet<number>
  /** Called each time the page's styles have been written for a new scale. */
  onGuiScaleApplied: () => void
  children?: ReactNode
}

/** Makes the game's interface scale the page's root font size, and offers it to what is below. */
export function ScalingProvider({ guiScale, onGuiScaleApplied, children }: ScalingProviderProps) {
  const [baseFontSize, setBaseFontSize] = useFacetState(DEFAULT_BASE_FONT_SIZE)
  const [recalculation] = useState(createResizeRecalculation)

  useEffect(() => {
    // Texts change their size when their font arrives, often without any change to their element.
    const { fonts } = document as { fonts?: FontFaceSet }
    fonts?.addEventListener('loadingdone', recalculation.recalculate)
    return () => fonts?.removeEventListener('loadingdone', recalculation.recalculate)
  }, [recalculation])

  useFacetEffect(
    (scale) => {
      const fontSize = scale * PIXELS_PER_SCALE_STEP
      // Whoever hears of the new size may measure at once, so the page takes it first.
      writePageStyles(scale, fontSize)
      setBaseFontSize(fontSize)
      onGuiScaleApplied()
    },
    [setBaseFontSize, onGuiScaleApplied],
    [guiScale],
  )

  useFacetEffect(
    (fontSize) => {
      const tellSize = () => (document.documentElement.dataset.window = describeWindow(fontSize))
      tellSize()
      return onWindowResize(tellSize)
    },
    [],
    [baseFontSize],
  )

  return (
    <baseFontSizeContext.Provider value={baseFontSize}>
      <guiScaleContext.Provider value={guiScale}>
        <resizeRecalculationContext.Provider value={recalculation}>
          {children}
        </resizeRecalculationContext.Provider>
      </guiScaleContext.Provider>
    </baseFontSizeContext.Provider>
  )
}

/**
 * For style sheets, which can't ask for the window's size in the page's own rem:
 * `:global([data-window~='narrow']) .label` holds on a phone held upright, `low` on one that lies.
 */
function describeWindow(fontSize: number) {
  const isNarrow = window.innerWidth < NARROW_WIDTH * fontSize
  const isLow = window.innerHeight < LOW_HEIGHT * fontSize
  return [isNarrow && 'narrow', isLow && 'low'].filter(Boolean).join(' ')
}

function writePageStyles(scale: number, fontSize: number) {
  const { documentElement, body } = document
  documentElement.style.fontSize = `${fontSize}px`
  body.style.setProperty('--baseFontSize', `${fontSize}px`)

  // Lines keep a whole number of pixels at every scale, and never vanish.
  const twoUnits = Math.max(1, Math.round(scale / 2))
  const oneUnit = Math.max(1, Math.round(scale / 4))
  body.style.setProperty('--base2Scale', `${twoUnits}px`)
  body.style.setProperty('--base2ScaleNeg', `-${twoUnits}px`)
  body.style.setProperty('--base1Scale', `${oneUnit}px`)
  body.style.setProperty('--base1ScaleNeg', `-${oneUnit}px`)

  // By how much a picture must grow until 0.2 rem, the size of its pixels, are two units.
  body.style.setProperty('--pictureScale', String(twoUnits / (scale / 2)))
}
