/*
 * Fills the tab with banners, a message with art and the navigation buttons as long as there are
 * no worlds. It shares the banners and the buttons with the view that does have worlds, so both
 * offer the same ways on. Two trackers report the meaningful render: one stands among the content,
 * the other is drawn by the ScrollView through trackContent.
 */
import { useLocalization } from '@pallix/localization'
import { RenderTrackingDelay, RenderTrackingEvent } from '@pallix/render-tracking'
import { EmptyStateMessage } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import { DesignPreview } from '@vanilla/ui'
import { useMessageArt } from '../../../components/messageArt'
import { PlayScreenTabs } from '../../../helper/playScreen'
import small from '../../../images/play/no-worlds-yet-art-small.png'
import large from '../../../images/play/no-worlds-yet-art.png'
import { AllWorldsBanners } from './banners'
import type { NavigationButton } from './navigationButtons'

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

/**
 * Kept outside the component, so the ScrollView is given the same function on each render. It may
 * stand below NoWorldsScreen because it is first read when that renders, after the module has
 * loaded.
 */
const trackContent = (isContentShown: boolean) => (
  <RenderTrackingDelay type="meaningful" renderingCompleted={isContentShown} />
)

interface EmptyStateProps extends NoWorldsScreenProps {
  gamepadIndex: number
}

/**
 * Passes the buttons on as a facet, so the message follows changes to them without a render here.
 * Both sizes of the art go to useMessageArt, whose result is spread into the message.
 */
function EmptyState({ gamepadIndex, navigationButtons }: EmptyStateProps) {
  const { t } = useLocalization('PlayScreen.allWorlds')
  return (
    <EmptyStateMessage
      gamepadIndex={gamepadIndex}
      title={t('.emptyStateTitle')}
      text={t('.emptyStateText')}
      buttons={navigationButtons}
      {...useMessageArt({ large, small, format: 'short' })}
    />
  )
}
