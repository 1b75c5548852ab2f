import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import {
  createFacet,
  Mount,
  useFacetCallback,
  useFacetMap,
  usePropMap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import { notificationsFacet, type VantalWorld } from '@vanilla/engine'
import { ProgressSpinnerModal } from '@vanilla/ui'
import { MessageModal } from '../../../components/MessageModal'
import { playScreenPath } from '../../../helper/paths'
import { PlayScreenTabs } from '../../../helper/playScreen'
import { useLeaveVantal } from './useLeaveVantal'

/**
 * The one that the player has last asked to leave. The list may drop it before the game has told how
 * it went, and the screen may be a new one by then.
 */
const leaving = createFacet({ initialValue: { id: '', name: '' } })

/** Asks whether the player means it, waits for the game, and tells what became of it. */
export function useLeaving() {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { replace } = useRouterAPI()
  const question = VantalsLeaveVantalModal.useModal()
  const error = VantalsLeaveVantalErrorModal.useModal()
  const vantalName = useFacetMap(({ name }) => name, [], [leaving])
  const { leaveVantal, inProgress } = useLeaveVantal({
    vantalId: useFacetMap(({ id }) => id, [], [leaving]),
    onSuccess: useFacetCallback(
      (notifications, name) => () => {
        notifications.queueSnackbar(t('.leaveVantalNotification', [name]))
        replace(playScreenPath(PlayScreenTabs.Vantals))
      },
      [t, replace],
      [useSharedFacet(notificationsFacet), vantalName],
    ),
    onError: error.show,
  })
  return {
    askToLeave: useCallback(
      ({ id, vantalName }: VantalWorld) => {
        leaving.set({ id: String(id), name: vantalName })
        question.show()
      },
      [question.show],
    ),
    modals: (
      <>
        <Mount when={question.isVisible}>
          <VantalsLeaveVantalModal.Component
            vantalName={vantalName}
            onClose={question.hide}
            onLeaveVantal={leaveVantal}
          />
        </Mount>
        <Mount when={inProgress}>
          <ProgressSpinnerModal.Component title={t('.leaveVantalProgressMessage')} />
        </Mount>
        <Mount when={error.isVisible}>
          <VantalsLeaveVantalErrorModal.Component onClose={error.hide} />
        </Mount>
      </>
    ),
  }
}

export interface VantalsLeaveVantalModalProps {
  vantalName: FacetProp<string>
  onClose: () => void
  onLeaveVantal: () => void
}

export const VantalsLeaveVantalModal = registerModal(function VantalsLeaveVantalModal({
  vantalName,
  onClose,
  onLeaveVantal,
}: VantalsLeaveVantalModalProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.vantalsLeaveVantalModal')
  return (
    <MessageModal
      title={t('.title')}
      text={usePropMap((name) => t('.description', [name]), [t], [vantalName])}
      buttons={[
        {
          label: t('.cancelAction'),
          gamepadAlias: 'vantalsLeaveVantalModalCancel',
          onClick: onClose,
        },
        {
          label: t('.leaveVantalAction'),
          variant: 'destructive',
          onClick() {
            onClose()
            onLeaveVantal()
          },
        },
      ]}
    />
  )
})

export const VantalsLeaveVantalErrorModal = registerModal(function VantalsLeaveVantalErrorModal({
  onClose,
}: {
  onClose: () => void
}) {
  const { t } = useLocalization('PlayScreen.vantalsTab.vantalsLeaveVantalErrorModal')
  return (
    <MessageModal
      title={t('.title')}
      text={t('.description')}
      center
      buttons={[{ label: t('.closeAction'), onClick: onClose }]}
      onClose={onClose}
    />
  )
})
