import { useEffect, type ReactNode } from 'react'
import { initialize, isInitialized } from '@pallix/gamepad-polyfill'

/** Starts the gamepad polyfill, unless it runs already: then whoever started it also stops it. */
export function GamepadPolyfillInitializer({ children }: { children?: ReactNode }) {
  useEffect(() => (isInitialized() ? undefined : initialize()), [])
  return <>{children}</>
}
