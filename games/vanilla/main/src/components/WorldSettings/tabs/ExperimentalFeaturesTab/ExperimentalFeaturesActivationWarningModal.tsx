import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouteIsActive } from '@pallix/router'
import { Mount, useFacetCallback, useFacetMap } from '@pallix/vessa'
import { betaFeatureToggledFacet } from '@vanilla/engine'
import { useEffect } from 'react'
import { MessageModal } from '../../../MessageModal'
import type { WorldSettingsProps } from '../../props'
import { endActivationRequest, useAreAllExperimentsOff } from './activationRequest'

/** Comes up before the first experiment of a world is switched on. */
export function ExperimentalFeaturesActivationWarningModal({
  experimentsData,
}: Pick<WorldSettingsProps, 'experimentsData'>) {
  const isDue = useFacetMap(
    ({ userTriedToActivateToggle }, areAllOff, isActive) =>
      userTriedToActivateToggle && areAllOff && isActive,
    [],
    [betaFeatureToggledFacet, useAreAllExperimentsOff(experimentsData), useRouteIsActive()],
  )
  // Or the warning would come up over the next world, and switch on an experiment of this one.
  useEffect(() => () => endActivationRequest(), [])
  return (
    <Mount when={isDue}>
      <Warning.Component />
    </Mount>
  )
}

/** Registered, so that it lies over the whole page and not only over the settings. */
const Warning = registerModal(function Warning() {
  const { t } = useLocalization('CreateNewWorld.experimentalFeatures')
  const cancel = () => endActivationRequest()
  const confirm = useFacetCallback(
    ({ doSetToggleValue }) =>
      () => {
        doSetToggleValue()
        endActivationRequest(true)
      },
    [],
    [betaFeatureToggledFacet],
  )
  return (
    <MessageModal
      title={t('.activateExperimentsConfirmationTitle')}
      text={[
        t('.activateExperimentsConfirmationDescriptionPart1'),
        t('.activateExperimentsConfirmationDescriptionPart2'),
        t('.activateExperimentsConfirmationDescriptionPart3'),
      ]}
      buttons={[
        {
          label: t('.activateExperimentsConfirmationCancel'),
          inputLegend: t('.activateExperimentsConfirmationCancelInputLegend'),
          variant: 'primary',
          gamepadAlias: 'cnw-bfw-cancel',
          onClick: cancel,
        },
        {
          label: t('.activateExperimentsConfirm'),
          inputLegend: t('.activateExperimentsConfirmationConfirmInputLegend'),
          onClick: confirm,
        },
      ]}
      onClose={cancel}
    />
  )
})
