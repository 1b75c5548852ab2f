/*
 * Draws one entry of a feed, a post or a comment, with its content above a row of totals and
 * buttons. VantalStoryFeed tells the two kinds apart by totalComments and hands that prop on to
 * Totals, which repeats the test to choose its own wording. EntryButton gives the buttons a common
 * look. The entry holds no state of its own: likes come in as facets, and a click only calls back
 * to the owner. The window's width decides where the totals of a post stand, and narration decides
 * whether the content takes part in focus.
 */
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext, useNarrationEnabled } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { ListItem, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  usePropMap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { NarratedPanel } from '@vanilla/ui'
import { noop } from 'es-toolkit'
import type { ComponentProps, ReactNode } from 'react'
import bubble from '../../images/vantalsStories/comments_light.png'
import heartOutline from '../../images/vantalsStories/heart_outline.png'
import heart from '../../images/vantalsStories/heart_sprite.png'
import options from '../../images/vantalsStories/options.png'
import styles from './VantalStoryFeed.module.css'

export interface VantalStoryFeedProps {
  /** The entry's place in its list, from 0. */
  index: FacetProp<number>
  /** Whose it is. Said with what can be done with it. */
  name: FacetProp<string>
  content: ReactNode
  /** How many comments a post has, in words. Without it the entry is itself a comment. */
  totalComments?: FacetProp<string>
  /** In words. */
  totalLikes: Facet<string>
  hasLiked: Facet<boolean>
  /** Nobody has liked the entry. */
  hideLikes: Facet<boolean>
  likedNarration: FacetProp<string>
  /**
   * Only the comments button calls it, and a comment has no such button, so it can be left out
   * there.
   */
  openCommentsCallback?: () => void
  toggleLikeCallback: () => void
  openOptionsCallback: () => void
}

/** A post or a comment with what players think of it, and what can be done with it. */
export function VantalStoryFeed({
  index,
  name,
  content,
  totalComments = '',
  hasLiked,
  likedNarration,
  openCommentsCallback = noop,
  toggleLikeCallback,
  openOptionsCallback,
  ...totals
}: VantalStoryFeedProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  const isNarrationEnabled = useNarrationEnabled()
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // Unwrapped because the picture, caption and role of the button are plain values, so a new value
  // renders the entry again. Comparing with true makes a facet without a value count as not liked.
  const isLiked = useFacetUnwrap(hasLiked) === true
  // Tests the prop itself and not what a facet holds. A facet is never equal to '', so a post
  // whose text is still empty stays a post; only a missing prop or a plain empty string makes a
  // comment.
  const isComment = totalComments === ''
  // In a narrow window they stand on a line of their own: there is no room beside three buttons.
  const totalsRow = <Totals {...totals} totalComments={totalComments} />
  // Used for the separate row that a post has in a narrow window. Totals leaves the number of
  // comments off the screen there, so without likes the row would be blank. With narration on it
  // stays all the same, because its panel still has the number of comments to say.
  const hasTotals = useFacetMap(
    (hasNoLikes) => isNarrationEnabled || !hasNoLikes,
    [isNarrationEnabled],
    [totals.hideLikes],
  )
  // The third post, at index 2, gets 'story-entry-like-2' and the third comment
  // 'comment-entry-like-2', so the two kinds never share an alias.
  const alias = usePropMap(
    (index) => `${isComment ? 'comment' : 'story'}-entry-like-${index}`,
    [isComment],
    [index],
  )
  const actions = usePropMap((name) => joinNarration(name, t('.postActions')), [t], [name])
  // The numbers passed to the enumeration texts are the places of the buttons: comments is second,
  // and options is third in a post but second in a comment. Whoever adds or moves a button has to
  // change them too.
  return (
    <div className={styles.entry}>
      <FocusGroup disabled={!isNarrationEnabled}>{content}</FocusGroup>
      <FocusGroup>
        {isNarrow && !isComment && (
          <Mount when={hasTotals}>
            <ListItem small>{totalsRow}</ListItem>
          </Mount>
        )}
        <ListItem>
          {isNarrow && !isComment ? <div className={styles.filler} /> : totalsRow}
          <NarrationContext text={actions}>
            <EntryButton
              gamepadAlias={alias}
              inputLegend={t('.like')}
              narrationText={likedNarration}
              onClick={toggleLikeCallback}
              icon={isLiked ? heart : heartOutline}
              caption={t(isLiked ? '.liked' : '.like')}
              role={isLiked ? 'primary' : 'neutral'}
              isSelected={isLiked}
            />
            {!isComment && (
              <EntryButton
                inputLegend={t('.viewComments')}
                narrationText={joinNarration(
                  t('.comments'),
                  t('.buttonEnumeration', ['2']),
                  t('.commentsHint'),
                )}
                onClick={openCommentsCallback}
                icon={bubble}
                caption={t('.comments')}
              />
            )}
            <EntryButton
              inputLegend={t('.options')}
              narrationText={joinNarration(
                t('.options'),
                isComment ? t('.commentButtonEnumeration', ['2']) : t('.buttonEnumeration', ['3']),
                t('.collapsed'),
                t('.optionsHint'),
              )}
              onClick={openOptionsCallback}
              icon={options}
              caption={t('.options')}
            />
          </NarrationContext>
        </ListItem>
      </FocusGroup>
    </div>
  )
}

type TotalsProps = Pick<VantalStoryFeedProps, 'totalLikes' | 'hideLikes'> & {
  totalComments: FacetProp<string>
}

/**
 * Repeats its caller's tests for the kind of entry and the narrow window, so the two places must
 * change together. In a narrow window the number of comments is spoken but not shown.
 */
function Totals({ totalLikes, hideLikes, totalComments }: TotalsProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  const isComment = totalComments === ''
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // Turns a plain string into a facet, so that the narration and the text on screen can take
  // either form of the prop.
  const comments = useFacetWrap(totalComments)
  const narration = useFacetMap(
    (likes, hasNoLikes, comments) => {
      // Nothing else is said here of a comment, so it says that it has none too.
      if (isComment) return t('.likesCommentsNarrationComment', [likes])
      // Without likes the heart and its number are not mounted, and the narration leaves them out
      // as well.
      return hasNoLikes
        ? t('.commentsNarration', [comments])
        : t('.likesCommentsNarration', [likes, comments])
    },
    [t, isComment],
    [totalLikes, hideLikes, comments],
  )
  return (
    <NarratedPanel className={styles.totals} narrationText={narration}>
      <div className={styles.likes}>
        <Mount when={hideLikes} condition={false}>
          <Image className={styles.icon} src={heart} imageRendering="pixelated" />
          <Spacing size={2} />
          <Typography type="body" className={styles.count}>
            <EllipsisPrimitive>{totalLikes}</EllipsisPrimitive>
          </Typography>
        </Mount>
      </div>
      {!isNarrow && (
        <Typography type="body" align="right">
          {comments}
        </Typography>
      )}
    </NarratedPanel>
  )
}

interface EntryButtonProps extends ComponentProps<typeof ListItem.AdditionalAction> {
  icon: string
  caption: string
}

/**
 * The role colours both the action and its caption, so its default is set here, where both can get
 * it. It stands after the spread props, as does extraWide, so neither can be overridden by them.
 */
const EntryButton = ({ icon, caption, role = 'neutral', ...action }: EntryButtonProps) => (
  <ListItem.AdditionalAction {...action} role={role} extraWide>
    <Image className={styles.icon} src={icon} imageRendering="pixelated" />
    <Spacing size={1} />
    <Typography type="captionTiny" role={role}>
      {caption}
    </Typography>
  </ListItem.AdditionalAction>
)
