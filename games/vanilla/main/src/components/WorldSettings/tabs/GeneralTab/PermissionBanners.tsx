/*
 * Shows a banner for each of two reasons why the account may not play with others, one of them set
 * by a parent. The reasons come from the shared userAccountFacet, so a banner comes and goes as
 * the permissions change. Both have a link to the same help page.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { some } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { Banner } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { DenyReason, userAccountFacet, WebBrowserLink } from '@vanilla/engine'
import { useOpenLink } from '../../../../hooks'

/** Tell players who may not play with others who decides about that. */
export function PermissionBanners() {
  // The two are checked independently: with both reasons given both banners show, and with
  // neither, or only with others, there is none.
  return (
    <>
      <PermissionBanner reason={DenyReason.ZentroLive} text=".multiplayerPermissionBanner.text" />
      <PermissionBanner
        reason={DenyReason.ZentroLive_Parental}
        text=".multiplayerPermissionBanner.textParental"
      />
    </>
  )
}

function PermissionBanner({ reason, text }: { reason: DenyReason; text: string }) {
  const { t } = useLocalization('CreateNewWorld.general')
  // An empty list of reasons gives false. The reason is a plain prop and therefore a dependency.
  const isGiven = useFacetMap(
    ({ userPermissions }) =>
      some(userPermissions.multiplayer.denyReasons, (given) => given === reason),
    [reason],
    [useSharedFacet(userAccountFacet)],
  )
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  // The spacing belongs to the mounted part, so that a banner that isn't shown leaves no gap in
  // the tab.
  return (
    <Mount when={isGiven}>
      <DeferredMount>
        <Panel compact>
          <Spacing size={3} />
          <Banner role="noticeTint">
            <Banner.Text>{t(text)}</Banner.Text>
            <Spacing size={1} />
            <Banner.Link onClick={openHelp}>{t('.multiplayerPermissionBanner.link')}</Banner.Link>
          </Banner>
          <Spacing size={3} />
        </Panel>
      </DeferredMount>
    </Mount>
  )
}
