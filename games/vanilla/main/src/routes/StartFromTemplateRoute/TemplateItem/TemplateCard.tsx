/*
 * Draws a template as a card with a main action and, where it applies, a second one for rating.
 * The texts, flags and narration come from useTemplateData, and this code only arranges them.
 * Among the player's own templates the origin takes the place of the rating, and fillers make up
 * the height of what a card lacks.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { DetailedCard, Tag, Typography } from '@pallix/ui'
import { IconStar } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { Rating } from './Rating'
import styles from './TemplateItem.module.css'
import { Thumbnail } from './Thumbnail'
import { useTemplateData, type TemplateProps } from './useTemplateData'

/** A template in a grid. */
export function TemplateCard(props: TemplateProps) {
  // The default for isOwnedByMeTab is the same as in useTemplateData. The two have to agree, or a
  // card without this prop would show one thing and say another.
  const { name, isOwnedByMeTab = false, onAction, onAdditionalAction } = props
  const { t } = useLocalization('TemplateCard')
  const { dimmer } = useSemanticVariants()
  const data = useTemplateData(props)
  // The rate action stands beside the main action and not inside it, so each has its own click,
  // legend and narration, and a press on one does not pass through the other.
  return (
    <DetailedCard>
      <DetailedCard.Action
        onClick={onAction}
        inputLegend={t('.start')}
        getNarrationText={data.getActionNarration}
      >
        <Thumbnail thumbnailPath={data.thumbnailPathResolved} />
        <DetailedCard.Information>
          <Typography type="body">
            <EllipsisPrimitive>{name}</EllipsisPrimitive>
          </Typography>
          <Spacing size={1} />
          <Typography type="body" variant={dimmer}>
            <EllipsisPrimitive>{data.createdBy}</EllipsisPrimitive>
          </Typography>
          <Spacing size={2} />
          {isOwnedByMeTab ? (
            <Origin origin={data.origin} />
          ) : (
            <Rating rating={data.rating} voteCount={data.voteCount} variant={dimmer} />
          )}
        </DetailedCard.Information>
      </DetailedCard.Action>
      <Mount when={data.shouldRenderRateButton}>
        <DetailedCard.AdditionalAction
          onClick={onAdditionalAction}
          inputLegend={t('.rate')}
          getNarrationText={data.getRateNarration}
        >
          <Spacing size={2} />
          <div className={styles.centredLine}>
            <IconStar />
            <Spacing size={2} />
            <Typography type="body">{t('.rate')}</Typography>
          </div>
          <Spacing size={2} />
        </DetailedCard.AdditionalAction>
      </Mount>
    </DetailedCard>
  )
}

/**
 * Marks what the player has imported. Cards without the mark or without the button below are as high
 * as those beside them that have it.
 */
function Origin({ origin }: { origin: Facet<string> }) {
  const { t } = useLocalization('TemplateCard')
  // An imported template gets the tag and the filler for the button. One that is only in the store
  // gets both fillers, and an installed one gets nothing from here. The rate button itself follows
  // isRateable and not the origin.
  return (
    <>
      <Mount when={origin} condition="imported">
        <Tag role="neutral100">{t('.imported')}</Tag>
      </Mount>
      <Mount when={origin} condition="inStore">
        <div className={styles.tagFiller} />
      </Mount>
      <Mount when={useFacetMap((origin) => origin !== 'installed', [], [origin])}>
        <Spacing size={1} />
        <div className={styles.buttonFiller} />
      </Mount>
    </>
  )
}
