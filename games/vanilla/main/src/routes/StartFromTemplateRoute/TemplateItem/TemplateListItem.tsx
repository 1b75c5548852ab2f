/*
 * Draws a template as a row: picture, name, creator and then either the imported tag or the
 * rating, with a rate action at the side where it applies. The texts, flags and narration come
 * from useTemplateData, which the card uses too, so a change made there reaches both forms. Unlike
 * the card, a row has no fillers for the parts it lacks.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, Tag, Typography } from '@pallix/ui'
import { IconStar } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { Rating } from './Rating'
import styles from './TemplateItem.module.css'
import { Thumbnail } from './Thumbnail'
import { useTemplateData, type TemplateProps } from './useTemplateData'

/** A template in a list. */
export function TemplateListItem(props: TemplateProps) {
  // A caller may leave out onAdditionalAction. The empty function then takes its place, so the
  // rate action has something to call.
  const { name, isOwnedByMeTab = false, onAction, onAdditionalAction = noop } = props
  const { t } = useLocalization('TemplateCard')
  const { dimmest } = useSemanticVariants()
  // Takes the props as a whole, with the name and the place in the list, because the narration is
  // made from them.
  const data = useTemplateData(props)
  // Only an imported template gets a mark here: "installed" and "inStore" add nothing to the row.
  // The picture is told that it is not in a card, which gives it its border.
  return (
    <ListItem tall>
      <ListItem.Action
        onClick={onAction}
        inputLegend={t('.start')}
        getNarrationText={data.getActionNarration}
      >
        <div className={styles.rowPicture}>
          <Thumbnail isCard={false} thumbnailPath={data.thumbnailPathResolved} />
        </div>
        <ListItem.Main>
          <Typography type="body">
            <EllipsisPrimitive mayWrap>{name}</EllipsisPrimitive>
          </Typography>
          <Typography type="body" variant={dimmest}>
            <EllipsisPrimitive>{data.createdBy}</EllipsisPrimitive>
          </Typography>
          {isOwnedByMeTab ? (
            <Mount when={data.origin} condition="imported">
              <Tag role="neutral100">{t('.imported')}</Tag>
            </Mount>
          ) : (
            <Rating rating={data.rating} voteCount={data.voteCount} variant={dimmest} />
          )}
        </ListItem.Main>
      </ListItem.Action>
      <Mount when={data.shouldRenderRateButton}>
        <ListItem.AdditionalAction
          onClick={onAdditionalAction}
          inputLegend={t('.rate')}
          getNarrationText={data.getRateNarration}
        >
          <IconStar />
          <Spacing size={2} />
          <Typography type="captionShort">
            <EllipsisPrimitive>{t('.rate')}</EllipsisPrimitive>
          </Typography>
        </ListItem.AdditionalAction>
      </Mount>
    </ListItem>
  )
}
