import { useEffect } from 'react'
import { useLocalization } from '@pallix/localization'
import { useNarrateText } from '@pallix/narrator'
import { ProgressSpinnerModal } from '@vanilla/ui'

export interface VantalsLoadingModalProps {
  /** Lets the player stop waiting. */
  onClickClose: () => void
}

/** What the service of hosted servers is busy with. Up for as long as a screen mounts it. */
export const VantalsFetchingSubscriptionInformationModal = loadingModal(
  '.fetchingSubscriptionInformation',
)
export const VantalsFetchingVantalInformationModal = loadingModal('.fetchingVantalInformation')
export const VantalsCreatingVantalModal = loadingModal('.creatingVantal')
export const VantalsActivatingSlotModal = loadingModal('.activatingSlot')
export const VantalsStoryContactingVantalsLoadingModal = loadingModal('.contactingVantals')

function loadingModal(titleKey: string) {
  return function VantalsLoadingModal({ onClickClose }: VantalsLoadingModalProps) {
    const { t } = useLocalization('Vantals.LoadingModals')
    const title = t(titleKey)
    useLoopedNarration(title)
    return <ProgressSpinnerModal.Component title={title} onClose={onClickClose} />
  }
}

const TIME_BETWEEN_READINGS = 10_000

/** Tells those who listen that it still goes on. The dialog itself is read when it opens. */
export function useLoopedNarration(text: string) {
  const { narrateText } = useNarrateText()
  useEffect(() => {
    const timer = setInterval(() => narrateText(text), TIME_BETWEEN_READINGS)
    return () => clearInterval(timer)
  }, [text, narrateText])
}
