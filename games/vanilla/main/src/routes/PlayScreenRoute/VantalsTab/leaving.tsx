/*
 * Leads the player through leaving a server: a question, a spinner while the game works, then a
 * notification or an error. Asking stores the server's id and name in leavingVantal, and the later
 * steps read them from there and not from the list. The request and its result are handled by
 * useLeaveVantal, which calls back into this hook. The caller has to render the returned modals,
 * or asking has no visible effect.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  usePropMap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { vantalsMembershipFacet, type VantalWorld } from '@vanilla/engine'
import { ProgressSpinnerModal } from '@vanilla/ui'
import { MessageModal } from '../../../components/MessageModal'
import { playScreenPath } from '../../../helper/paths'
import { PlayScreenTabs } from '../../../helper/playScreen'
import { useNotify } from '../../../hooks'
import { useLeaveVantal } from './useLeaveVantal'
import { leavingVantal } from './vantals'

/** Asks whether the player means it, waits for the game, and tells what became of it. */
export function useLeavingVantal() {
  const { t } = useLocalization('PlayScreen.vantalsTab')
  const { replace } = useRouterAPI()
  const question = VantalsLeaveVantalModal.useModal()
  const error = VantalsLeaveVantalErrorModal.useModal()
  const vantalName = useFacetMap(({ name }) => name, [], [leavingVantal])
  const notify = useNotify()
  // The id is a facet, so the request goes to the server stored by the latest askToLeave. The
  // success callback reads the name in the same way, and thus the notification needs no list
  // entry.
  const { leaveVantal, inProgress } = useLeaveVantal({
    vantalId: useFacetMap(({ id }) => id, [], [leavingVantal]),
    onSuccess: useFacetCallback(
      (name) => () => {
        notify(t('.leaveVantalNotification', [name]))
        // Goes to the tab without naming a server. The side menu then sees that none is chosen and
        // selects the first of those that remain.
        replace(playScreenPath(PlayScreenTabs.Vantals))
      },
      [notify, t, replace],
      [vantalName],
    ),
    onError: error.show,
  })
  // The question and the error are shown and hidden by hand, but the spinner follows the game's
  // progress and needs no call to hide it.
  return {
    askToLeave: useFacetCallback(
      (membership) =>
        ({ id, vantalName }: VantalWorld) => {
          // The result that is still to come belongs to the one before.
          if (membership.leaveVantalProgress === FacetTaskState.RUNNING) return
          // Stored before the question opens, because its text shows this name. The id is kept as
          // a string, 7 as '7', since useIsNoneSelected compares it strictly with the id in the
          // path.
          leavingVantal.set({ id: String(id), name: vantalName })
          question.show()
        },
      [question.show],
      [useSharedFacet(vantalsMembershipFacet)],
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
      horizontal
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
            // The question goes away before the request starts, so it doesn't stay up together
            // with the spinner.
            onClose()
            onLeaveVantal()
          },
        },
      ]}
    />
  )
})

/**
 * Gives no cause, since useLeaveVantal reports its different failures through the same onError.
 * The button and the modal's own way of closing both lead to onClose.
 */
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
