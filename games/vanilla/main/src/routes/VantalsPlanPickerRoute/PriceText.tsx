/*
 * Sets a plan's name above a line with its price and the translated monthly suffix. The name is a
 * plain string, while the price is a facet handed to the text element as it is.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import type { PlanRole } from './PlanCard'
import styles from './VantalsPlanPickerRoute.module.css'

interface PriceTextProps {
  role: PlanRole
  name: string
  /** As the game writes it. */
  price: Facet<string>
}

/** What a plan is called and costs. */
export function PriceText({ role, name, price }: PriceTextProps) {
  const { t } = useLocalization('VantalsPlanPickerScreen')
  const { stronger, dimmer } = useSemanticVariants()
  // Shared by the three texts, so they differ only in their variant. `as const` keeps the literal
  // types, which would otherwise widen to `string`.
  const style = { type: 'header5B', align: 'center', role } as const
  return (
    <>
      <Typography {...style} variant={stronger}>
        {name}
      </Typography>
      <Spacing size={4} />
      <div className={styles.price}>
        <Typography {...style} variant={dimmer}>
          {price}
        </Typography>
        <Typography {...style}>{`/${t('.priceMonthly')}`}</Typography>
      </div>
    </>
  )
}
