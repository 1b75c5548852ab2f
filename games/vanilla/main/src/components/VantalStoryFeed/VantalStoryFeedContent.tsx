/*
 * Draws the card with what a player wrote: the author's face and name, the time, an optional
 * picture, the text and a mark while it is unread. VantalStoryFeedContent serves posts and
 * comments alike; commentPostType changes only what is narrated. Nearly everything arrives as
 * facets, so the picture and the unread mark come and go through Mount as their values change.
 * UnreadBadge is exported for use outside this card too.
 */
import { useKeepFocusInView } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Badge, PlayerAvatar, Typography } from '@pallix/ui'
import { AspectRatio, EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  Mount,
  useFacetMap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import type { VantalPlayer } from '@vanilla/engine'
import { clsx } from 'clsx'
import { useRef } from 'react'
import { getVantalStoriesPicture } from '../../helper/vantalEventHelper'
import { EntryPanel } from './EntryPanel'
import styles from './VantalStoryFeed.module.css'

export interface VantalStoryFeedContentProps {
  body: Facet<string>
  /** Ready to show. */
  timePosted: FacetProp<string>
  /**
   * The spoken form of the time. It goes only into the narration, while timePosted goes only on
   * screen.
   */
  timePostedNarration: Facet<string>
  /**
   * Drives two things that must agree: the badge in the corner and the "Unread" form of the
   * narration.
   */
  hasViewed: Facet<boolean>
  /** Empty for none, or for one that is not there yet. */
  image?: Facet<string>
  author: Facet<VantalPlayer>
  gamepadIndex: FacetProp<number>
  /** It is a comment. */
  commentPostType?: boolean
}

/**
 * Created once for the module, so that a card without a picture gets the same facet on every
 * render and the mapping that depends on it is not set up anew.
 */
const noImage = createStaticFacet('')

/** What a player has written. */
export function VantalStoryFeedContent({
  body,
  timePosted,
  timePostedNarration,
  hasViewed,
  image = noImage,
  author,
  gamepadIndex,
  commentPostType = false,
}: VantalStoryFeedContentProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  const { background, border } = useSemanticColors('neutral80')
  const { dimmer } = useSemanticVariants()
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // Chooses among four texts, by kind of entry and by whether it has been seen. All four get the
  // same parameters in the same order, name, time and body, so a change to that order affects
  // every one of them.
  const narration = useFacetMap(
    ({ gamerTag }, time, body, hasViewed) => {
      const parameters = [gamerTag, time, body]
      if (commentPostType) {
        return hasViewed
          ? t('.storyCommentNarration', parameters)
          : t('.storyCommentNarrationUnread', parameters)
      }
      return hasViewed
        ? t('.storyPostNarration', parameters)
        : t('.storyPostNarrationUnread', parameters)
    },
    [t, commentPostType],
    [author, timePostedNarration, body, hasViewed],
  )
  // The hooks written inside the markup run on every render of this component, even those within a
  // Mount, so none of them may be put behind a condition. An image that starts as '' and is filled
  // in later brings in the picture and its spacing together.
  return (
    <NarrationContext text={commentPostType ? t('.groupNarrationComments') : t('.groupNarration')}>
      <EntryPanel
        className={clsx(styles.post, background.base, border.base)}
        narrationText={narration}
        gamepadIndex={gamepadIndex}
      >
        <div className={styles.header}>
          <PlayerAvatar
            variant="large"
            src={useFacetMap(getVantalStoriesPicture, [], [author])}
            status={useFacetMap(({ isOnline }) => (isOnline ? 'online' : 'offline'), [], [author])}
            grayscaleAvatar={useFacetMap(({ hasOptedIn }) => !hasOptedIn, [], [author])}
          />
          <Spacing size={2} />
          <Typography type="body" className={isNarrow ? styles.narrowName : styles.name}>
            <EllipsisPrimitive mayWrap>
              {useFacetMap(({ gamerTag }) => gamerTag, [], [author])}
            </EllipsisPrimitive>
          </Typography>
          <Typography
            type="captionShort"
            variant={dimmer}
            align={isNarrow ? 'left' : 'right'}
            className={styles.time}
          >
            {useFacetWrap(timePosted)}
          </Typography>
        </div>
        <Mount when={useFacetMap((image) => image !== '', [], [image])}>
          <Spacing size={2} />
          <StoryPicture image={image} />
        </Mount>
        <Spacing size={2} />
        <Typography type="paragraphs" whiteSpace="preWrap" overflowWrap="break-word">
          {body}
        </Typography>
        <UnreadBadge hasViewed={hasViewed} />
      </EntryPanel>
    </NarrationContext>
  )
}

/**
 * A component of its own, so that the ref and the focus hook exist only while there is a picture.
 * Called in the card itself, the hook would also run for entries without one, with a ref that
 * points to nothing.
 */
function StoryPicture({ image }: { image: Facet<string> }) {
  const ref = useRef<HTMLDivElement>(null)
  useKeepFocusInView(ref)
  return (
    <div ref={ref} className={clsx(styles.picture, useSemanticColors('neutral').border.base)}>
      <Image src={image} aspectRatio={AspectRatio['16:9']} />
    </div>
  )
}

/** Marks what the player has not seen yet, in the corner. */
export const UnreadBadge = ({ hasViewed }: { hasViewed: Facet<boolean> }) => (
  <Mount when={hasViewed} condition={false}>
    <div className={styles.badge}>
      <Badge />
    </div>
  </Mount>
)
