/*
 * Turns what is known of the local worlds, the device, the build and the player's notification
 * options into boolean facets that say which banner applies. A few conditions are derived first
 * and then combined in the returned object, so that related notices rest on the same answer.
 * Nothing is stored here: the results follow the facets they are mapped from.
 */
import { isConsolePlatform, Platform } from '@pallix/device-information'
import { deviceInformationFacet, StorageType } from '@pallix/engine'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isPreviewBuildSelector, notificationOptionsFacet } from '@vanilla/engine'
import { useLocalWorlds } from '../../worldLists'

/** Which notices the player should see above the worlds: each has a switch that silences it for good. */
export function useAllWorldsBannerStates() {
  const { isEmpty, alternativeStorageHasWorlds } = useLocalWorlds()
  const options = useSharedFacet(notificationOptionsFacet)
  const device = useSharedFacet(deviceInformationFacet)
  const isPreviewBuild = useSharedFacet(isPreviewBuildSelector)

  // The basis of the three notices about old or retail worlds, so setting
  // doNotShowOldWorldsWarning silences all three at once. The build and isPS5 then divide the
  // cases so that at most one holds: a PS5 with a preview build gets the combined notice, another
  // console with a preview build the retail one, and a console without a preview build the old
  // worlds one.
  const mayMissWorlds = useFacetMap(
    ({ doNotShowOldWorldsWarning }, { platform }) =>
      !doNotShowOldWorldsWarning && isConsolePlatform(platform),
    [],
    [options, device],
  )
  const isPS5 = useFacetMap(({ platform }) => platform === Platform.PS5, [], [device])
  // Compared on its own and not as the opposite of isRegular, so a storage type that is neither
  // EXTERNAL nor APPDATA would make both false.
  const isExternal = useFacetMap(
    ({ storageType }) => storageType === StorageType.EXTERNAL,
    [],
    [device],
  )
  const isRegular = useFacetMap(
    ({ storageType }) => storageType === StorageType.APPDATA,
    [],
    [device],
  )
  // Needs worlds in the current storage as well as in the other one, which keeps it apart from the
  // notice for an empty list. Its option counts for both notices built on it, and the one for
  // external storage also asks doNotShowHiddenLocalWorldsWarning.
  const worldsOnAlternativeStorageAndCurrentStorage = useFacetMap(
    (isEmpty, hasOthers, { doNotShowHiddenAlternativeStorageWorldsWarning }) =>
      !isEmpty && hasOthers && !doNotShowHiddenAlternativeStorageWorldsWarning,
    [],
    [isEmpty, alternativeStorageHasWorlds, options],
  )

  // The facets are made by hooks inside this literal, so none of the entries may become
  // conditional: React needs the same hooks in the same order on each render.
  return {
    alternativeStorageHasWorlds,
    worldsOnAlternativeStorageAndCurrentStorage,
    possiblyOldWorldsAvailableRetail: useFacetMap(
      (mayMissWorlds, isPreview) => mayMissWorlds && !isPreview,
      [],
      [mayMissWorlds, isPreviewBuild],
    ),
    possiblyRetailWorldsAvailablePreview: useFacetMap(
      (mayMissWorlds, isPreview, isPS5) => mayMissWorlds && isPreview && !isPS5,
      [],
      [mayMissWorlds, isPreviewBuild, isPS5],
    ),
    possiblyOldWorldsAndRetailWorldsAvailablePreviewOnPS5: useFacetMap(
      (mayMissWorlds, isPreview, isPS5) => mayMissWorlds && isPreview && isPS5,
      [],
      [mayMissWorlds, isPreviewBuild, isPS5],
    ),
    worldsUsingAlternativeStorage: useFacetMap(
      (isExternal, hasOthers, { doNotShowUsingExternalStorageWarning }) =>
        isExternal && !hasOthers && !doNotShowUsingExternalStorageWarning,
      [],
      [isExternal, alternativeStorageHasWorlds, options],
    ),
    worldsOnlyOnAlternativeStorageWhenOnRegular: useFacetMap(
      (isEmpty, hasOthers, { doNotShowAlternativeStorageHasWorlds }) =>
        isEmpty && hasOthers && !doNotShowAlternativeStorageHasWorlds,
      [],
      [isEmpty, alternativeStorageHasWorlds, options],
    ),
    worldsOnBothStoragesUsingRegularStorage: useFacetMap(
      (isRegular, areOnBoth) => isRegular && areOnBoth,
      [],
      [isRegular, worldsOnAlternativeStorageAndCurrentStorage],
    ),
    worldsOnBothStoragesUsingAlternativeStorage: useFacetMap(
      (isExternal, areOnBoth, { doNotShowHiddenLocalWorldsWarning }) =>
        isExternal && areOnBoth && !doNotShowHiddenLocalWorldsWarning,
      [],
      [isExternal, worldsOnAlternativeStorageAndCurrentStorage, options],
    ),
  }
}
