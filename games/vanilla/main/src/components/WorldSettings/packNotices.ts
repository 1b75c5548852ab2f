/*
 * Puts a pack's name into one of two translated texts and passes it to notify, through a callback
 * that changes only when notify or the translation does.
 */
import { useLocalization } from '@pallix/localization'
import { useCallback } from 'react'
import { useNotify } from '../../hooks'

type PackNotice =
  '.notificationToasts.addonPackActivated' | '.notificationToasts.addonPackDeactivated'

/** Tells the player what has become of a pack. */
export function useNotifyOfPack() {
  const { t } = useLocalization('EditWorld')
  const notify = useNotify()
  return useCallback(
    (notice: PackNotice, packName: string) => notify(t(notice, [packName])),
    [notify, t],
  )
}
