import { Application } from '@pallix/engine'
import { ErrorModal, InputLegend } from '@pallix/ui'
import { vanillaCollection } from '@vanilla/tokens'

/** The page of every screen outside a running world. */
export function App() {
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/create-new-world"
      errorComponent={ErrorModal}
      semanticCollection={vanillaCollection}
    >
      <InputLegend />
    </Application>
  )
}
