/*
 * Draws a pack as a dimmed row of picture and name, with no actions of its own. One name facet
 * feeds both the visible text and the spoken place, and the deactivated state is joined after that
 * place. The result goes to the narration context around the row, which can take focus only while
 * narration is enabled.
 */
import { joinNarration, NarrationContext, useNarrationEnabled } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { useLocalization } from '@pallix/localization'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { ListItem, Typography } from '@pallix/ui'
import { useFacetMap, type Facet } from '@pallix/vessa'
import type { ResourcePack } from '@vanilla/engine'
import { getPicture } from './getPicture'
import styles from './PackListItem.module.css'
import { PackPicture } from './PackPicture'
import { usePackPlaceNarration } from './usePackPlaceNarration'

export interface DeactivatedPackProps {
  pack: Facet<ResourcePack>
  /**
   * Counts from zero; the narration adds one, so index 0 is spoken as place 1.
   */
  index: number
  /**
   * Without it the length counts as 0, and the narration leaves out the place in the list.
   */
  containerListLength?: Facet<number>
}

/** A pack that does nothing now. Only those who listen need to reach it. */
export function DeactivatedPack({ pack, index, containerListLength }: DeactivatedPackProps) {
  const { t } = useLocalization('PackListItem')
  const { dimmest } = useSemanticVariants()
  const name = useFacetMap(({ name }) => name, [], [pack])
  const place = usePackPlaceNarration(name, index, containerListLength)
  const narration = useFacetMap(
    (place) => joinNarration(place, t('.narrationDeactivatedState')),
    [t],
    [place],
  )
  return (
    <NarrationContext text={narration}>
      <ListItem role="neutral" isFocusable={useNarrationEnabled()}>
        <div className={styles.deactivated}>
          <PackPicture src={useFacetMap(getPicture, [], [pack])} isDisabled />
          <div className={styles.texts}>
            <Typography type="body" variant={dimmest} className={styles.name}>
              <EllipsisPrimitive mayWrap>{name}</EllipsisPrimitive>
            </Typography>
          </div>
        </div>
      </ListItem>
    </NarrationContext>
  )
}
