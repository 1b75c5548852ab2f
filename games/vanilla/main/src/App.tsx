import { Application } from '@pallix/engine'
import { vanillaCollection } from '@vanilla/tokens'

/** The page of every screen outside a running world. */
export function App() {
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/create-new-world"
      semanticCollection={vanillaCollection}
    />
  )
}
