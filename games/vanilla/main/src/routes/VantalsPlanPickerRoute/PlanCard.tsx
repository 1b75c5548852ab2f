/*
 * Draws the card that a plan is presented on: logo, title, button and then the plan's content, one
 * below the other. The card knows nothing about plans beyond a colour role; title, button and
 * content arrive as finished nodes from the caller.
 */
import type { ReactNode } from 'react'
import { NarrationContext } from '@pallix/narrator'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Image, Reflection, Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import logo from '../../images/vantals/OVK_Logo_Primary.png'
import styles from './VantalsPlanPickerRoute.module.css'

/** The plans have colours of their own. */
export type PlanRole = 'PDPCore' | 'PDPPlus'

interface PlanCardProps {
  narration: FacetProp<string>
  planTitle: ReactNode
  button: ReactNode
  /**
   * Colours the reflection only. Border and background are the same for both plans.
   */
  reflectionRole: PlanRole
  /** What the plan offers. */
  children: ReactNode
}

export function PlanCard({
  narration,
  planTitle,
  button,
  reflectionRole,
  children,
}: PlanCardProps) {
  const { neutral, informative } = useSemanticColors()
  // The narration context encloses the whole card, so the button and the content passed in both
  // stand within its text.
  return (
    <NarrationContext text={narration}>
      <div className={clsx(styles.card, neutral.border.base, informative.background.base)}>
        <Reflection effect="specular" role={reflectionRole} interactive={false} />
        <Image className={styles.logo} src={logo} imageRendering="pixelated" />
        <Spacing size={4} />
        {planTitle}
        <Spacing size={4} />
        {button}
        <Spacing size={4} />
        {children}
      </div>
    </NarrationContext>
  )
}
