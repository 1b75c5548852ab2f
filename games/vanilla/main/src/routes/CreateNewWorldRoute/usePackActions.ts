import {
  sendAgain,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
} from '@pallix/vessa'
import { resourcePacksFacet, type WorldPacksData } from '@vanilla/engine'
import {
  getPackName,
  isPackActive,
  useActivatePackOfLink,
  useNotifyOfPack,
  type PackActions,
} from '../../components/WorldSettings'

/** What players can do with the packs of a world that is still to be made, and the notices about it. */
export function usePackActions(): PackActions {
  const packs = useSharedFacet(resourcePacksFacet)
  const notify = useNotifyOfPack()

  useFacetEffect(
    (packs) => {
      if (!packs.lastActivatedPackId) return
      notify('.notificationToasts.addonPackActivated', findName(packs, packs.lastActivatedPackId))
      packs.clearLastActivatedPackId()
    },
    [notify],
    [packs],
  )
  useActivatePackOfLink(
    useFacetCallback((packs) => (packId) => packs.activate(packId, true), [], [packs]),
    useFacetMap(() => true, [], [packs]),
  )

  return {
    onActivatePack: useFacetCallback(
      (packs) => (packId) => packs.activate(packId, false),
      [],
      [packs],
    ),
    onDeactivatePack: useFacetCallback(
      (packs) => (packId) => {
        if (!isPackActive(packs, packId)) return
        const name = findName(packs, packId)
        packs.deactivate(packId)
        notify('.notificationToasts.addonPackDeactivated', name)
      },
      [notify],
      [packs],
    ),
    onChangePackPriority: useFacetCallback(
      (record) => (packId, _packType, fromIndex, toIndex) => {
        record.changePackPriority(packId, fromIndex, toIndex)
        // The next places count from the new order, which has to show by then.
        sendAgain([packs])
      },
      [packs],
      [packs],
    ),
    onClickPackSettings: useFacetCallback(
      (packs) => (packId) => packs.showSettings(packId),
      [],
      [packs],
    ),
  }
}

/** By now the game may have moved the pack from one list to another. */
const findName = (packs: WorldPacksData, packId: string) =>
  getPackName(packId, [
    packs.availableTexturePacks,
    packs.availableBehaviorPacks,
    packs.activeTexturePacks,
    packs.activeBehaviorPacks,
  ])
