/*
 * Draws the report form as four panels: what to report, why, a comment, and the buttons that send
 * or cancel. The panels keep no state of their own; they read the facets of one shared
 * `StoryReport` and call its setters. That is how a choice in one panel reaches another: the
 * target changes the description of the comment field, and the reason enables the report button.
 * The content itself is needed just for the author's name in the first panel.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Button, PanelButton, TextField } from '@pallix/ui'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { ModalMenuDropdown, type ModalMenuDropdownProps } from '../../components/ModalMenuDropdown'
import { otherReasons, reasons, targetTexts, toOptions } from './choices'
import type { ReportedContent } from './useReportedContent'
import type { StoryReport } from './useStoryReport'
import styles from './VantalsStoriesReportFeedItemRoute.module.css'

export interface ReportFormProps {
  report: StoryReport
  /**
   * Null leaves the author's name in the title of the target panel empty.
   */
  content: Facet<ReportedContent | null>
}

export function ReportForm({ report, content }: ReportFormProps) {
  const { border } = useSemanticColors('neutral')
  return (
    <div className={clsx(styles.box, border.base)}>
      <DeferredMount>
        <TargetPanel report={report} content={content} />
      </DeferredMount>
      <DeferredMount>
        <ReasonPanel report={report} />
      </DeferredMount>
      <DeferredMount>
        <CommentField report={report} />
      </DeferredMount>
      <DeferredMount>
        <ReportPanel report={report} />
      </DeferredMount>
    </div>
  )
}

/** A dropdown whose menu counts its close button, too. */
function Choice<Value>({
  rows,
  ...props
}: Omit<ModalMenuDropdownProps<Value>, 'closeButtonNarrationSuffix'> & {
  /**
   * How many choices the menu has, without the close button. It has to equal the length of
   * `options`, or the close button is announced with another total than the rows.
   */
  rows: number
}) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  // With 2 rows this is `3`: `toOptions` numbers the rows 1 of 3 and 2 of 3, and the close button
  // becomes 3 of 3.
  const last = String(rows + 1)
  return (
    <ModalMenuDropdown {...props} closeButtonNarrationSuffix={t('.enumeration', [last, last])} />
  )
}

function TargetPanel({ report, content }: ReportFormProps) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  // `item` is the post or comment that the address speaks of, and it stays the first row whatever
  // the player picks. `target` is the current choice, which can also be the author.
  const { item, target, setTarget } = report
  const label = useFacetMap(
    (content) => t('.targetPanel.title', [content?.authorGamertag ?? '']),
    [t],
    [content],
  )
  const about = useFacetMap((target) => t(targetTexts[target].description), [t], [target])
  // There are two rows, the item and its author, which is what `rows={2}` below relies on.
  // `target` is among the inputs because the rows carry their own selected state and have to be
  // made again when the choice moves.
  const options = useFacetMap(
    (item, target) =>
      toOptions(
        t,
        [
          { value: item, label: targetTexts[item].label },
          { value: 'gamertag', label: targetTexts.gamertag.label },
        ],
        target,
      ),
    [t],
    [item, target],
  )
  return (
    <Panel
      narrationText={useFacetMap(
        (label) => joinNarration(label, t('.targetPanel.description')),
        [t],
        [label],
      )}
    >
      <PanelLabel>{label}</PanelLabel>
      <PanelDescription>{t('.targetPanel.description')}</PanelDescription>
      <Spacing size={2} />
      <Choice
        title={t('.targetOptions.title')}
        options={options}
        rows={2}
        value={target}
        onItemSelect={setTarget}
        dropdownNarrationSuffix={about}
      />
      <Spacing size={1} />
      <PanelDescription>{about}</PanelDescription>
    </Panel>
  )
}

function ReasonPanel({ report }: Pick<ReportFormProps, 'report'>) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  // The two choices are kept apart. Going from `somethingElse` to another reason unmounts the
  // second menu but doesn't clear `otherReason`, so the earlier choice shows again if the player
  // comes back to it.
  const { reason, otherReason, setReason, setOtherReason } = report
  // Both menus have the same title and placeholder, since the second one goes on with the question
  // of the first.
  const menu = {
    title: t('.reasonOptions.title'),
    placeholderText: t('.reasonOptions.placeholder'),
  }
  const otherOptions = useFacetMap(
    (chosen) => toOptions(t, otherReasons, chosen),
    [t],
    [otherReason],
  )
  return (
    <Panel narrationText={joinNarration(t('.reasonPanel.title'), t('.reasonPanel.description'))}>
      <PanelLabel>{t('.reasonPanel.title')}</PanelLabel>
      <PanelDescription>{t('.reasonPanel.description')}</PanelDescription>
      <Spacing size={2} />
      <Choice
        {...menu}
        options={useFacetMap((chosen) => toOptions(t, reasons, chosen), [t], [reason])}
        rows={reasons.length}
        value={reason}
        onItemSelect={setReason}
      />
      <Mount when={reason} condition="somethingElse">
        <Spacing size={2} />
        <Choice
          {...menu}
          options={otherOptions}
          rows={otherReasons.length}
          value={otherReason}
          onItemSelect={setOtherReason}
        />
      </Mount>
    </Panel>
  )
}

function CommentField({ report }: Pick<ReportFormProps, 'report'>) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  // The description joins a sentence about the current target with one that is the same for all
  // targets, so it changes as soon as another target is picked. The comment is optional: the
  // report button doesn't depend on it.
  const { target, comment, setComment } = report
  return (
    <TextField
      label={t('.commentPanel.title')}
      description={useFacetMap(
        (target) =>
          [
            t(targetTexts[target].commentDescription),
            t('.commentPanel.description.addComment'),
          ].join(' '),
        [t],
        [target],
      )}
      placeholder={t('.commentPanel.placeholder')}
      rows={6}
      maxLength={350}
      value={comment}
      onChange={setComment}
    />
  )
}

function ReportPanel({ report }: Pick<ReportFormProps, 'report'>) {
  const { t } = useLocalization('VantalsStories.ReportFeedItem')
  const { goBack } = useRouterAPI()
  // Looks at `reasonToSend` rather than `reason`, because `somethingElse` alone isn't an answer
  // yet. Choosing it gives undefined and keeps the button disabled; choosing `fraud` in the second
  // menu then gives `fraud` and enables it.
  const isIncomplete = useFacetMap((reason) => reason === undefined, [], [report.reasonToSend])
  // The positions are written out by hand, 1 of 2 and 2 of 2, beside the gamepad indices 0 and 1.
  // Another button would need all of them changed. The hint about the missing reason is narrated
  // just while the report button is disabled.
  return (
    <PanelButton
      title={t('.reportPanel.title')}
      description={t('.reportPanel.description')}
      stackedButtons
      buttons={
        <>
          <Button
            variant="destructive"
            gamepadIndex={0}
            inputLegend={t('.buttonLegend')}
            narrationSuffix={useFacetMap(
              (isIncomplete) =>
                joinNarration(
                  t('.enumeration', ['1', '2']),
                  isIncomplete && t('.reportPanel.report.disabledHint'),
                ),
              [t],
              [isIncomplete],
            )}
            disabled={isIncomplete}
            waitsToBeRead
            onClick={report.send}
          >
            {t('.reportPanel.report')}
          </Button>
          <PanelButton.ButtonSpacing />
          <Button
            gamepadIndex={1}
            inputLegend={t('.buttonLegend')}
            narrationSuffix={t('.enumeration', ['2', '2'])}
            onClick={goBack}
          >
            {t('.reportPanel.cancel')}
          </Button>
        </>
      }
    />
  )
}
