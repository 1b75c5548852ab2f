/*
 * Lays out the side menu of the tab: a button for unread invitations, the owned and the joined
 * servers, and a button that opens the modal with the ways to get another one. The list of the
 * game is sorted and split once, and both sections as well as the automatic first choice read that
 * result. The choice lives in the route, so this menu holds no selection of its own. The number of
 * unread invitations decides whether the first button is mounted and how both buttons are numbered
 * in the narration.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { Button, SideMenu } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetEffect,
  useFacetMap,
  usePropMap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  isPreviewBuildSelector,
  vantalsListSharedFacet,
  type VantalsListEntry,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { SideMenuSection } from '../../../components/SideMenuSection'
import { inboxInvitesPath, joinVantalPath, vantalPath, vantalsPDPPath } from '../../../helper/paths'
import { VantalsTabFocusAlias } from '../../../helper/playScreen'
import { useIsLayoutKnown } from '../../../hooks'
import { useUnreadInvites } from './useUnreadInvites'
import { getVantalsSideMenuCategories, useIsNoneSelected } from './vantals'
import { VantalsOptionsModalMenu } from './VantalsOptionsModalMenu'
import { SCREEN_ANALYTICS_ID, VantalsSideMenuItem } from './VantalsSideMenuItem'

/**
 * Keeps clicks made inside the options modal apart in telemetry from those on the list behind it,
 * which report SCREEN_ANALYTICS_ID.
 */
const OPTIONS_MODAL_ANALYTICS_ID = 'VantalsTabListOptions'

export interface VantalsSideMenuProps {
  /**
   * Takes a plain boolean or a facet. When it is left out, the menu shows as loading only until
   * its layout is known.
   */
  loading?: FacetProp<boolean>
}

/** The player's hosted servers. Which one is chosen stands in the path. */
export function VantalsSideMenu({ loading = false }: VantalsSideMenuProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.sideMenu.narration')
  const categories = useFacetMap(
    getVantalsSideMenuCategories,
    [],
    [useSharedFacet(vantalsListSharedFacet)],
  )
  const owned = useFacetMap(({ ownedVantals }) => ownedVantals, [], [categories])
  const joined = useFacetMap(({ joinedVantals }) => joinedVantals, [], [categories])
  // Owned servers come before joined ones: owned ids 4 and 5 with joined id 7 give 4, no owned
  // ones give 7, and two empty lists give undefined, which selects nothing. As both lists are
  // sorted, this is also the most usable one of its group.
  useSelectFirst(
    useFacetMap((owned, joined) => (owned[0] ?? joined[0])?.world.id, [], [owned, joined]),
  )
  // The invitations stand above the servers.
  const isLayoutKnown = useIsLayoutKnown(useFacetMap(() => true, [], [useUnreadInvites()]))
  return (
    <SideMenu
      role="neutralAlpha60"
      loading={usePropMap(
        (loading, isLayoutKnown) => loading || !isLayoutKnown,
        [],
        [loading, isLayoutKnown],
      )}
      gamepadAlias={VantalsTabFocusAlias.VANTALS_SIDE_MENU}
      spacingAroundSideMenu={<AdaptiveSpacing />}
      narrationPrefix={narrate('.context')}
      hideInputLegendSpace
    >
      <InvitationsButton />
      <Category
        label={useFacetMap(({ length }) => t('.ownedVantals', [String(length)]), [t], [owned])}
        vantals={owned}
      />
      <Category
        label={useFacetMap(({ length }) => t('.joinedVantals', [String(length)]), [t], [joined])}
        vantals={joined}
      />
      <Spacing size={2} />
      <AddOrJoinButton />
    </SideMenu>
  )
}

/** Without a choice of the player's, the details are those of the first one. */
function useSelectFirst(first: Facet<number | undefined>) {
  const { replace } = useRouterAPI()
  useFacetEffect(
    (first, isNoneSelected, isActive) => {
      // Replacing keeps the path without a choice out of the history; with a push, going back
      // would land there and be sent forward again at once. The test is against undefined and not
      // for truthiness, so an id of 0 would count as well.
      if (isActive && isNoneSelected && first !== undefined) replace(vantalPath(first))
    },
    [replace],
    // The page may come to this tab while it can't navigate yet, as it does while the screen opens.
    [first, useIsNoneSelected(), useRouteIsActive()],
  )
}

interface CategoryProps {
  label: Facet<string>
  vantals: Facet<ArrayLike<VantalsListEntry>>
}

/**
 * Keyed by id and not by position, since the order changes when players come online or a server
 * expires.
 */
const vantalKey = ({ world }: VantalsListEntry) => String(world.id)

/**
 * The whole section is mounted by length, so an empty group loses its heading too and never reads
 * as a list of 0.
 */
const Category = ({ label, vantals }: CategoryProps) => (
  <Mount when={useFacetMap(({ length }) => length > 0, [], [vantals])}>
    <SideMenuSection
      label={label}
      items={vantals}
      keyOf={vantalKey}
      renderItem={({ item }) => <VantalsSideMenuItem vantal={item} />}
    />
  </Mount>
)

function InvitationsButton() {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.sideMenu.narration')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // One count feeds the mount, the label and the narration, so the button disappears when the last
  // invitation is read. The narration can say 1 of 2 outright, because the button for adding or
  // joining is always rendered along with this one.
  const unreadInvites = useUnreadInvites()
  const label = useFacetMap((count) => t('.invitations', [String(count)]), [t], [unreadInvites])
  return (
    <Mount when={useFacetMap((count) => count > 0, [], [unreadInvites])}>
      <SideMenu.Item>
        <Button
          linebreak
          inputLegend={label}
          narrationPrefix={narrate('.invitations')}
          narrationSuffix={useFacetMap(
            (count) =>
              joinNarration(
                narrate('.buttonSiblings', ['1', '2']),
                narrate('.invitationsAmount', [String(count)]),
              ),
            [narrate],
            [unreadInvites],
          )}
          onClick={() => {
            reportButton({ screen: SCREEN_ANALYTICS_ID, button: 'InvitationsPending' })
            push(inboxInvitesPath)
          }}
        >
          {label}
        </Button>
      </SideMenu.Item>
    </Mount>
  )
}

/** Leads to all ways to one more server. */
function AddOrJoinButton() {
  const { t } = useLocalization('PlayScreen.vantalsTab.sideMenu')
  const { t: narrate } = useLocalization('PlayScreen.vantalsTab.sideMenu.narration')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // The modal calls onClose by itself before it runs an action, so the callbacks passed to it
  // below only report and navigate. The third option, learning more, is handled inside the modal
  // and needs no callback.
  const options = VantalsOptionsModalMenu.useModal()
  // Preview builds get no option to add in the modal, so the label must promise joining only.
  const label = useFacetMap(
    (isPreviewBuild) => t(isPreviewBuild ? '.joinVantal' : '.addOrJoinVantal'),
    [t],
    [useSharedFacet(isPreviewBuildSelector)],
  )
  // The position is narrated only while the invitations button is there: 3 unread invitations give
  // 2 of 2, and none gives no suffix, as this button then stands alone.
  return (
    <>
      <SideMenu.Item>
        <Button
          linebreak
          inputLegend={label}
          narrationSuffix={useFacetMap(
            (count) => (count > 0 ? narrate('.buttonSiblings', ['2', '2']) : ''),
            [narrate],
            [useUnreadInvites()],
          )}
          onClick={() => {
            reportButton({ screen: SCREEN_ANALYTICS_ID, button: 'AddJoinVantalServer' })
            options.show()
          }}
        >
          {label}
        </Button>
      </SideMenu.Item>
      <Mount when={options.isVisible}>
        <VantalsOptionsModalMenu.Component
          onClose={options.hide}
          onAddVantalSubscription={() => {
            reportButton({ screen: OPTIONS_MODAL_ANALYTICS_ID, button: 'AddVantalSubscription' })
            push(vantalsPDPPath)
          }}
          onJoinExistingVantal={() => {
            reportButton({ screen: OPTIONS_MODAL_ANALYTICS_ID, button: 'JoinExistingVantal' })
            push(joinVantalPath)
          }}
        />
      </Mount>
    </>
  )
}
