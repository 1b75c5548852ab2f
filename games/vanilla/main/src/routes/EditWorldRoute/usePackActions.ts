/*
 * Activates, deactivates and reorders the packs of a stored world, and turns each answer of the
 * game into a toast, an error or a question. A question opens a modal whose accept handler
 * continues the step, and that answer is handled in the same way again. Continuing names only the
 * world, not the pack, so the game goes on with the pack it was last asked about. `lastPackId`
 * follows that pack, which is why it must be set with each call that activates or deactivates.
 */
import { find } from '@pallix/gameface-hacks'
import { useRouterAPI } from '@pallix/router'
import { sendAgain, useFacetCallback, useSharedFacet } from '@pallix/vessa'
import {
  localWorldListFacet,
  PackActionError,
  PackType,
  worldPackagesFacet,
  type WorldPacksData,
} from '@vanilla/engine'
import { useRef } from 'react'
import {
  getPackName,
  isPackActive,
  useNotifyOfPack,
  type PackActions,
} from '../../components/WorldSettings'
import {
  BehaviorPacksConfirmationModal,
  ResourcePacksDependencyWarningModal,
  ResourcePacksErrorModal,
} from '../../components/WorldSettings/modals'
import { useNotifyOfWorld } from './operations/useNotifyOfWorld'
import { useDownloadPack } from './useDownloadPack'

/**
 * Looks only through the active lists, so it fits a pack that has just been activated.
 */
export const getActivePackName = (packs: WorldPacksData, packId: string) =>
  getPackName(packId, [packs.activeTexturePacks, packs.activeBehaviorPacks])

/**
 * What players can do with the packs of a stored world. The game answers each step at once: with
 * nothing when it is done, else with an error, 0 among them, or with a question.
 */
export function usePackActions(worldId: string): PackActions {
  const { push } = useRouterAPI()
  const packages = useSharedFacet(worldPackagesFacet)
  const notify = useNotifyOfPack()
  const notifyOfSave = useNotifyOfSave(worldId)
  const showError = ResourcePacksErrorModal.useShowModal()
  const warnOfDependencies = ResourcePacksDependencyWarningModal.useShowModal()
  const confirm = BehaviorPacksConfirmationModal.useShowModal()

  // Runs after an accepted warning and after a finished download. It hands itself to the
  // confirmation as the next step, and the written type lets it refer to itself in its own
  // initializer.
  const continueActivation: (packId: string) => void = useFacetCallback(
    (packages) => (packId) => {
      // The pack id is not passed on here. It serves only for the name in the toast and for the
      // next question.
      const result = packages.continuePackActivation(worldId)
      if (result == null) {
        const name = getActivePackName(packages.worldPacksData, packId)
        notify('.notificationToasts.addonPackActivated', name)
      } else if (result === PackActionError.PackDataWarning) {
        // Only now that the pack is there does the game know what it does.
        confirm({
          packId,
          packType: PackType.Behavior,
          type: 'activate',
          onAccept: continueActivation,
        })
      } else {
        showError({ errorCode: result })
      }
    },
    [worldId, notify, confirm, showError],
    [packages],
  )
  const offerDownload = useDownloadPack(worldId, continueActivation)
  /** The one that the game would go on with. */
  const lastPackId = useRef<string>()

  // Shared by the direct and the continued deactivation. The name comes from the available lists,
  // because a deactivated pack is no longer among the active ones. It is made anew on each render,
  // so callbacks that use it list `notify` and `showError` as their dependencies.
  const settleDeactivation = (
    packs: WorldPacksData,
    packId: string,
    result: PackActionError | null | undefined,
  ) => {
    if (result != null) return showError({ errorCode: result })
    const name = getPackName(packId, [packs.availableTexturePacks, packs.availableBehaviorPacks])
    notify('.notificationToasts.addonPackDeactivated', name)
  }
  const continueDeactivation = useFacetCallback(
    (packages) => (packId: string) =>
      settleDeactivation(
        packages.worldPacksData,
        packId,
        packages.continuePackDeactivation(worldId),
      ),
    [worldId, notify, showError],
    [packages],
  )

  return {
    onActivatePack: useFacetCallback(
      (packages) => (packId, packType, packName) => {
        // A pack that is already active is skipped without a call or a toast.
        if (isPackActive(packages.worldPacksData, packId)) return
        // Records the pack and asks the game in one step, so the two cannot drift apart. It is
        // used for the first request and again when a late download offer comes.
        const activate = () => {
          lastPackId.current = packId
          return packages.activatePack(worldId, packId, packType, false)
        }
        const result = activate()
        // Compared with null and not tested for truth, since an error of 0 would otherwise pass
        // for success.
        if (result == null) {
          const name = getActivePackName(packages.worldPacksData, packId)
          return notify('.notificationToasts.addonPackActivated', name)
        }
        switch (result) {
          case PackActionError.NeedToDownloadPack:
            // Say pack A needs a download, and pack B is activated while the size of A is still
            // being asked for. `lastPackId` is then B, so A is requested again before its offer
            // shows; otherwise accepting could continue B. The answer to that repeated request is
            // not used, as the offer follows anyway.
            return void offerDownload(packId, packName, () => {
              // The player has gone on with other packs meanwhile.
              if (lastPackId.current !== packId) activate()
            })
          case PackActionError.PackDependencyWarning:
            return warnOfDependencies({ packId, onAccept: continueActivation })
          case PackActionError.PackDataWarning:
            return confirm({ packId, packType, type: 'activate', onAccept: continueActivation })
          default:
            return showError({ errorCode: result })
        }
      },
      [worldId, notify, offerDownload, warnOfDependencies, confirm, continueActivation, showError],
      [packages],
    ),
    onDeactivatePack: useFacetCallback(
      (packages) => (packId, packType) => {
        if (!isPackActive(packages.worldPacksData, packId)) return
        // Deactivating also replaces the pack that the game would go on with, so a download offer
        // still on its way has to notice it.
        lastPackId.current = packId
        const result = packages.deactivatePack(worldId, packId, packType, false)
        // The data warning is the one answer treated as a question here. The others go on to
        // `settleDeactivation`, which tells success from error.
        if (result === PackActionError.PackDataWarning) {
          confirm({ packId, packType, type: 'deactivate', onAccept: continueDeactivation })
        } else {
          settleDeactivation(packages.worldPacksData, packId, result)
        }
      },
      [worldId, confirm, continueDeactivation, notify, showError],
      [packages],
    ),
    onChangePackPriority: useFacetCallback(
      (record) => (packId, packType, fromIndex, toIndex) => {
        record.changePackPriority(worldId, packId, packType, fromIndex, toIndex)
        // The next places count from the new order, which has to show by then.
        sendAgain([packages])
        notifyOfSave()
      },
      [worldId, packages, notifyOfSave],
      [packages],
    ),
    // The world id may contain a slash, which would split the path: `a/b` has to become `a%2Fb`.
    onClickPackSettings: (packId) =>
      push(`/pack-settings/${packId}/${encodeURIComponent(worldId)}`),
  }
}

/** Packs are saved at once, a new name in the settings is not. */
function useNotifyOfSave(worldId: string) {
  const notify = useNotifyOfWorld()
  return useFacetCallback(
    ({ localWorlds }) =>
      () =>
        notify('.notificationToasts.saved', find(localWorlds, ({ id }) => id === worldId)?.name),
    [worldId, notify],
    [useSharedFacet(localWorldListFacet)],
  )
}
