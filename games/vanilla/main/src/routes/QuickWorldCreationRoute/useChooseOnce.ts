import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { StartLocalWorldResult, worldEditorFacet, worldStartupFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { hasSaveFailed } from '../../components/EditWorldErrorModal'
import { CREATION_TIME, useActOnce } from '../../hooks'

/** The choices of one screen exclude each other, and whoever has gone back chooses nothing more. */
export function useChooseOnce() {
  const { goBack } = useRouterAPI()
  const chooseOnce = useActOnce(
    useFacetMap(
      (editor, { startLocalWorldResult: result }) =>
        // A world that starts is still to cover the screen.
        `${hasSaveFailed(editor)} ${result === StartLocalWorldResult.Ok ? null : result}`,
      [],
      [useSharedFacet(worldEditorFacet), useSharedFacet(worldStartupFacet)],
    ),
    CREATION_TIME,
  )
  const back = () => {
    goBack()
    chooseOnce(noop, false)
  }
  return { chooseOnce, back }
}
