/*
 * Reads mode and difficulty from the path, lets the scheme chooser ask its question, and then
 * creates the world through the one-time guard.
 */
import { useRouteParams } from '@pallix/router'
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import { TouchControlSelection as SchemeChooser } from '../TouchControlSelectionRoute'
import { useChooseOnce } from './useChooseOnce'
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

function Selection({ mode, difficulty }: Params) {
  // The path carries the enum values as text, so they become numbers again before the editor gets
  // them: '2' turns into 2.
  const create = useQuickCreateWorld(parseInt(mode, 10), parseInt(difficulty, 10))
  const { chooseOnce } = useChooseOnce()
  return <SchemeChooser startWorld={() => chooseOnce(create)} />
}
