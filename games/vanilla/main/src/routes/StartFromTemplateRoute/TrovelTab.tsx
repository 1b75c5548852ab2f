/*
 * Shows one of three views, chosen from whether the player is online and whether the store feature
 * flag is on: a no-internet message, a message that leads to a settings page, or a grid of
 * template offers. The grid, its loading state and the path behind its "more" links come from the
 * same shared list facet. A press on an offer either opens the creation path or hands over to the
 * shared template operations, depending on whether it is installed. Those operations come from a
 * context whose default does nothing, so a download needs the provider above this tab.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, EmptyStateMessage, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  FeatureFlag,
  trovelWorldTemplateListFacet,
  useFeatureFlag,
  type TrovelWorldTemplateOffer,
} from '@vanilla/engine'
import { NoInternetMessage } from '../../components/NoInternetMessage'
import { createFromTemplatePath, storePagePath } from '../../helper/paths'
import { useIsOnline } from '../../hooks'
import { keyOfOffer, OfferItem } from './OfferItem'
import { TabContentScrollWrapper } from './TabContentScrollWrapper'
import { TabInfo } from './TabInfo'
import { TemplateGrid, type TemplateGridItemProps } from './TemplateGrid'
import { useTemplateOperations } from './templateOperations'

/** What comes with the store's subscription. */
export function TrovelTab() {
  const { t } = useLocalization('StartFromTemplateRoute.Trovel')
  const hasStore = useFeatureFlag(FeatureFlag.MarketplaceDiscoveryProduction)
  // Being offline wins over a missing store: with no connection and the flag off, the result is
  // 'offline', not 'no-store'. The flag is a plain value and so stands in the dependency list,
  // while the connection is a facet and is passed as an input.
  const state = useFacetMap(
    (isOnline) => {
      if (!isOnline) return 'offline'
      return hasStore ? 'templates' : 'no-store'
    },
    [hasStore],
    [useIsOnline()],
  )
  // The three conditions cover every value that state can take and exclude each other, so one view
  // is mounted at a time. A new value of state needs its own Mount here, or the tab would stay
  // blank for it.
  return (
    <NarrationContext text={joinNarration(t('.role'), t('.title'))}>
      <Mount when={state} condition="offline">
        <TabContentScrollWrapper>
          <NoInternetMessage text={t('.noInternetMessage')} />
        </TabContentScrollWrapper>
      </Mount>
      <Mount when={state} condition="no-store">
        <TabContentScrollWrapper>
          <NoStoreMessage />
        </TabContentScrollWrapper>
      </Mount>
      <Mount when={state} condition="templates">
        <Templates />
      </Mount>
    </NarrationContext>
  )
}

/** Builds that are tested against another store have no subscription. */
function NoStoreMessage() {
  const { t } = useLocalization('StartFromTemplateRoute.Trovel.NoTemplatesMessage')
  const { push } = useRouterAPI()
  return (
    <EmptyStateMessage
      title={t('.title')}
      text={t('.description')}
      buttons={[
        {
          text: t('.button'),
          variant: 'primary',
          onClick: () => push('/settings/marketplace_debug'),
        },
      ]}
    />
  )
}

function Templates() {
  const { t } = useLocalization('StartFromTemplateRoute.Trovel')
  const { push } = useRouterAPI()
  const list = useSharedFacet(trovelWorldTemplateListFacet)
  // The route data is taken from the list when the press is handled, so a refreshed list changes
  // the target without a new render. The link in the header and the button in the footer share
  // this callback and lead to the same page.
  const discoverMore = useFacetCallback(
    ({ seeMoreTrovelRouteData }) =>
      () =>
        push(storePagePath(seeMoreTrovelRouteData)),
    [push],
    [list],
  )
  // Templates and loading are two views of one facet. Loading is true only while the refresh task
  // is RUNNING; any other task state counts as not loading, whatever the list holds.
  return (
    <TemplateGrid
      keyOf={keyOfOffer}
      templates={useFacetMap(({ trovelWorldTemplates }) => trovelWorldTemplates, [], [list])}
      loading={useFacetMap(
        ({ refreshTaskState }) => refreshTaskState === FacetTaskState.RUNNING,
        [],
        [list],
      )}
      header={
        <>
          <Spacing size={2} />
          <TabInfo
            title={t('.title')}
            description={t('.description')}
            link={{ text: t('.descriptionLink'), onClick: discoverMore }}
          />
          <Spacing size={2} />
        </>
      }
      footer={
        <>
          <Spacing size={2} />
          <MoreTemplatesMessage onAction={discoverMore} />
          <Spacing size={2} />
        </>
      }
      Item={TrovelWorldTemplate}
    />
  )
}

/** One that is on the device becomes a world at once, any other has to be fetched first. */
function TrovelWorldTemplate(props: TemplateGridItemProps<TrovelWorldTemplateOffer>) {
  const { push } = useRouterAPI()
  const { downloadTemplate } = useTemplateOperations()
  // The two branches use the ids differently. An installed offer goes straight to the creation
  // path with its packId; any other passes id as the product to fetch and packId as the local id,
  // which downloadTemplate uses for the same path once the download has ended.
  const start = useFacetCallback(
    ({ id, packId, isInstalled }) =>
      () =>
        isInstalled ? push(createFromTemplatePath(packId)) : downloadTemplate(id, packId),
    [push, downloadTemplate],
    [props.templateData],
  )
  // The handler stands after the spread, so it would replace an onAction among the grid's props.
  return <OfferItem {...props} onAction={start} />
}

function MoreTemplatesMessage({ onAction }: { onAction: () => void }) {
  const { t } = useLocalization('StartFromTemplateRoute.Trovel.MoreTemplatesMessage')
  const { dimmer } = useSemanticVariants()
  return (
    <Panel compact border>
      <Spacing size={2} />
      <Typography type="body" whiteSpace="preWrap">
        {t('.title')}
      </Typography>
      <Typography type="captionShort" variant={dimmer} whiteSpace="preWrap">
        {t('.description')}
      </Typography>
      <Spacing size={2} />
      <Button
        linebreak={useWindowBreakpoint() === 'narrow'}
        inputLegend={t('.inputLegend')}
        narrationSuffix={t('.button.hint')}
        onClick={onAction}
      >
        {t('.button')}
      </Button>
      <Spacing size={2} />
    </Panel>
  )
}
