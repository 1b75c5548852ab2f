/*
 * Draws the banner at the top of the purchase form, with a logo, the price text and the picture of
 * the plan. The price text and the choice of plan are facets, while `isNarrow` is a plain boolean.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Image } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import logo from '../../images/vantals/orvane-vantals-logo.png'
import coreArt from '../../images/vantals/vantals-core-banner-image.png'
import plusArt from '../../images/vantals/vantals-plus-banner-image.png'
import styles from './VantalsPurchaseSubscriptionRoute.module.css'

interface VantalsPurchaseSubscriptionBannerProps {
  bannerPriceText: Facet<string>
  isPlus: Facet<boolean>
  /**
   * Leaves out only the logo; the price and the plan's picture stay.
   */
  isNarrow: boolean
}

/** What is sold here, and for how much. */
export function VantalsPurchaseSubscriptionBanner({
  bannerPriceText,
  isPlus,
  isNarrow,
}: VantalsPurchaseSubscriptionBannerProps) {
  // The picture's `useFacetMap` is called inside the markup below. Don't make it conditional like
  // the logo, since hooks must run in the same order on each render.
  const { background } = useSemanticColors('informative')
  return (
    <div className={clsx(styles.banner, background.base)}>
      {!isNarrow && <Image className={styles.logo} src={logo} imageRendering="pixelated" />}
      <div className={styles.price}>
        <Typography type="body" role="neutral">
          {bannerPriceText}
        </Typography>
      </div>
      <Image
        className={styles.art}
        src={useFacetMap((isPlus) => (isPlus ? plusArt : coreArt), [], [isPlus])}
        imageRendering="pixelated"
      />
    </div>
  )
}
