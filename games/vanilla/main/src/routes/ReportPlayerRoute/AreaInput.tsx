/*
 * Asks in what area the reported behaviour took place and lets the player go on once one is
 * chosen. It keeps no state: the value comes in as reportArea, a pick goes out through
 * onChangeReportArea, and the options come from the shared playerReportFacet.
 */
import { useLocalization } from '@pallix/localization'
import { Modal } from '@pallix/ui'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { playerReportFacet } from '@vanilla/engine'
import { Paragraphs } from '../../components/MessageModal'
import { OptionDropdown } from './OptionDropdown'
import { StepButton } from './StepButton'
import { NONE } from './useReport'

export interface AreaInputProps {
  /**
   * NONE means that nothing has been picked yet. While the facet holds it, the button for the next
   * step stays disabled, so the caller should start from NONE and not from a real area.
   */
  reportArea: Facet<number>
  onChangeReportArea: (area: number) => void
  onConfirm: () => void
}

/** Where it happened. */
export function AreaInput({ reportArea, onChangeReportArea, onConfirm }: AreaInputProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  return (
    <>
      <Modal.Content>
        <Paragraphs texts={[t('.whereReportDescription')]} />
        <OptionDropdown
          question={t('.whereReport')}
          options={useFacetMap(
            ({ reportAreaOptions }) => reportAreaOptions,
            [],
            [useSharedFacet(playerReportFacet)],
          )}
          value={reportArea}
          onChange={onChangeReportArea}
        />
      </Modal.Content>
      <Modal.Buttons>
        <StepButton
          onClick={onConfirm}
          disabled={useFacetMap((area) => area === NONE, [], [reportArea])}
        >
          {t('.next')}
        </StepButton>
      </Modal.Buttons>
    </>
  )
}
