import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  StartLocalWorldResult,
  worldEditorFacet,
  worldOperationsFacet,
  worldStartupFacet,
} from '@vanilla/engine'
import { EditWorldErrorModal } from '../../components/EditWorldErrorModal'

const { WorldNotInLevelList, GameServerStarterNotReady } = StartLocalWorldResult
const failures: readonly unknown[] = [WorldNotInLevelList, GameServerStarterNotReady]

/** Up when the new world could not be saved or started. */
export function QuickWorldCreationErrorModal() {
  const hasFailed = useFacetMap(
    ({ saveLocalWorldError }, { startLocalWorldResult }) =>
      saveLocalWorldError != null || failures.includes(startLocalWorldResult),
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
