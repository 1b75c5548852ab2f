import { useLocalization } from '@pallix/localization'
import { RenderTrackingDelay, RenderTrackingEvent } from '@pallix/render-tracking'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { EmptyStateMessage } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { DesignPreview } from '@vanilla/ui'
import { PlayScreenTabs } from '../../../helper/playScreen'
import artSmall from '../../../images/play/no-worlds-yet-art-small.png'
import art from '../../../images/play/no-worlds-yet-art.png'
import { AllWorldsBanners } from './banners'
import type { NavigationButton } from './navigationButtons'
import styles from './NoWorldsScreen.module.css'
import { NARROW_WIDTH } from './worldLayout'

export interface NoWorldsScreenProps {
  navigationButtons: Facet<readonly NavigationButton[]>
}

/** What the tab shows until there is a first world. */
export const NoWorldsScreen = ({ navigationButtons }: NoWorldsScreenProps) => (
  <ScrollView floating renderTracker={trackContent}>
    <AllWorldsBanners />
    <Spacing size={2} />
    <EmptyState gamepadIndex={0} navigationButtons={navigationButtons} />
    <RenderTrackingEvent type="meaningful" renderingCompleted />
    <Spacing size={3} />
    <DesignPreview tab={PlayScreenTabs.All} />
  </ScrollView>
)

const trackContent = (isContentShown: boolean) => (
  <RenderTrackingDelay type="meaningful" renderingCompleted={isContentShown} />
)

interface EmptyStateProps extends NoWorldsScreenProps {
  gamepadIndex: number
}

function EmptyState({ gamepadIndex, navigationButtons }: EmptyStateProps) {
  const { t } = useLocalization('PlayScreen.allWorlds')
  const isNarrow = useIsWindowNarrowFacet(NARROW_WIDTH)
  return (
    <EmptyStateMessage
      gamepadIndex={gamepadIndex}
      title={t('.emptyStateTitle')}
      text={t('.emptyStateText')}
      imgSrc={useFacetMap((isNarrow) => (isNarrow ? artSmall : art), [], [isNarrow])}
      imgClass={useFacetMap((isNarrow) => (isNarrow ? styles.small : styles.large), [], [isNarrow])}
      buttons={navigationButtons}
    />
  )
}
