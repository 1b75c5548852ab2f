import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet } from '@vanilla/engine'

/**
 * Tells the player in a few words what has been done. It never holds that back: as long as the game takes
 * no notices, there is none.
 */
export const useNotify = () =>
  useFacetCallback(
    (notifications) => (text: string) => notifications.queueSnackbar(text),
    [],
    [useSharedFacet(notificationsFacet)],
  )
