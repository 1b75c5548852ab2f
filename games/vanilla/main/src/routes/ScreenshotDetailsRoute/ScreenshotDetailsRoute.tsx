/*
 * Finds the screenshot named in the route among those of the gallery facet, and shows it beside a
 * menu of actions. The route parameters drive both halves: the id picks the picture, and together
 * with sort and filter it gives the side menu its place in the list. A step to a neighbour changes
 * the route, and everything here follows from that. One spoken description serves the menu and the
 * picture alike.
 */
import { find } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
} from '@pallix/semantic-tokens'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { IconHeartWhite } from '@pallix/ui-icons'
import { ScrollView } from '@pallix/ui-internal'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { screenshotGalleryListFacet, type GalleryScreenshot } from '@vanilla/engine'
import { clsx } from 'clsx'
import { ScreenshotDetailsSideMenu } from './ScreenshotDetailsSideMenu'
import styles from './ScreenshotDetailsRoute.module.css'
import {
  useScreenshotListPlacement,
  type ScreenshotDetailsParams,
} from './useScreenshotListPlacement'

/** One screenshot, large, and the way through the others of the gallery that it was opened from. */
export function ScreenshotDetailsRoute() {
  const { t } = useLocalization('ScreenshotDetailsRoute')
  const { goBack } = useRouterAPI()
  const routeParams = useRouteParams<ScreenshotDetailsParams>()
  // The whole list as the engine holds it. Order and filter of the gallery are applied only for
  // the side menu, in `useScreenshotListPlacement`.
  const screenshots = useFacetMap(
    ({ screenshots }) => screenshots,
    [],
    [useSharedFacet(screenshotGalleryListFacet)],
  )
  // The id in the route is a text, so the engine's id is turned into one before comparing. The
  // result is undefined when nothing matches, and all that reads it has to allow for that.
  const screenshot = useFacetMap(
    (screenshots, { id }) => find(screenshots, (screenshot) => String(screenshot.id) === id),
    [],
    [screenshots, routeParams],
  )
  // Used twice: as context around the side menu, and as what the scroll view says when it holds
  // nothing to focus.
  const description = useDescription(screenshot)
  return (
    <GlassPane>
      <NavigationBarLayout
        onBackButton={goBack}
        narrationText={t('.screenshotDetailsHeader')}
        center={<Typography type="header5A">{t('.screenshotDetailsHeader')}</Typography>}
        gamepadAlias="screenshot-details"
      >
        <Grid>
          <Grid.Row fullHeight>
            <Grid.Column wideSize={4} narrowSize={3}>
              {/* Tells which one is shared or managed, also when another is chosen from here. */}
              <NarrationContext text={description}>
                <ScreenshotDetailsSideMenu
                  screenshotListPlacement={useScreenshotListPlacement(screenshots, routeParams)}
                  routeParams={routeParams}
                />
              </NarrationContext>
            </Grid.Column>
            <Grid.Column wideSize={8} narrowSize={5}>
              <ScrollView emptyFocusableNarrationText={description}>
                <Spacing size={2} />
                <Screenshot screenshot={screenshot} />
              </ScrollView>
              <InputLegend.Space />
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/** For players who don't see the picture, and have nothing to press on it. */
function useDescription(screenshot: ScreenshotProps['screenshot']) {
  const { t } = useLocalization('ScreenshotDetailsRoute')
  // Either part can be missing: both are undefined without a screenshot, and the second is false
  // for one that is not featured. `joinNarration` is handed them as they are.
  return useFacetMap(
    (screenshot) => joinNarration(screenshot?.timeLabel, screenshot?.featured && t('.featured')),
    [t],
    [screenshot],
  )
}

interface ScreenshotProps {
  /**
   * Undefined when the id of the route is not in the list.
   */
  screenshot: Facet<GalleryScreenshot | undefined>
}

/** Without a screenshot, as after it was deleted, only the frame is there. */
function Screenshot({ screenshot }: ScreenshotProps) {
  const { neutral, neutral80 } = useSemanticColors()
  const { dimmer } = useSemanticVariants()
  // Picture and time have a fallback each, so frame and footer are drawn whether or not there is a
  // screenshot. The footer has a semantic role of its own, which covers the time and the marks.
  return (
    <>
      <div className={clsx(styles.frame, neutral80.background.base, neutral80.border.base)}>
        <Image
          src={useFacetMap((screenshot) => screenshot?.image ?? '', [], [screenshot])}
          aspectRatio={AspectRatio['16:9']}
        />
      </div>
      <SemanticRoleProvider role="neutral">
        <div className={clsx(styles.footer, neutral.background.base, neutral.border.base)}>
          <Typography type="body" variant={dimmer}>
            {useFacetMap((screenshot) => screenshot?.timeLabel ?? '', [], [screenshot])}
          </Typography>
          <Marks screenshot={screenshot} />
        </div>
      </SemanticRoleProvider>
    </>
  )
}

/**
 * The heart stands for a showcased screenshot and the label for a featured one. They are
 * independent, so both, one or neither may appear.
 */
function Marks({ screenshot }: ScreenshotProps) {
  const { t } = useLocalization('ScreenshotDetailsRoute')
  const { primaryTint } = useSemanticColors()
  // Comparing with `true` turns a missing screenshot into false, so both marks go away with it.
  return (
    <div className={styles.marks}>
      <Mount when={useFacetMap((screenshot) => screenshot?.showcased === true, [], [screenshot])}>
        <IconHeartWhite className={styles.heart} />
      </Mount>
      <Spacing size={1} />
      <Mount when={useFacetMap((screenshot) => screenshot?.featured === true, [], [screenshot])}>
        <div className={clsx(styles.featured, primaryTint.background.base)}>
          <Typography type="captionShort" role="noticeTint">
            {t('.featured')}
          </Typography>
        </div>
      </Mount>
    </div>
  )
}
