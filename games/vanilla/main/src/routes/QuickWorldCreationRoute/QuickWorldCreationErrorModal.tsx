import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  StartLocalWorldResult,
  worldEditorFacet,
  worldOperationsFacet,
  worldStartupFacet,
} from '@vanilla/engine'
import { EditWorldErrorModal, hasSaveFailed } from '../../components/EditWorldErrorModal'

const { WorldNotInLevelList, GameServerStarterNotReady, UnknownError } = StartLocalWorldResult
const failures: readonly unknown[] = [WorldNotInLevelList, GameServerStarterNotReady, UnknownError]

/** Up when the new world could not be saved or started. */
export function QuickWorldCreationErrorModal() {
  const hasFailed = useFacetMap(
    (editor, { startLocalWorldResult }) =>
      hasSaveFailed(editor) || failures.includes(startLocalWorldResult),
    [],
    [
      useSharedFacet(worldEditorFacet),
      useSharedFacet(worldStartupFacet),
      // The dialog reads it too, and would begin with the wrong words while it has yet to arrive.
      useSharedFacet(worldOperationsFacet),
    ],
  )
  return (
    <Mount when={hasFailed}>
      <EditWorldErrorModal.Component />
    </Mount>
  )
}
