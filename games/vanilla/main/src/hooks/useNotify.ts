import { NO_VALUE, useFacetEffect, useSharedFacet } from '@pallix/vessa'
import { notificationsFacet } from '@vanilla/engine'
import { useCallback, useRef } from 'react'

/**
 * Tells the player in a few words what has been done. It never holds that back: a notice that comes before
 * the game takes any waits until it does.
 */
export function useNotify() {
  const notifications = useSharedFacet(notificationsFacet)
  const waiting = useRef<string[]>([]).current
  useFacetEffect(
    (notifications) => {
      for (const text of waiting.splice(0)) notifications.queueSnackbar(text)
    },
    [waiting],
    [notifications],
  )
  return useCallback(
    (text: string) => {
      const game = notifications.get()
      if (game === NO_VALUE) waiting.push(text)
      else game.queueSnackbar(text)
    },
    [notifications, waiting],
  )
}
