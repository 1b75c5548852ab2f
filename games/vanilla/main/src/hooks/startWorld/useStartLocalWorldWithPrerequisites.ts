/*
 * Takes a press on a stored world through one chain of checks and then starts the world. The chain
 * takes one branch, so a player who is warned about the skin isn't also asked about touch
 * controls, experiments or an update. The warnings that can be continued from suspend the
 * generator at a `yield`, and local flags carry the chosen button past it. Every path that goes on
 * from there ends in the cloud step and then `startWorld`, in that order.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  buildSettingsFacet,
  userAccountFacet,
  worldCloudSyncFacet,
  worldPackagesFacet,
  worldStartupFacet,
  type LocalWorld,
} from '@vanilla/engine'
import {
  ExperimentalWorldLoadingModal,
  NonMultiplayerSkinModal,
  OutOfStorageModal,
  UpdateWorldModal,
} from '../../components/WorldStartWarnings'
import { touchControlSelectionPath } from '../../helper/paths'
import { useLeaving } from '../useLeaving'
import { hasOldExperiments, willBeUpdated } from './outdatedWorlds'
import { useAskAboutWorld } from './useAskAboutWorld'
import { useFetchFromCloud } from './useFetchFromCloud'
import { useShouldShowTouchControlScreen } from './useShouldShowTouchControlScreen'
import { useStartSteps } from './useStartLocalWorld'

/**
 * Starts one of the player's own worlds as the player wants it: they hear of what stands in the way,
 * of one thing at most for each press. While a start is on its way, other presses do nothing.
 */
export function useStartLocalWorldWithPrerequisites(): (world: LocalWorld) => Promise<void> {
  const { push } = useRouterAPI()
  const isActive = useRouteIsActive()
  const showOutOfStorage = OutOfStorageModal.useShowModal()
  const showSkinWarning = NonMultiplayerSkinModal.useShowModal()
  const showExperimentsWarning = ExperimentalWorldLoadingModal.useShowModal()
  const showUpdateWarning = UpdateWorldModal.useShowModal()
  const ask = useAskAboutWorld()
  const fetchFromCloud = useFetchFromCloud()
  const startWorld = useStartSteps()
  const leaving = useLeaving()

  return useFacetCoroutine(
    (
      startup,
      packages,
      cloud,
      { isStorageLow },
      { hasValidCrossPlatformSkin },
      { currentGameVersion },
      mustChooseControls,
    ) =>
      function* (world) {
        // The world of the press: by the time of an answer the record may show another one.
        const { id, requiresCloudSync } = world
        // Both buttons of a warning continue the same way, so these flags are how the code after
        // the `yield` tells them apart.
        let isCopyWanted = false
        let isSkinWanted = false
        // The press before this one may have led elsewhere already.
        if (!isActive.get()) return
        // Not yielded, because no answer could lead on from here: the run ends and the world
        // doesn't start.
        if (isStorageLow) return void ask(() => showOutOfStorage())
        if (!hasValidCrossPlatformSkin) {
          yield ask((onContinue, onClose) =>
            showSkinWarning({
              onContinue,
              // The flag is set before `onContinue`, so that it already stands when the generator
              // goes on and reads it.
              onChangeSkin() {
                isSkinWanted = true
                onContinue()
              },
              onClose,
            }),
          )
          if (isSkinWanted) {
            push('/persona')
            // Keeps the run unfinished after the push, so that a further press is still ignored
            // while the screen changes.
            yield leaving()
            return
          }
        } else if (mustChooseControls) {
          // Comes before the push, since the next screen gets only the id in its path and not
          // whether the world must be synced.
          yield* fetchFromCloud(cloud, { id, requiresCloudSync })
          push(touchControlSelectionPath(id))
          yield leaving()
          return
        } else if (hasOldExperiments(world, currentGameVersion)) {
          // Asked before the update warning: a world that meets both conditions gets this question
          // alone.
          yield ask((onLoadWorld, onClose) => showExperimentsWarning({ onLoadWorld, onClose }))
        } else if (willBeUpdated(world, currentGameVersion)) {
          yield ask((onContinue, onClose) =>
            showUpdateWarning({
              onContinue,
              // Continues like the other button; the copy is left to `startWorld`, which gets the
              // flag as its last argument.
              onCopyWorldAndContinue() {
                isCopyWanted = true
                onContinue()
              },
              onClose,
            }),
          )
        }

        yield* fetchFromCloud(cloud, { id, requiresCloudSync })
        yield* startWorld(startup, packages, id, isCopyWanted)
      },
    [
      push,
      isActive,
      showOutOfStorage,
      showSkinWarning,
      showExperimentsWarning,
      showUpdateWarning,
      ask,
      fetchFromCloud,
      startWorld,
      leaving,
    ],
    [
      useSharedFacet(worldStartupFacet),
      useSharedFacet(worldPackagesFacet),
      useSharedFacet(worldCloudSyncFacet),
      useSharedFacet(deviceInformationFacet),
      useSharedFacet(userAccountFacet),
      useSharedFacet(buildSettingsFacet),
      useShouldShowTouchControlScreen(),
    ],
  )
}
