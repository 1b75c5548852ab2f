/*
 * Pairs an accordion for the question with a single focusable block for its answer. The title
 * labels the accordion, while the narration hint gives the place in the list and tells how to
 * expand it. The paragraphs are joined into one narration text, so the answer is read in one go.
 * Opening is reported to telemetry; closing is not.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Focus, focusClass, InteractivePrimitive, Spacing } from '@pallix/ui-primitive'
import { useButtonTelemetry } from '@vanilla/ui'
import { clsx } from 'clsx'
import { Accordion } from '../Accordion'
import styles from './VantalsPDP.module.css'

/**
 * Paragraphs serve as their own React keys, so no two in one entry may be equal.
 */
export interface FAQEntry {
  title: string
  /** One paragraph each. */
  text: string[]
}

interface VantalsPDPFAQAccordionProps {
  data: FAQEntry
  /** The place among all questions, from 0. */
  index: number
  /**
   * With index 2 and length 3 the hint gets '3' and '3', and no gap follows, as 2 < 2 is false.
   */
  length: number
  screenAnalyticsId: string
}

/** A question that opens its answer. */
export function VantalsPDPFAQAccordion({
  data: { title, text },
  index,
  length,
  screenAnalyticsId: screen,
}: VantalsPDPFAQAccordionProps) {
  const { t } = useLocalization('VantalsPDPFAQAccordion')
  const { background, border } = useSemanticColors('neutral')
  const { dimmer } = useSemanticVariants()
  const reportButton = useButtonTelemetry()
  const reportOpening = (isExpanded: boolean) => {
    if (!isExpanded) return
    // Counted from 0 here, unlike the narration: the first question is reported as '0' but read as
    // 1.
    reportButton({ screen, button: 'FAQItem', details: { index: String(index) } })
  }
  return (
    <>
      <Accordion
        label={title}
        narrationHint={[
          t('.enumeration', [String(index + 1), String(length)]),
          t('.clickToExpand'),
        ].join(NARRATION_SEPARATOR)}
        onChange={reportOpening}
      >
        <InteractivePrimitive
          className={clsx(styles.answer, background.base, border.base)}
          classNameFocused={focusClass}
          inputLegend={false}
          narrationText={joinNarration(t('.textBlock'), ...text)}
        >
          <Focus role="neutral" />
          {text.map((paragraph) => (
            <Typography key={paragraph} type="captionLong" variant={dimmer}>
              {paragraph}
            </Typography>
          ))}
        </InteractivePrimitive>
      </Accordion>
      {index < length - 1 && <Spacing size={2} />}
    </>
  )
}
