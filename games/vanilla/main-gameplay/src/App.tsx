import { Application } from '@pallix/engine'
import { ErrorModal } from '@pallix/ui'
import { vanillaCollection } from '@vanilla/tokens'

/** The page over a running world, which shows through wherever a screen draws nothing. */
export function App() {
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/gameplay/death"
      errorComponent={ErrorModal}
      semanticCollection={vanillaCollection}
    />
  )
}
