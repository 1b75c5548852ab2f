import { deviceInformationFacet } from '@pallix/engine'
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  buildSettingsFacet,
  userAccountFacet,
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
import { hasOldExperiments, willBeUpdated } from './outdatedWorlds'
import { useMoment } from './useMoment'
import { useShouldShowTouchControlScreen } from './useShouldShowTouchControlScreen'
import { useStartLocalWorld } from './useStartLocalWorld'
import { useWithCloudCopy } from './useWithCloudCopy'

/**
 * Starts one of the player's own worlds as the player wants it: they hear of what stands in the way,
 * of one thing at most for each press.
 */
export function useStartLocalWorldWithPrerequisites(): (world: LocalWorld) => void {
  const { push } = useRouterAPI()
  const showOutOfStorage = OutOfStorageModal.useShowModal()
  const showSkinWarning = NonMultiplayerSkinModal.useShowModal()
  const showExperimentsWarning = ExperimentalWorldLoadingModal.useShowModal()
  const showUpdateWarning = UpdateWorldModal.useShowModal()
  const withCloudCopy = useWithCloudCopy()
  const start = useMoment()
  const startWorld = useStartLocalWorld(start.begin)
  const copyAndStart = useFacetCallback(
    (startup) => (worldId: string) => startup.backupThenStartLocalWorld.run(worldId),
    [],
    [useSharedFacet(worldStartupFacet)],
  )

  return useFacetCallback(
    ({ isStorageLow }, { hasValidCrossPlatformSkin }, { currentGameVersion }, mustChooseControls) =>
      (world: LocalWorld) => {
        if (start.isNow()) return
        // The world of the press: by the time of an answer the record may show another one.
        const { id, requiresCloudSync } = world
        const then = (act: (worldId: string) => void) => () =>
          void withCloudCopy({ id, requiresCloudSync }, act)
        const onAnswer = (act: (worldId: string) => void) => () => {
          start.begin()
          then(act)()
        }

        const steps: [applies: boolean, act: () => void][] = [
          [isStorageLow, showOutOfStorage],
          [
            !hasValidCrossPlatformSkin,
            () =>
              showSkinWarning({
                onContinue: onAnswer(startWorld),
                onChangeSkin: () => push('/persona'),
              }),
          ],
          [mustChooseControls, then((worldId) => push(touchControlSelectionPath(worldId)))],
          [
            hasOldExperiments(world, currentGameVersion),
            () => showExperimentsWarning({ onLoadWorld: onAnswer(startWorld) }),
          ],
          [
            willBeUpdated(world, currentGameVersion),
            () =>
              showUpdateWarning({
                onContinue: onAnswer(startWorld),
                onCopyWorldAndContinue: onAnswer(copyAndStart),
              }),
          ],
          [true, then(startWorld)],
        ]
        steps.find(([applies]) => applies)?.[1]()
      },
    [
      push,
      showOutOfStorage,
      showSkinWarning,
      showExperimentsWarning,
      showUpdateWarning,
      withCloudCopy,
      start,
      startWorld,
      copyAndStart,
    ],
    [
      useSharedFacet(deviceInformationFacet),
      useSharedFacet(userAccountFacet),
      useSharedFacet(buildSettingsFacet),
      useShouldShowTouchControlScreen(),
    ],
  )
}
