/*
 * Renders one wide button with a store icon, a title and a body, and hands the press to the
 * callback from useGetMorePacks. It takes no props and keeps no state.
 */
import { joinNarration } from '@pallix/narrator'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Pressable } from '@pallix/ui-internal'
import { Image, Spacing } from '@pallix/ui-primitive'
import { useLocalization } from '@vanilla/engine'
import storeIcon from '../../../../images/worldSettings/store-icon.png'
import { useGetMorePacks } from '../packs'
import styles from './GetMorePacksButton.module.css'

/** The way to packs that the player does not have yet. */
export function GetMorePacksButton() {
  const { t } = useLocalization('CreateNewWorld.resourcePacks')
  const { dimmer } = useSemanticVariants()
  // Title and body are kept in variables because each is both shown and narrated. The narrator
  // gets the title first, then the translated kind of button and the body in one string, so a
  // changed text reaches eye and ear together.
  const title = t('.getMorePacksButtonTitle')
  const body = t('.getMorePacksButtonBody')
  return (
    <Pressable
      variant="neutral"
      isElevated
      reflection="bevel"
      delayedClick
      onClick={useGetMorePacks()}
      inputLegend={t('.getMorePacksButtonInputLegend')}
      narrationText={joinNarration(
        title,
        `${t('.narrationComponentTypeMarketplaceButton')} , ${body}`,
      )}
    >
      <div className={styles.content}>
        <Image src={storeIcon} width="4.8rem" height="4.8rem" imageRendering="pixelated" />
        <Spacing size={3} />
        <div className={styles.texts}>
          <Typography type="body">{title}</Typography>
          <Typography type="captionShort" variant={dimmer}>
            {body}
          </Typography>
        </div>
      </div>
    </Pressable>
  )
}
