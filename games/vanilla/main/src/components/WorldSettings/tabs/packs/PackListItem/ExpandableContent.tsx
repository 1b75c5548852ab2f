/*
 * Shows the panel that unfolds under a pack's row while the shared expanded id equals the row's
 * own. The pack facet splits into description, size and origin, and the origin decides the layout:
 * a store pack gets a link and its size, any other pack gets text that can take focus itself.
 * Narration is built from the same pack, apart from what is drawn. While the panel is folded its
 * focus group is disabled, so the focus can't land on hidden content.
 */
import { FocusGroup, Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Link, Typography, type LinkProps } from '@pallix/ui'
import { Focus, focusClass, InteractivePrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap } from '@pallix/vessa'
import { useExpandable } from '@vanilla/ui'
import { clsx } from 'clsx'
import { useRef } from 'react'
import { useWayTo } from '../../../../../hooks'
import { ORVANE_TEXTURE_PACK_ID } from '../builtInPack'
import { usePackTab } from '../packTab'
import type { ActivePackProps } from './props'
import styles from './PackListItem.module.css'
import { useTechnicalDetails } from './useTechnicalDetails'

/**
 * Picked from the row's props, so that a change of type there reaches this panel too.
 */
export type ExpandableContentProps = Pick<
  ActivePackProps,
  'id' | 'pack' | 'expandedPackId' | 'showTechnicalDetailsLink'
>

/** What there is to read about a pack. Store packs also tell their size, and lead to their page. */
export function ExpandableContent({
  id,
  pack,
  expandedPackId,
  showTechnicalDetailsLink = false,
}: ExpandableContentProps) {
  const { t } = useLocalization('PackListItem')
  const { onClickMoreDetails } = usePackTab()
  // Called here whether or not the link is shown, since hooks must run in the same order on each
  // render.
  const openTechnicalDetails = useTechnicalDetails(pack)
  const outer = useSemanticColors('neutral')
  const inner = useSemanticColors('neutral80')
  const { dimmer } = useSemanticVariants()
  // At most one id is held at a time, so opening one pack folds the one before. The value false
  // equals no string id, which leaves every panel folded.
  const isExpanded = useFacetMap((expandedId) => expandedId === id, [id], [expandedPackId])
  // The style goes on the outer element and the ref on the content inside it; the two belong
  // together and must stay on separate elements.
  const [style, contentRef] = useExpandable(isExpanded)
  const landmarkRef = useRef<HTMLDivElement>(null)
  // A plain boolean, not a facet: the link comes or goes with a render. The built-in pack never
  // gets it, even when the prop is true.
  const hasTechnicalDetails = showTechnicalDetailsLink && id !== ORVANE_TEXTURE_PACK_ID
  // These two refs receive the node ids of the text and the technical link, and the handlers below
  // use them to send the focus down from one and up from the other.
  const textId = useRef<number>()
  const technicalDetailsId = useRef<number>()
  // The arrows would miss the short link, which stands at too steep an angle under the wide text.
  const goToText = useWayTo(textId)
  const goToTechnicalDetails = useWayTo(technicalDetailsId)

  // Kept as two opposite facets because each Mount needs a condition that is true when its content
  // should be there. Both come from the same flag, so the store link and the text's focus ring
  // don't appear together.
  const isStorePack = useFacetMap(({ isMarketplaceItem }) => isMarketplaceItem, [], [pack])
  const isOwnPack = useFacetMap((isStorePack) => !isStorePack, [], [isStorePack])
  const description = useFacetMap(({ description }) => description, [], [pack])
  const size = useFacetMap(({ size }) => size, [], [pack])
  // The size is spoken before the description, and only for store packs. For another pack the
  // first argument is false, so its size stays unsaid just as it stays undrawn.
  const narration = useFacetMap(
    ({ isMarketplaceItem, size, description }) =>
      joinNarration(isMarketplaceItem && size, description),
    [],
    [pack],
  )
  return (
    <FocusGroup disabled={useFacetMap((isExpanded) => !isExpanded, [], [isExpanded])}>
      <Landmark containerRef={landmarkRef} delegateFocusFromMemory>
        <fast-div
          ref={landmarkRef}
          className={clsx(styles.description, outer.background.base)}
          style={style}
        >
          <div ref={contentRef} className={styles.descriptionContent}>
            <NarrationContext text={narration}>
              <div
                className={clsx(
                  styles.descriptionPanel,
                  inner.background.base,
                  inner.border.base,
                  inner.text.base,
                )}
              >
                {/* Beside a link to the store, the text needs no focus to be heard. */}
                <InteractivePrimitive.Maybe
                  isInteractive={isOwnPack}
                  nodeIdRef={textId}
                  onDown={hasTechnicalDetails ? goToTechnicalDetails : undefined}
                  inputLegend={false}
                  narrationText={false}
                  className={styles.descriptionText}
                  classNameFocused={focusClass}
                >
                  <Mount when={isOwnPack}>
                    <Focus role="neutral80" />
                  </Mount>
                  <Typography type="captionLong" role="neutral80">
                    {description}
                  </Typography>
                </InteractivePrimitive.Maybe>
                <Mount when={isStorePack}>
                  <Spacing size={2} />
                  <DescriptionLink onClick={() => onClickMoreDetails(id)}>
                    {t('.descriptionMarketplaceLink')}
                  </DescriptionLink>
                  <Spacing size={2} />
                  <Typography type="captionShort" role="neutral80" variant={dimmer}>
                    {size}
                  </Typography>
                </Mount>
                {hasTechnicalDetails && (
                  <>
                    <Spacing size={2} />
                    <DescriptionLink
                      gamepadIndex={1}
                      nodeIdRef={technicalDetailsId}
                      onUp={goToText}
                      onClick={openTechnicalDetails}
                    >
                      {t('.descriptionTechnicalDetailsLink')}
                    </DescriptionLink>
                  </>
                )}
              </div>
            </NarrationContext>
          </div>
        </fast-div>
      </Landmark>
    </FocusGroup>
  )
}

/**
 * Gives both links the same type and colour as the description. The caller's props are spread
 * first, so the underline stays on whatever is passed.
 */
const DescriptionLink = (props: LinkProps) => (
  <Typography type="captionLong" role="neutral80">
    <Link {...props} withUnderlinePolyfill />
  </Typography>
)
