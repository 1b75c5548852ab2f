/*
 * Builds the rows of the overview that stand above the achievement lists: a feedback panel, a
 * banner, the linked account, and figures for friends, followers, screenshots and achievements.
 * Whether a row exists is mostly decided by facets given to Mount, so rows come and go without the
 * whole being rendered again; feature flags are plain values and decide during render. Whether the
 * profile is the viewer's own is worked out once and passed down, since it settles which rows
 * appear and which can be opened. The figures come from shared engine facets, and most rows lead
 * on to a screen with the details.
 */
import type { ReactNode } from 'react'
import { isBrowserSupportedPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Banner, Button, EmptyStateMessage, ListItem, Typography } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import { Panel } from '@pallix/ui-internal'
import { Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  buildSettingsFacet,
  FeatureFlag,
  followersListFacet,
  playerAchievementsSummarySelector,
  playerFollowingListFacet,
  RelationToCurrentUser,
  screenshotGalleryListFacet,
  useFeatureFlag,
  WebBrowserLink,
  type PlayerProfileEntry,
} from '@vanilla/engine'
import { useMessageArt } from '../../../components/messageArt'
import { MAX_SCREENSHOTS_STORED } from '../../../components/ScreenshotGalleryContainer'
import {
  useHasLinkedPlatformProfile,
  useIsAchievementsDisabled,
  useIsSelfProfile,
  useLoadedData,
  useOpenLink,
  useProfileRouteOnClick,
} from '../../../hooks'
import achievementsPicture from '../../../images/profile/achievements.png'
import friendsPicture from '../../../images/profile/friends-together.png'
import noAchievementsSmall from '../../../images/profile/no-achievements-small.png'
import noAchievements from '../../../images/profile/no-achievements.png'
import points from '../../../images/profile/points.png'
import screenshotsPicture from '../../../images/profile/screenshots.png'
import { LinkedPlatformProfileItem } from './LinkedPlatformProfileItem'
import styles from './OverviewWrapper.module.css'

interface ProfileProps {
  profileFacet: Facet<PlayerProfileEntry>
}

interface OverviewWrapperProps extends ProfileProps {
  /** Whose profile the path asks for; empty when no network id is known. */
  zuid: Facet<string>
}

/** Everything of the overview but the achievements themselves. */
export function OverviewWrapper({ profileFacet, zuid }: OverviewWrapperProps) {
  const isSelf = useIsSelfProfile(profileFacet)
  const hasScreenshots = useFeatureFlag(FeatureFlag.ScreenshotsGallery)
  // Only decides about the message for preview builds. It is independent of the condition below,
  // and neither switches the other off.
  const isPreview = useFacetMap(
    ({ isPreviewBuild }) => isPreviewBuild,
    [],
    [useSharedFacet(buildSettingsFacet)],
  )
  // Both conditions are needed: the row reads its totals from the summary, so it waits until that
  // has loaded. The disabled check is made here again because the tab shows these rows in its
  // layout without achievements too.
  const hasAchievements = useFacetMap(
    (isDisabled, { loaded }) => !isDisabled && loaded,
    [],
    [useIsAchievementsDisabled(), useSharedFacet(playerAchievementsSummarySelector)],
  )
  return (
    <>
      <Feedback />
      <FollowBackBanner profileFacet={profileFacet} />
      <Mount when={useHasLinkedPlatformProfile(zuid)}>
        <LinkedPlatformProfileItem />
      </Mount>
      <ListItem>
        <Friends />
        <Followers isSelf={isSelf} />
      </ListItem>
      {hasScreenshots && (
        <Mount when={isSelf}>
          <ListItem>
            <Screenshots />
          </ListItem>
        </Mount>
      )}
      <Mount when={isPreview}>
        <NoAchievementsInPreview />
      </Mount>
      <Mount when={hasAchievements}>
        <ListItem>
          <Achievements isSelf={isSelf} />
        </ListItem>
      </Mount>
    </>
  )
}

/**
 * Needs both the feature flag and a platform with a browser, because the button opens a web page.
 */
function Feedback() {
  const { t } = useLocalization('ProfileRoute')
  const { dimmer } = useSemanticVariants()
  const isWanted = useFeatureFlag(FeatureFlag.ProfileFeedback)
  const hasBrowser = useFacetMap(
    ({ platform }) => isBrowserSupportedPlatform(platform),
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  const openPage = useOpenLink(WebBrowserLink.ProfileFeedbackMain)
  // Has to stay below the hooks. Returning before them would change how many hooks run if the flag
  // changed between renders.
  if (!isWanted) return null
  return (
    <Mount when={hasBrowser}>
      <Panel border role="neutral">
        <Button Icon={IconExternalLink} inputLegend={t('.feedbackButton')} onClick={openPage}>
          {t('.feedbackButton')}
        </Button>
        <Spacing size={2} />
        <Typography type="captionShort" variant={dimmer}>
          {t('.feedbackText')}
        </Typography>
      </Panel>
      <Spacing size={2} />
    </Mount>
  )
}

/**
 * Follower is the one-sided relation: this player follows the viewer and is not followed back.
 * Mutual friends have a relation of their own and get no banner.
 */
function FollowBackBanner({ profileFacet }: ProfileProps) {
  const { t } = useLocalization('ProfileRoute')
  // The loaded check comes first, so the relation is not looked at before the profile is there.
  const isFollower = useFacetMap(
    ({ loaded, data }) => loaded && data.relation === RelationToCurrentUser.Follower,
    [],
    [profileFacet],
  )
  const text = useFacetMap(
    ({ displayName }) => t('.addFollowerBackBanner', [displayName]),
    [t],
    [useLoadedData(profileFacet)],
  )
  return (
    <Mount when={isFollower}>
      <Banner role="informative">
        <Banner.Text>{text}</Banner.Text>
      </Banner>
      <Spacing size={2} />
    </Mount>
  )
}

/**
 * The row stays in place at all times and is merely disabled while there is nothing to open. That
 * keeps the line steady when the list arrives.
 */
function Friends() {
  const { t } = useLocalization('ProfileRoute')
  // A list that is still loading counts as 0, which also disables the action. When 12 players
  // arrive, the figure and the narration turn to 12 and the action becomes available.
  const count = useFacetMap(
    ({ isLoading, playerList }) => (isLoading ? 0 : playerList.length),
    [],
    [useSharedFacet(playerFollowingListFacet)],
  )
  return (
    <ListItem.Action
      gamepadAlias="profile-friends"
      inputLegend={t('.friendsInputLegend')}
      narrationText={useFacetMap((count) => t('.friendsNarration', [String(count)]), [t], [count])}
      onClick={useProfileRouteOnClick('friends-list')}
      disabled={useFacetMap((count) => count === 0, [], [count])}
    >
      <Figure
        picture={friendsPicture}
        label={t('.friendsItemLabel')}
        value={useFacetMap(String, [], [count])}
      />
    </ListItem.Action>
  )
}

/**
 * Unlike the friends beside it, this is left out altogether when there is nothing to show. It is
 * limited to the viewer's own profile because the shared list holds the viewer's followers,
 * whoever the profile belongs to.
 */
function Followers({ isSelf }: { isSelf: Facet<boolean> }) {
  const { t } = useLocalization('ProfileRoute')
  const count = useFacetMap(
    ({ isLoading, playerList }) => (isLoading ? 0 : playerList.length),
    [],
    [useSharedFacet(followersListFacet)],
  )
  // The hooks from here on are called in the component itself, outside Mount, so they run on every
  // render whether or not the row is there.
  const open = useProfileRouteOnClick('followers-list')
  const narration = useFacetMap((count) => t('.followersNarration', [String(count)]), [t], [count])
  const value = useFacetMap(String, [], [count])
  // Both must hold: 5 followers on somebody else's profile show nothing, and neither does one's
  // own profile with 0. Loading counts as 0, so the row appears only once the list is there.
  return (
    <Mount when={useFacetMap((isSelf, count) => isSelf && count > 0, [], [isSelf, count])}>
      <ListItem.Action
        gamepadIndex={1}
        gamepadAlias="profile-followers"
        inputLegend={t('.followersInputLegend')}
        narrationText={narration}
        onClick={open}
      >
        <Figure label={t('.followersItemLabel')} value={value} />
      </ListItem.Action>
    </Mount>
  )
}

/**
 * Mounted only on the viewer's own profile. The gallery's path carries no player id, so it could
 * not be pointed at somebody else.
 */
function Screenshots() {
  const { t } = useLocalization('ProfileRoute')
  const { push } = useRouterAPI()
  // Already strings and in the order that both texts below expect, the count before the limit.
  // Swapping them would turn the fraction around in the figure and in the narration alike.
  const amounts = useFacetMap(
    ({ count }) => [String(count), String(MAX_SCREENSHOTS_STORED)],
    [],
    [useSharedFacet(screenshotGalleryListFacet)],
  )
  return (
    <ListItem.Action
      gamepadAlias="profile-screenshots"
      inputLegend={t('.screenshotsInputLegend')}
      narrationText={useFacetMap((amounts) => t('.screenshotsNarration', amounts), [t], [amounts])}
      onClick={() => push('/screenshot-gallery')}
    >
      <Figure
        picture={screenshotsPicture}
        label={t('.screenshotsItemLabel')}
        value={useFacetMap((amounts) => t('.listItemFractionValue', amounts), [t], [amounts])}
      />
    </ListItem.Action>
  )
}

/**
 * The row is shown for other players as well, but opens only on the viewer's own profile. The
 * numbers stay readable either way, as disabling affects the action and not the figures.
 */
function Achievements({ isSelf }: { isSelf: Facet<boolean> }) {
  const { t } = useLocalization('ProfileRoute')
  const { push } = useRouterAPI()
  const summary = useSharedFacet(playerAchievementsSummarySelector)
  // Two sentences joined into one narration, because the row shows two fractions but takes focus
  // as a whole. With 10 of 40 unlocked, the first gets "10" and "40", and the second gets plimbit
  // and its maximum in the same order.
  const narration = useFacetMap(
    ({ unlocked, total, plimbit, maxPlimbit }) =>
      [
        t('.achievementsNarration', [String(unlocked), String(total)]),
        t('.plimbitNarration', [String(plimbit), String(maxPlimbit)]),
      ].join(NARRATION_SEPARATOR),
    [t],
    [summary],
  )
  return (
    <ListItem.Action
      gamepadAlias="profile-achievements"
      inputLegend={t('.achievementsInputLegend')}
      narrationText={narration}
      onClick={() => push('/achievements')}
      disabled={useFacetMap((isSelf) => !isSelf, [], [isSelf])}
    >
      <Figure
        picture={achievementsPicture}
        label={t('.achievementsItemLabel')}
        value={useFacetMap(
          ({ unlocked, total }) => t('.listItemFractionValue', [String(unlocked), String(total)]),
          [t],
          [summary],
        )}
      />
      <ListItem.Cell direction="row">
        <Image src={points} className={styles.points} imageRendering="pixelated" />
        <Spacing size={2} />
        <Typography type="captionShort">
          {useFacetMap(
            ({ plimbit, maxPlimbit }) =>
              t('.listItemFractionValue', [String(plimbit), String(maxPlimbit)]),
            [t],
            [summary],
          )}
        </Typography>
        <Spacing size={1} />
      </ListItem.Cell>
    </ListItem.Action>
  )
}

interface FigureProps {
  /**
   * Left out by the followers, who share a line with the friends and their picture; the picture's
   * cell is then not rendered at all.
   */
  picture?: string
  label: string
  /**
   * A facet of finished text, so callers turn numbers and fractions into strings themselves, and a
   * new value does not need a new render of the row.
   */
  value: Facet<string>
}

/** A number and what it counts. */
function Figure({ picture, label, value }: FigureProps): ReactNode {
  const { dimmest } = useSemanticVariants()
  return (
    <>
      {picture && (
        <ListItem.Cell direction="row">
          <Image src={picture} className={styles.picture} imageRendering="pixelated" />
        </ListItem.Cell>
      )}
      <ListItem.Main>
        <Typography type="captionShort" variant={dimmest}>
          {label}
        </Typography>
        <Typography type="body">{value}</Typography>
      </ListItem.Main>
    </>
  )
}

/**
 * Adds its own space on top because it follows the rows directly, without a list item around it.
 */
function NoAchievementsInPreview() {
  const { t } = useLocalization('ProfileRoute')
  return (
    <>
      <Spacing size={2} />
      <EmptyStateMessage
        title={t('.achievementsInPreviewTitle')}
        text={t('.achievementsInPreviewDesc')}
        {...useMessageArt({ large: noAchievements, small: noAchievementsSmall })}
      />
    </>
  )
}
