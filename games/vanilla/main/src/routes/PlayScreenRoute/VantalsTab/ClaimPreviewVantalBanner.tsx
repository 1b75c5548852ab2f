import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isPreviewBuildSelector, unpairedVantalsListFacet } from '@vanilla/engine'
import { vanillaCollection } from '@vanilla/tokens'
import { chooseVantalPath } from '../../../helper/paths'

/** Tells players of a preview build that one of their subscriptions is good for a preview server too. */
export function ClaimPreviewVantalBanner() {
  const { t } = useLocalization('PlayScreen.vantalsTab.claimPreviewVantal')
  const { push } = useRouterAPI()
  return (
    <SemanticTokensProvider collection={vanillaCollection}>
      <Banner role="informative">
        <Banner.Text>{t('.text')}</Banner.Text>
        <Spacing size={1} />
        <Banner.Link onClick={() => push(chooseVantalPath('vantal-subscriptions'))}>
          {t('.link')}
        </Banner.Link>
      </Banner>
    </SemanticTokensProvider>
  )
}

/** The banner with the space below it, while there is something to claim. */
export function ClaimPreviewVantal() {
  const canClaim = useFacetMap(
    (isPreviewBuild, { vantals }) => isPreviewBuild && Boolean(vantals?.length),
    [],
    [useSharedFacet(isPreviewBuildSelector), useSharedFacet(unpairedVantalsListFacet)],
  )
  return (
    <Mount when={canClaim}>
      <ClaimPreviewVantalBanner />
      <Spacing size={2} />
    </Mount>
  )
}
