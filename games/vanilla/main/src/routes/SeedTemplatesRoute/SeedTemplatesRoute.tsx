/*
 * Draws the seed picker as a screen with a back button that holds either an error message or a
 * grid of seed cards. Its state comes from one hook as facets, and `hasFailed` decides which of
 * the two branches is mounted, so a failure that arrives late replaces a grid already on show.
 * Choosing a card writes into the shared world-creation facet and then goes back; no result
 * travels through the router. The frame reports a "contentful" render at once, while each branch
 * reports "meaningful" for itself.
 */
import { useLocalization } from '@pallix/localization'
import { Narration } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import {
  EmptyStateMessage,
  GlassPane,
  Grid,
  GridList,
  InputLegend,
  NavigationBarLayout,
  Typography,
} from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useSharedFacet, type Facet } from '@pallix/vessa'
import { createNewWorldFacet, type SeedTemplate } from '@vanilla/engine'
import { useMessageArt } from '../../components/messageArt'
import large from '../../images/templates/no-seeds-art.png'
import small from '../../images/templates/no-seeds-art-small.png'
import { SeedTemplateCard } from './SeedTemplateCard'
import { useSeedTemplates } from './useSeedTemplates'

/**
 * The navigation layout delegates focus to this alias and the grid carries it, so both have to use
 * the same value.
 */
const GRID_ALIAS = 'seed-templates-grid'

/** Seeds worth seeing, for the world that is about to be created. */
export function SeedTemplatesRoute() {
  const { t } = useLocalization('SeedTemplatesRoute')
  const { goBack } = useRouterAPI()
  const { templates, isLoading, hasFailed, isSlow } = useSeedTemplates()
  return (
    <>
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <Mount when={isSlow}>
        <Narration text={t('.narration.loadingMessage')} />
      </Mount>
      <GlassPane>
        <NavigationBarLayout
          onBackButton={goBack}
          center={<Typography type="header5A">{t('.title')}</Typography>}
          narrationText={t('.title')}
          gamepadAlias="seed-layout-content"
          delegateByAlias={GRID_ALIAS}
          delegateFocusFromMemory
        >
          <Grid>
            <Grid.Row fullHeight>
              <Mount when={hasFailed}>
                <ErrorMessage onBack={goBack} />
              </Mount>
              <Mount when={hasFailed} condition={false}>
                <Grid.Column wideSize={12} narrowSize={8}>
                  <Templates templates={templates} isLoading={isLoading} />
                </Grid.Column>
              </Mount>
            </Grid.Row>
          </Grid>
        </NavigationBarLayout>
      </GlassPane>
    </>
  )
}

/**
 * On a wide screen the empty column of 2 pushes the message of 8 to the middle of the 12 that the
 * grid would fill. On a narrow one the spacer takes 0 and the message all 8. There is nothing left
 * to load here, so the "meaningful" render is reported as complete right away, whereas the grid
 * waits until its content is shown.
 */
function ErrorMessage({ onBack }: { onBack: () => void }) {
  const { t } = useLocalization('SeedTemplatesRoute')
  return (
    <>
      <Grid.Column wideSize={2} narrowSize={0} />
      <Grid.Column wideSize={8} narrowSize={8}>
        <Spacing size={6} />
        <EmptyStateMessage
          title={t('.errorMessageTitle')}
          text={t('.errorMessageBody')}
          {...useMessageArt({ large, small })}
          buttons={[
            {
              text: t('.errorBackButtonText'),
              inputLegend: t('.errorBackButtonInputLegend'),
              gamepadAlias: 'seed-temp-empty-state',
              onClick: onBack,
            },
          ]}
        />
        <RenderTrackingEvent type="meaningful" renderingCompleted />
      </Grid.Column>
    </>
  )
}

interface TemplatesProps {
  templates: Facet<ArrayLike<SeedTemplate>>
  isLoading: Facet<boolean>
}

function Templates({ templates, isLoading }: TemplatesProps) {
  const { t } = useLocalization('SeedTemplatesRoute')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  // One handler serves all the cards: it takes the chosen seed as its argument and needs no
  // binding to an item.
  const choose = useChooseSeed()
  return (
    <GridList
      gamepadAlias={GRID_ALIAS}
      data={templates}
      loading={isLoading}
      columns={isNarrow ? 2 : 3}
      // The outline of a focused card reaches beyond it.
      firstRowSeparatorVertical={<Spacing size={4} />}
      itemSeparatorHorizontal={<Spacing size={isNarrow ? 1 : 3} />}
      itemSeparatorVertical={<Spacing size={isNarrow ? 2 : 4} />}
      renderItem={({ itemFacet }) => (
        <SeedTemplateCard
          template={itemFacet}
          inputLegend={t('.selectTemplateInputLegend')}
          onSelect={choose}
        />
      )}
      footer={
        <>
          <InputLegend.Space />
          <Spacing size={4} />
        </>
      }
      renderTracker={(isContentShown) => (
        <RenderTrackingEvent type="meaningful" renderingCompleted={isContentShown} />
      )}
    />
  )
}

/** The next world has this seed, and for as long as it does, the picture too. */
function useChooseSeed() {
  const { goBack } = useRouterAPI()
  // The creation data comes from the shared facet and the seed from the card that was chosen.
  return useFacetCallback(
    (creation) =>
      ({ seedValue, image }: SeedTemplate) => {
        // Both fields are assigned on the facet's own value, and before leaving. The picture is
        // written even if the seed has none, so that the one from an earlier choice cannot stay
        // behind with a new seed.
        creation.worldCreationData.advanced.worldSeed = seedValue
        creation.worldPreviewImagePath = image
        goBack()
      },
    [goBack],
    [useSharedFacet(createNewWorldFacet)],
  )
}
