import { find, some } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteQuery } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  notificationsFacet,
  resourcePacksFacet,
  type ResourcePack,
  type WorldPacksData,
} from '@vanilla/engine'
import type { PackActions } from '../../components/WorldSettings'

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
  useActivatePackOfLink()

  return {
    onActivatePack: useFacetCallback(
      (packs) => (packId) => packs.activate(packId, false),
      [],
      [packs],
    ),
    onDeactivatePack: useFacetCallback(
      (packs) => (packId) => {
        const isActive = ({ id }: ResourcePack) => id === packId
        const { activeTexturePacks, activeBehaviorPacks } = packs
        // The row of a pack that has just gone is there until the game's answer, and takes presses.
        if (!some(activeTexturePacks, isActive) && !some(activeBehaviorPacks, isActive)) return
        const name = findName(packs, packId)
        packs.deactivate(packId)
        notify('.notificationToasts.addonPackDeactivated', name)
      },
      [notify],
      [packs],
    ),
    onChangePackPriority: useFacetCallback(
      (packs) => (packId, _packType, fromIndex, toIndex) =>
        packs.changePackPriority(packId, fromIndex, toIndex),
      [],
      [packs],
    ),
    onClickPackSettings: useFacetCallback(
      (packs) => (packId) => packs.showSettings(packId),
      [],
      [packs],
    ),
  }
}

/** A link into the creation of a world can name a pack to begin with. */
function useActivatePackOfLink() {
  const activate = useFacetCallback(
    (packs) => (packId: string) => packs.activate(packId, true),
    [],
    [useSharedFacet(resourcePacksFacet)],
  )
  useFacetEffect(
    (isActive, packId) => {
      // The query is that of the screen in front, which may be another one.
      if (isActive && packId) activate(packId)
    },
    [activate],
    [useRouteIsActive(), useFacetMap((query) => query.get('packid'), [], [useRouteQuery()])],
  )
}

function useNotifyOfPack() {
  const { t } = useLocalization('EditWorld')
  return useFacetCallback(
    (notifications) => (key: string, packName: string) =>
      notifications.queueSnackbar(t(key, [packName])),
    [t],
    [useSharedFacet(notificationsFacet)],
  )
}

function findName(packs: WorldPacksData, packId: string) {
  // All lists: by now the game may have moved the pack from one to another.
  for (const list of [
    packs.availableTexturePacks,
    packs.availableBehaviorPacks,
    packs.activeTexturePacks,
    packs.activeBehaviorPacks,
  ]) {
    const pack = find(list, ({ id }) => id === packId)
    if (pack?.name) return pack.name
  }
  return 'Pack'
}
