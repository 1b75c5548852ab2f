import { isDesktopPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'

/** Only there can players choose files of their own. */
export const useIsDesktop = (): Facet<boolean> =>
  useFacetMap(
    ({ platform, arvrPlatform }) => isDesktopPlatform(platform, arvrPlatform),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
