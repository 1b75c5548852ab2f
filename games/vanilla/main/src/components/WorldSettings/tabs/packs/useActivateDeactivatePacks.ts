import { some } from '@pallix/gameface-hacks'
import { useFocusTreeAPI } from '@pallix/gamepad-visual'
import { useNarrationEnabled } from '@pallix/narrator'
import { useIsAnyModalVisible } from '@pallix/ui'
import { useFacetCallback, useFacetEffect, type Facet } from '@pallix/vessa'
import { useCallback, useRef } from 'react'
import { ResourcePacksPlatformLockedModal } from '../../modals'
import type { PackTabProps } from '../../props'
import {
  createPackActionGamepadAlias,
  getPacks,
  type PackCollectionKey,
  type PackListGamepadAliases,
  type PackOperation,
  type WorldPackType,
} from './packOperations'
import { usePackOperationNarration } from './usePackOperationNarration'

export interface ActivateDeactivatePacksOptions extends Pick<
  PackTabProps,
  'worldPacks' | 'multiplayerData' | 'onActivatePack' | 'onDeactivatePack'
> {
  packType: WorldPackType
  packsGamepadAliases: PackListGamepadAliases
}

interface LastOperation {
  operation: PackOperation
  id: string
  collectionKey: PackCollectionKey
}

/**
 * Activates and removes packs. The game may ask, download or refuse first: only once the pack has left
 * its list, the player hears of it. The focus goes on to the pack that took its place, as in any list, and
 * from the last one to what is there instead.
 */
export function useActivateDeactivatePacks({
  packType,
  packsGamepadAliases,
  worldPacks,
  multiplayerData,
  onActivatePack,
  onDeactivatePack,
}: ActivateDeactivatePacksOptions) {
  const focusTree = useFocusTreeAPI()
  const isNarrationEnabled = useNarrationEnabled()
  const narrate = usePackOperationNarration()
  const showPlatformLocked = ResourcePacksPlatformLockedModal.useShowModal()
  const lastOperation = useRef<LastOperation>()
  const isAsked = useIsAnyModalVisible()

  useFacetEffect(
    (worldPacks) => {
      if (!lastOperation.current) return
      const { operation, id, collectionKey } = lastOperation.current
      const packs = getPacks(worldPacks, packType, collectionKey)
      if (some(packs, (pack) => pack.id === id)) return
      lastOperation.current = undefined

      narrate(operation)
      // While the game was busy, the player may have gone on to something else.
      const button = createPackActionGamepadAlias(operation, id)
      const isHere = isAsked.get() === true || focusTree.current.nameFocused().includes(button)
      if (packs.length > 0 || !isHere) return
      const aliases = packsGamepadAliases[collectionKey]
      const alias = isNarrationEnabled ? aliases?.emptyStateMessageAlias : aliases?.tabsAlias
      // The message in place of an empty list is still to come.
      if (alias) focusTree.current.awaitFocus([alias])
    },
    [packType, packsGamepadAliases, isNarrationEnabled, narrate, focusTree, isAsked],
    [worldPacks],
  )

  const activatePack = useFacetCallback(
    (multiplayerData) =>
      (
        id: string,
        packName: Facet<string>,
        packSize: Facet<string>,
        isPlatformLocked: boolean,
        collectionKey: PackCollectionKey,
      ) => {
        lastOperation.current = { operation: 'activate', id, collectionKey }
        if (!isPlatformLocked || !multiplayerData.multiplayerGame) {
          return onActivatePack(id, packType, packName, packSize)
        }
        showPlatformLocked({
          multiplayerData,
          packId: id,
          packType,
          packName,
          packSize,
          onActivatePack,
        })
      },
    [packType, onActivatePack, showPlatformLocked],
    [multiplayerData],
  )
  const deactivatePack = useCallback(
    (id: string, collectionKey: PackCollectionKey) => {
      lastOperation.current = { operation: 'remove', id, collectionKey }
      onDeactivatePack(id, packType)
    },
    [packType, onDeactivatePack],
  )
  return { activatePack, deactivatePack }
}
