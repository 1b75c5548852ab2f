/*
 * Holds the steps of a report that only tell something: two warnings, and the confirmation at the
 * end. Each puts its paragraphs above its buttons and leaves the way on to the callbacks it is
 * given. The warnings share one pair of buttons, so they differ only in their text.
 */
import { useLocalization } from '@pallix/localization'
import { Button, Modal } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { Paragraphs } from '../../components/MessageModal'
import { StepButton } from './StepButton'

interface WarningProps {
  onConfirm: () => void
  onCancel: () => void
}

/**
 * `ways` gathers both callbacks and passes them unchanged to the buttons; only the gamertag is
 * used here.
 */
export function FriendWarning({
  gamertag,
  ...ways
}: WarningProps & {
  gamertag: Facet<string>
}) {
  const { t } = useLocalization('ReportPlayerRoute')
  const text = useFacetMap((name) => t('.friendWarningText', [name]), [t], [gamertag])
  return (
    <>
      <Modal.Content>
        <Paragraphs texts={[text]} />
      </Modal.Content>
      <WarningButtons {...ways} />
    </>
  )
}

/** Who reports a lot is asked to take care. */
export function ReportLimitWarning(ways: WarningProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  return (
    <>
      <Modal.Content>
        <Paragraphs texts={[t('.reportLimitWarningText1'), t('.reportLimitWarningText2')]} />
      </Modal.Content>
      <WarningButtons {...ways} />
    </>
  )
}

function WarningButtons({ onConfirm, onCancel }: WarningProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  // Reporting on comes first at index 0 and cancelling second. `StepButton` gets no `disabled`, so
  // it takes the alias on which the dialog's focus begins.
  return (
    <Modal.Buttons>
      <StepButton inputLegend={t('.next')} onClick={onConfirm}>
        {t('.warningReportAnyway')}
      </StepButton>
      <Button gamepadIndex={1} delayedClick inputLegend={t('.next')} onClick={onCancel}>
        {t('.cancel')}
      </Button>
    </Modal.Buttons>
  )
}

export function ReportConfirmation({ onConfirm }: { onConfirm: () => void }) {
  const { t } = useLocalization('ReportPlayerRoute')
  return (
    <>
      <Modal.Content>
        <Paragraphs texts={[t('.reportConfirmation')]} />
      </Modal.Content>
      <Modal.Buttons>
        <StepButton onClick={onConfirm}>{t('.next')}</StepButton>
      </Modal.Buttons>
    </>
  )
}
