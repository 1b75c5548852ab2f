/*
 * Tells a banned player how long the ban lasts, why it was given and where to read more. The
 * expiration decides between two sets of texts, suspension or ban, and only a suspension gets a
 * countdown. The reason flows into one line that is both shown and narrated. Once mounted, the
 * message offers its help button as the target for the focus. It follows both facets, so a
 * suspension that the game turns into a ban changes in place.
 */
import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { Banner, Button } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { NO_VALUE, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { WebBrowserLink } from '@vanilla/engine'
import { clsx } from 'clsx'
import { useOpenLink } from '../../hooks'
import styles from './BannedMessage.module.css'
import { BannedMessageInTab } from './BannedMessageInTab'
import { CountdownTimer } from './CountdownTimer'
import { checkIsTemporaryBan } from './expiration'

const HELP_ALIAS = 'banned-message-help'

export interface BannedMessageProps {
  /** As the game names it; empty when it gives none. */
  reason: Facet<string>
  /** When a suspension ends. Anything but a date means that the ban is for good. */
  expiration: Facet<string>
  usedInDrawer?: boolean
}

/** Stands in place of what a banned player may not use: for how long, why, and where to read more. */
export function BannedMessage({ reason, expiration, usedInDrawer = false }: BannedMessageProps) {
  // Unwrapped into a plain value because it picks the translations and the structure, not just a
  // text. A new end date that is still a suspension leaves the result at true.
  const isTemporary = useFacetUnwrap(useFacetMap(checkIsTemporaryBan, [], [expiration]))
  const { t: tSuspended } = useLocalization('PlayScreen.SuspendedMessage')
  const { t: tBanned } = useLocalization('PlayScreen.BannedMessage')
  // Compared with true because the value may still be NO_VALUE here. The ban texts that this picks
  // in that case are not shown, as the component then returns null below.
  const t = isTemporary === true ? tSuspended : tBanned
  const { t: tReason } = useLocalization('BannedOrSuspendedReason')
  const { background, border } = useSemanticColors('neutral80')
  const { dimmest } = useSemanticVariants()
  const openHelp = useOpenLink(WebBrowserLink.BannedHelpPage)
  // An empty reason falls back to the policy violation, so the key becomes
  // ".zentro.report.policyViolation" rather than a bare dot.
  const reasons = useFacetMap(
    (reason) => `${t('.reasonsTitle')} ${tReason(`.${reason || 'zentro.report.policyViolation'}`)}`,
    [t, tReason],
    [reason],
  )
  // Joins the same texts that stand on the screen, in the same order, so a paragraph added to the
  // list below has to be added here too.
  const narration = useFacetMap(
    (reasons) =>
      [t('.title'), reasons, t('.bodyFirstParagraph'), t('.bodySecondParagraph')].join(
        NARRATION_SEPARATOR,
      ),
    [t],
    [reasons],
  )
  const message = useRef<HTMLDivElement>(null)
  // Must stay below the last hook: React needs the same hooks in every render, also in those
  // before the expiration has a value.
  if (isTemporary === NO_VALUE) return null

  // Only the drawer with a countdown stacks its header. A ban there has the title alone.
  const isStacked = usedInDrawer && isTemporary
  return (
    <NarrationContext text={narration}>
      {/* It may have taken the place of what had the focus. */}
      <Landmark containerRef={message} delegateFocusByAlias={HELP_ALIAS}>
        <div ref={message} className={styles.message}>
          <Banner role="noticeTint">
            <div className={clsx(styles.header, isStacked && styles.stacked)}>
              <Banner.Text>{t('.title')}</Banner.Text>
              {isTemporary && <CountdownTimer endDate={expiration} />}
            </div>
          </Banner>
          <div
            className={clsx(
              styles.body,
              !usedInDrawer && styles.bordered,
              background.base,
              border.base,
            )}
          >
            {[reasons, t('.bodyFirstParagraph'), t('.bodySecondParagraph')].map((text, index) => (
              <div key={index}>
                {index > 0 && <Spacing size={3} />}
                <Typography type="captionShort" variant={dimmest} align="left">
                  {text}
                </Typography>
              </div>
            ))}
            <Spacing size={2} />
            <div className={styles.help}>
              <Button
                imgSrc={IconExternalLink.imgSrc}
                inputLegend={t('.helpButton')}
                onClick={openHelp}
                gamepadAlias={HELP_ALIAS}
              >
                {t('.helpButton')}
              </Button>
            </div>
          </div>
        </div>
      </Landmark>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </NarrationContext>
  )
}

// The two files import each other. That works because BannedMessageInTab reads BannedMessage only
// when it renders, after both have loaded.
BannedMessage.InTab = BannedMessageInTab
