import { useRef } from 'react'
import { useSafeZone } from '@pallix/device-information'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { NavigationBarLayout } from '@pallix/ui'
import { InteractivePrimitive, Spinner } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './LoadingOverlay.module.css'

export interface LoadingOverlayProps {
  /** Nobody has to wait. */
  onBack: () => void
}

const SPINNER_ALIAS = 'loading-overlay-spinner'

/** Stands in place of a whole screen until there is something to show. */
export function LoadingOverlay({ onBack }: LoadingOverlayProps) {
  const { t } = useLocalization('ScrollView')
  const { overlay } = useSemanticColors('inherit')
  const { top, left, right } = useSafeZone()
  const ref = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={ref} delegateFocusByAlias={SPINNER_ALIAS}>
      <div ref={ref} className={clsx(styles.cover, overlay.base)}>
        {/* Buttons act on what has the focus, and on a console there is nothing else here. */}
        <InteractivePrimitive
          gamepadAlias={SPINNER_ALIAS}
          className={styles.place}
          classNameFocused=""
          narrationText={t('.loadingState')}
          inputLegend={false}
        >
          <Spinner />
        </InteractivePrimitive>
        <div className={styles.corner} style={{ margin: `${top}px ${right}px 0 ${left}px` }}>
          <NavigationBarLayout.BackButton role="neutral20" onClick={onBack} />
        </div>
      </div>
    </Landmark>
  )
}
