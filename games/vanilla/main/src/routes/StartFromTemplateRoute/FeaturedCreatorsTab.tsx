/*
 * Shows the featured store templates as a grid while the player is online, and a message in its
 * place while they are not. One shared facet feeds the grid's items, its loading state and the
 * target of the header's link. Nothing is downloaded or created here: the link and the items only
 * push a store address onto the router.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { featuredWorldTemplateListFacet, type WorldTemplateOffer } from '@vanilla/engine'
import { SignInPromptLocation, useShouldShowLoginPrompt } from '@vanilla/ui'
import { NoInternetMessage } from '../../components/NoInternetMessage'
import { NotLoggedInWarning } from '../../components/NotLoggedInWarning'
import { storePagePath, storeProductPath } from '../../helper/paths'
import { useIsOnline } from '../../hooks'
import { keyOfOffer, OfferItem } from './OfferItem'
import { TabContentScrollWrapper } from './TabContentScrollWrapper'
import { TabInfo } from './TabInfo'
import { TemplateGrid, type TemplateGridItemProps } from './TemplateGrid'

/** What creators sell in the store. Their templates open there. */
export function FeaturedCreatorsTab() {
  const { t } = useLocalization('StartFromTemplateRoute.Featured')
  const list = useSharedFacet(featuredWorldTemplateListFacet)
  const isOnline = useIsOnline()
  // The hooks written inside the props below belong to this component, not to the `Mount` around
  // them. They run on every render, online or offline, so their order stays the same.
  return (
    <NarrationContext text={joinNarration(t('.role'), t('.title'))}>
      <Mount when={isOnline} condition={false}>
        <TabContentScrollWrapper>
          <NoInternetMessage text={t('.noInternetMessage')} />
        </TabContentScrollWrapper>
      </Mount>
      <Mount when={isOnline}>
        <TemplateGrid
          keyOf={keyOfOffer}
          templates={useFacetMap(
            ({ featuredWorldTemplates }) => featuredWorldTemplates,
            [],
            [list],
          )}
          loading={useFacetMap(
            ({ refreshTaskState }) => refreshTaskState === FacetTaskState.RUNNING,
            [],
            [list],
          )}
          header={<TabHeader />}
          footer={<Spacing size={2} />}
          Item={FeaturedItem}
        />
      </Mount>
    </NarrationContext>
  )
}

/**
 * The sign-in warning brings its spacing along inside the `Mount`, so no gap is left when it is
 * not shown.
 */
function TabHeader() {
  const { t } = useLocalization('StartFromTemplateRoute.Featured')
  const { push } = useRouterAPI()
  // The page behind the link comes from the game together with the list, and is read from the
  // facet instead of being fixed here.
  const discoverMore = useFacetCallback(
    ({ seeMoreFeaturedRouteData }) =>
      () =>
        push(storePagePath(seeMoreFeaturedRouteData)),
    [push],
    [useSharedFacet(featuredWorldTemplateListFacet)],
  )
  return (
    <>
      <Spacing size={2} />
      <Mount when={useShouldShowLoginPrompt(SignInPromptLocation.TEMPLATES)}>
        <NotLoggedInWarning location="templates" />
        <Spacing size={2} />
      </Mount>
      <TabInfo
        title={t('.title')}
        description={t('.description')}
        link={{ text: t('.descriptionLink'), onClick: discoverMore }}
      />
      <Spacing size={2} />
    </>
  )
}

/**
 * This is a component and not a plain render function because each item needs hooks of its own:
 * its callback is bound to its own template facet. The other props pass through to the item
 * untouched.
 */
function FeaturedItem(props: TemplateGridItemProps<WorldTemplateOffer>) {
  const { push } = useRouterAPI()
  const openInStore = useFacetCallback(
    ({ id }) =>
      () =>
        push(storeProductPath(id)),
    [push],
    [props.templateData],
  )
  return <OfferItem {...props} onAction={openInStore} />
}
