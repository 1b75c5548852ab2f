import { useRouteParams } from '@pallix/router'
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import { TouchControlSelection as SchemeChooser } from '../TouchControlSelectionRoute'
import { useQuickCreateWorld } from './useQuickCreateWorld'

interface Params {
  mode: string
  difficulty: string
}

/** Asks for the touch controls before the world that the path describes. */
export function TouchControlSelection() {
  const params = useFacetUnwrap(useRouteParams<Params>())
  return params === NO_VALUE ? null : <Selection {...params} />
}

const Selection = ({ mode, difficulty }: Params) => (
  <SchemeChooser startWorld={useQuickCreateWorld(parseInt(mode, 10), parseInt(difficulty, 10))} />
)
