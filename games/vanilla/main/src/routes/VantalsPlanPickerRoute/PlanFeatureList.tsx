/*
 * Shows a plan's features line by line and provides one narration for the whole panel. A single
 * flag, isCorePlan, picks the texts and the colour role, and decides which lines are shown as
 * missing. The visible list and the narration are put together separately, each with its own
 * conditions, so a line that is added or removed has to be changed in both.
 */
import type { ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useSemanticModifiers, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag, vantalsPDPFacet } from '@vanilla/engine'
import { NarratedPanel } from '@vanilla/ui'
import type { PlanRole } from './PlanCard'
import styles from './VantalsPlanPickerRoute.module.css'

/** What a plan offers. The core plan also shows what it lacks. */
export function PlanFeatureList({ isCorePlan }: { isCorePlan: boolean }) {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  const { dimmer } = useSemanticVariants()
  const hasStories = useFeatureFlag(FeatureFlag.HasVantalsStoriesEnabled)
  // This comes from the game as a facet and may change while the list is shown, so the line for it
  // is mounted by Mount; hasStories is a plain boolean and can use a simple condition.
  const hasFreeTrial = useFacetMap(
    ({ isVantalsTrialAvailable }) => isVantalsTrialAvailable,
    [],
    [useSharedFacet(vantalsPDPFacet)],
  )
  const role = isCorePlan ? 'PDPCore' : 'PDPPlus'
  const narration = useFacetMap(
    (hasFreeTrial) =>
      joinNarration(
        t(isCorePlan ? '.featureNarrationCore' : '.featureNarrationPlus'),
        t(isCorePlan ? '.featureLine0Narration' : '.featureLine0PlusNarration'),
        t('.featureLine1'),
        t('.featureLine2Narration'),
        t('.featureLine3'),
        t('.featureLine4'),
        t('.featureLine5Narration'),
        hasStories && t('.featureLine6'),
        !isCorePlan && hasFreeTrial && t('.featureLine7'),
        !isCorePlan && t('.featureLine8'),
      ),
    [t, isCorePlan, hasStories],
    [hasFreeTrial],
  )
  return (
    <NarratedPanel
      narrationText={narration}
      gamepadAlias={`plan-picker-feature-list-text-block-${isCorePlan ? 'core' : 'plus'}`}
    >
      <div className={styles.features}>
        <PlanFeatureListItem role={role}>
          {isCorePlan ? (
            t('.featureLine0')
          ) : (
            <div className={styles.line}>
              {t('.featureLine0Plus')}
              <Spacing size={1} />
              <Typography type="body" role={role} variant={dimmer}>
                {t('.featureLine0PlusNum')}
              </Typography>
            </div>
          )}
        </PlanFeatureListItem>
        <PlanFeatureListItem role={role}>{t('.featureLine1')}</PlanFeatureListItem>
        <PlanFeatureListItem role={role}>{t('.featureLine2')}</PlanFeatureListItem>
        <PlanFeatureListItem role={role}>{t('.featureLine3')}</PlanFeatureListItem>
        <PlanFeatureListItem role={role}>{t('.featureLine4')}</PlanFeatureListItem>
        <PlanFeatureListItem role={role}>{t('.featureLine5')}</PlanFeatureListItem>
        {hasStories && <PlanFeatureListItem role={role}>{t('.featureLine6')}</PlanFeatureListItem>}
        <Mount when={hasFreeTrial}>
          <PlanFeatureListItem role={role} disabled={isCorePlan}>
            {t('.featureLine7')}
          </PlanFeatureListItem>
        </Mount>
        <PlanFeatureListItem role={role} disabled={isCorePlan}>
          {t('.featureLine8')}
        </PlanFeatureListItem>
      </div>
    </NarratedPanel>
  )
}

interface PlanFeatureListItemProps {
  role: PlanRole
  /** Not part of this plan. */
  disabled?: boolean
  children: ReactNode
}

/**
 * Draws one line of the list. The caller decides whether the feature is missing; this component
 * only turns that into the disabled look.
 */
function PlanFeatureListItem({ role, disabled = false, children }: PlanFeatureListItemProps) {
  const modifiers = useSemanticModifiers()
  // Shared by the bullet and the text, so the two can't differ in colour or size. The const
  // assertion keeps values such as 'body' as literal types, which would otherwise widen to string.
  const style = {
    type: 'body',
    align: 'left',
    role,
    disableable: true,
    className: disabled ? modifiers.disabled : undefined,
  } as const
  // A missing feature loses its bullet, but the element around it is still rendered, so each line
  // has the same structure.
  return (
    <div className={styles.feature}>
      <div className={styles.bullet}>{!disabled && <Typography {...style}>•</Typography>}</div>
      <Typography {...style}>{children}</Typography>
    </div>
  )
}
