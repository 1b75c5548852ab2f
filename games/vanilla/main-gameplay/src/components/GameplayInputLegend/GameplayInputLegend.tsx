import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { InputLegend } from '@pallix/ui'
import { gameplayInputLegendCollection } from '@vanilla/tokens'

/** The input legend without a ground of its own: the world shows through. */
export function GameplayInputLegend() {
  return (
    <SemanticTokensProvider collection={gameplayInputLegendCollection}>
      <InputLegend />
    </SemanticTokensProvider>
  )
}
