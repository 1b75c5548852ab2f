import { useLocalization } from '@pallix/localization'
import { Typography, type TypographyAlign } from '@pallix/typography'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { ProgressBar } from '../ProgressBar'
import { useSetModalNarrationText } from './narration'

/** Milliseconds between two mentions of the progress, at least. */
const NARRATION_THRESHOLD = 2000

export interface ModalProgressProps {
  /** From 0 to 1. */
  percentage: FacetProp<number>
}

/** How far a task has come, in per cent. */
export function ModalProgress({ percentage }: ModalProgressProps) {
  const { t } = useLocalization('Modal')
  const text = usePropMap(
    (percentage) => t('.progressPercentage', [String(Math.round(percentage * 100) || 0)]),
    [t],
    [percentage],
  )
  useSetModalNarrationText(text, NARRATION_THRESHOLD)
  return <LabelledBar percentage={percentage} label={text} align="center" />
}

export interface ModalInformativeProgressProps extends ModalProgressProps {
  label?: FacetProp<string>
  /** Said in place of the label. */
  narrationText?: FacetProp<string>
}

/** How far a task has come, in words of its own. */
export function ModalInformativeProgress({
  percentage,
  label = '',
  narrationText = '',
}: ModalInformativeProgressProps) {
  useSetModalNarrationText(narrationText, NARRATION_THRESHOLD)
  return <LabelledBar percentage={percentage} label={label} align="right" />
}

interface LabelledBarProps extends ModalProgressProps {
  label: FacetProp<string>
  align: TypographyAlign
}

function LabelledBar({ percentage, label, align }: LabelledBarProps) {
  return (
    <div>
      <ProgressBar percentage={percentage} />
      <Spacing size={2} />
      <Typography type="captionLong" align={align}>
        {label}
      </Typography>
    </div>
  )
}
