import { useRouterAPI } from '@pallix/router'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldEditorFacet, worldStartupFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { hasSaveFailed } from '../../components/EditWorldErrorModal'
import { useActOnce } from '../../hooks'

/** The choices of one screen exclude each other, and whoever has gone back chooses nothing more. */
export function useChooseOnce() {
  const { goBack } = useRouterAPI()
  const chooseOnce = useActOnce(
    useFacetMap(
      (editor, { startLocalWorldResult }) => `${hasSaveFailed(editor)} ${startLocalWorldResult}`,
      [],
      [useSharedFacet(worldEditorFacet), useSharedFacet(worldStartupFacet)],
    ),
  )
  const back = () => {
    goBack()
    chooseOnce(noop, false)
  }
  return { chooseOnce, back }
}
