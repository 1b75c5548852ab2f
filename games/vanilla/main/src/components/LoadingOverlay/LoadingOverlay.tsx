import { useRef } from 'react'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { InteractivePrimitive, Spinner } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './LoadingOverlay.module.css'

export interface LoadingOverlayProps {
  /** What B does, where the player need not wait. */
  onBack?: () => void
}

/** Stands in place of a whole screen until there is something to show. */
export function LoadingOverlay({ onBack }: LoadingOverlayProps) {
  const { t } = useLocalization('BackButton')
  const { t: narrate } = useLocalization('ScrollView')
  const { overlay } = useSemanticColors('inherit')
  const ref = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={ref}>
      {onBack && (
        <LandmarkShortcut
          options={{ button: ButtonType.B, inputLegend: t('.back') }}
          onClick={onBack}
        />
      )}
      <div ref={ref} className={clsx(styles.cover, overlay.base)}>
        {/* Buttons act on what has the focus, and there is nothing else here. */}
        <InteractivePrimitive
          className={styles.place}
          classNameFocused=""
          narrationText={narrate('.loadingState')}
          inputLegend={false}
        >
          <Spinner />
        </InteractivePrimitive>
      </div>
    </Landmark>
  )
}
