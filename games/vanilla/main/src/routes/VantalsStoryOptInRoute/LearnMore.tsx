/*
 * Explains stories in a sliding pane with a menu and three entries, each a picture with one text
 * beside it and one below. Which entry is open is not kept in the component: the route parameter
 * decides, and clicks change the path. The sliding pane knows its entries by their translated
 * titles while the path uses names, so the code translates in both directions. The picture
 * component adapts its layout to the width of the window.
 */
import { useRef } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { SlidingNavigationPane, Typography } from '@pallix/ui'
import { ResponsivePixelArt } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { OptInAction } from '../../components/StoriesOptIn'
import { VantalsStoryOptInRouteDetailPane, vantalStoryOptInPath } from '../../helper/paths'
import membersPicture from '../../images/vantalsStories/promo-small-members.png'
import socialPicture from '../../images/vantalsStories/promo-small-social.png'
import historyPicture from '../../images/vantalsStories/promo-small-time.png'
import styles from './VantalsStoryOptInRoute.module.css'

export interface OptInParams {
  detailPane: VantalsStoryOptInRouteDetailPane
  vantalId: string
}

/**
 * Default has no entry in the list below. It stands for the menu with no pane open.
 */
const { Default, Social, Members, History } = VantalsStoryOptInRouteDetailPane

/**
 * The constant assertion keeps the keys as literals and each texts list as a pair. The first text
 * is placed beside the picture, the second below the row.
 */
const panes = [
  {
    name: Social,
    title: '.learnMore.social.title',
    picture: socialPicture,
    texts: ['.learnMore.social.body.1', '.learnMore.social.body.2'],
  },
  {
    name: Members,
    title: '.learnMore.members.title',
    picture: membersPicture,
    texts: ['.learnMore.members.body.1', '.learnMore.members.body.2'],
  },
  {
    name: History,
    title: '.learnMore.history.title',
    picture: historyPicture,
    texts: ['.learnMore.history.body.1', '.learnMore.history.body.2'],
  },
] as const

export const LEARN_MORE = 'learn-more-landmark-alias'

export interface LearnMoreProps {
  report: (action: OptInAction) => void
}

/** What stories are, in three parts. The path says which of them is open. */
export function LearnMore({ report }: LearnMoreProps) {
  const { t } = useLocalization('VantalsStories.OptInScreen')
  const { replace } = useRouterAPI()
  const landmark = useRef<HTMLDivElement>(null)
  const params = useRouteParams<OptInParams>()
  // From name to title: Social in the path gives the translation of its title key. Default, or a
  // name that is not in the list, gives an empty title.
  const openTitle = useFacetMap(
    ({ detailPane }) => {
      const pane = panes.find(({ name }) => name === detailPane)
      return pane ? t(pane.title) : ''
    },
    [t],
    [params],
  )
  const open = useFacetCallback(
    ({ vantalId }) =>
      (title: string) => {
        // From title back to name, comparing translations. The three titles have to differ in
        // every language, or the first match would open in place of the one clicked.
        const pane = panes.find((pane) => t(pane.title) === title)
        // A title that matches nothing leads to the menu. Replacing the path means that looking
        // through several panes adds no steps to the way back.
        replace(vantalStoryOptInPath(pane?.name ?? Default, vantalId))
        report('LearnMore')
      },
    [t, replace, report],
    [params],
  )
  // Returns to the menu by path, like opening a pane, but without a report.
  const showMenu = useFacetCallback(
    ({ vantalId }) =>
      () =>
        replace(vantalStoryOptInPath(Default, vantalId)),
    [replace],
    [params],
  )
  return (
    <Landmark containerRef={landmark} alias={LEARN_MORE}>
      <div ref={landmark} className={styles.learnMore}>
        <SlidingNavigationPane
          title={t('.learnMore.title')}
          narrationSuffix={t('.title.suffix')}
          activePane={openTitle}
          onNavigationClick={open}
          onBackClick={showMenu}
        >
          {panes.map(({ name, title, picture, texts: [beside, below] }) => (
            <SlidingNavigationPane.Pane
              key={name}
              title={t(title)}
              titleNarrationSuffix={t('.title.suffix')}
              contentNarrationSuffix={t('.learnMore.dataType')}
            >
              <div className={styles.row}>
                <VantalsStoryOptInRoutePixelArt imageSrc={picture} />
                <Spacing size={2} />
                <div className={styles.beside}>
                  <Typography type="captionLong" shouldNarrate>
                    {t(beside)}
                  </Typography>
                </div>
              </div>
              <Spacing size={2} />
              <Typography type="captionLong" shouldNarrate>
                {t(below)}
              </Typography>
            </SlidingNavigationPane.Pane>
          ))}
        </SlidingNavigationPane>
      </div>
    </Landmark>
  )
}

/** Window width in rem up to which a picture leaves more of the row to the text. */
const NARROW_WIDTH = 65

/**
 * The narrow class is added on top of the usual one, so it needs to state only what differs. The
 * minimum size of the picture is the same in both cases.
 */
function VantalsStoryOptInRoutePixelArt({ imageSrc }: { imageSrc: string }) {
  const isNarrow = useWindowBreakpoint(NARROW_WIDTH) === 'narrow'
  return (
    <div className={clsx(styles.picture, isNarrow && styles.narrow)}>
      <ResponsivePixelArt
        src={imageSrc}
        minWidth={64}
        minHeight={36}
        // Begins where the text below it does.
        style={{ alignItems: 'flex-start' }}
      />
    </div>
  )
}
