import { useCallback, useMemo, useRef, type ReactNode } from 'react'
import { hasPressedSince, useLastFocusOrigin } from '@pallix/gamepad-visual'
import { NarrationSetup, type NarrationSetupDriver, type NarrationTree } from '@pallix/narrator'
import { FocusOrigin } from '@pallix/navigation-focus-tree'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { mapProfanityContext, screenReaderReadFactory, screenReaderSharedFacet } from './facets'

export interface NarratorEngineProviderProps {
  /** Spoken texts wait for the one before them. */
  shouldUseQueueSystem?: boolean
  /** A tree to look into from outside. */
  narrationTree?: NarrationTree
  children?: ReactNode
}

/** Lets the game read the interface aloud, while the player wants it to. */
export function NarratorEngineProvider({
  shouldUseQueueSystem,
  narrationTree,
  children,
}: NarratorEngineProviderProps) {
  const screenReader = useSharedFacet(screenReaderSharedFacet)

  const read = useFacetCallback(
    (reader): NarrationSetupDriver['read'] =>
      (text, context, interruptible, required, playInBackground) => {
        if (!reader.isUITextToSpeechEnabled) return
        const read = screenReaderReadFactory(reader)
        const filters = mapProfanityContext(context)
        const playWhenPlatformTTSEnabled = true
        read(text, filters, interruptible, required, playInBackground, playWhenPlatformTTSEnabled)
      },
    [],
    [screenReader],
  )
  const lastFocusOrigin = useLastFocusOrigin()
  const isMove = useFacetMap(isMoveOfPlayer, [], [lastFocusOrigin])
  const movedAt = useRef(-Infinity)
  // It runs at each change of the focus, also where one move follows another.
  useFacetEffect(
    (origin) => {
      if (isMoveOfPlayer(origin)) movedAt.current = performance.now()
    },
    [],
    [lastFocusOrigin],
  )
  const clear = useFacetCallback((reader) => () => reader.clear(), [], [screenReader])

  return (
    <NarrationSetup
      driver={useMemo(() => ({ read, clear }), [read, clear])}
      disabled={useFacetMap((reader) => !reader.isUITextToSpeechEnabled, [], [screenReader])}
      isIdle={useFacetMap((reader) => reader.isIdle, [], [screenReader])}
      shouldInterrupt={isMove}
      hasPlayerActedSince={useCallback(
        (time) => movedAt.current > time || hasPressedSince(time),
        [],
      )}
      shouldUseQueueSystem={shouldUseQueueSystem === true}
      narrationTree={narrationTree}
    >
      {children}
    </NarrationSetup>
  )
}

/** What the player moved to matters more than what was being said. */
function isMoveOfPlayer(origin: FocusOrigin): boolean {
  return (
    origin === FocusOrigin.FocusInput ||
    origin === FocusOrigin.PointerInput ||
    origin === FocusOrigin.URL
  )
}
