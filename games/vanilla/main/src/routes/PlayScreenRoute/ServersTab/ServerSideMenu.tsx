/*
 * Builds the menu of servers: a button for adding one where the device supports it, then the
 * featured servers, then the player's own if there are any. Choosing an entry does not load
 * anything here; it only replaces the path. useLoadServerDetails reads that path and asks the game
 * for the details, and when these arrive useEntry marks the entry whose id they carry. The mark
 * therefore trails the choice by as long as the details take.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button, SideMenu, type SideMenuItemProps } from '@pallix/ui'
import { IconPlus } from '@pallix/ui-icons'
import { Mount, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  externalServerWorldListFacet,
  networkWorldDetailsSharedFacet,
  NetworkWorldType,
  thirdPartyWorldListFacet,
  type ExternalServerWorld,
  type ThirdPartyWorld,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useCallback } from 'react'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { MenuItemLarge } from '../../../components/MenuItemLarge'
import { SideMenuSection } from '../../../components/SideMenuSection'
import { ADD_SERVER_PATH, serverPath } from '../../../helper/paths'
import { PlayScreenTelemetry, ServersTabFocusAlias } from '../../../helper/playScreen'

/**
 * Both button reports in this menu name the same screen.
 */
const screen = PlayScreenTelemetry.ServerTab

/** The servers to choose from. The path holds the choice. */
export function ServerSideMenu({ loading }: { loading: Facet<boolean> }) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { t: tNarration } = useLocalization('PlayScreen.serverTab.narration')
  // The list may be absent; an empty one in its place keeps the count in the section label at 0
  // and gives the section something to go through.
  const featured = useFacetMap(
    ({ thirdPartyWorlds }) => thirdPartyWorlds ?? [],
    [],
    [useSharedFacet(thirdPartyWorldListFacet)],
  )
  const external = useFacetMap(
    ({ externalServerWorlds }) => externalServerWorlds,
    [],
    [useSharedFacet(externalServerWorldListFacet)],
  )
  const canAddServers = useFacetMap(
    ({ supportsManualAddedServers }) => supportsManualAddedServers,
    [],
    [useSharedFacet(deviceInformationFacet)],
  )
  // Without servers of the player's own the whole section is left out, heading included. The
  // featured section has no such condition and shows its heading even with a count of 0.
  const hasExternal = useFacetMap(({ length }) => length > 0, [], [external])
  return (
    <SideMenu
      loading={loading}
      gamepadAlias={ServersTabFocusAlias.SERVER_SIDE_MENU}
      spacingAroundSideMenu={<AdaptiveSpacing />}
      narrationPrefix={tNarration('.context')}
      hideInputLegendSpace
    >
      <Mount when={canAddServers}>
        <SideMenu.Item>
          <AddServerButton />
        </SideMenu.Item>
      </Mount>
      <SideMenuSection
        label={useFacetMap(({ length }) => t('.featuredServer', [String(length)]), [t], [featured])}
        items={featured}
        keyOf={serverKey}
        renderItem={renderFeaturedServer}
      />
      <Mount when={hasExternal}>
        <SideMenuSection
          label={useFacetMap(
            ({ length }) => t('.externalServer', [String(length)]),
            [t],
            [external],
          )}
          items={external}
          keyOf={serverKey}
          renderItem={renderExternalServer}
        />
      </Mount>
    </SideMenu>
  )
}

function AddServerButton() {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  // The form is pushed, so going back from it returns to this tab. Choosing a server replaces the
  // path instead.
  const openForm = useCallback(() => {
    reportButton({ screen, button: 'AddServer' })
    push(ADD_SERVER_PATH)
  }, [reportButton, push])
  return (
    <Button linebreak Icon={IconPlus} inputLegend={t('.addServer')} onClick={openForm}>
      {t('.addServer')}
    </Button>
  )
}

/**
 * Entries are keyed by id, so that an entry stays with its server when the lists are sent again or
 * change order.
 */
const serverKey = ({ id }: { id: string }) => id

const renderFeaturedServer = ({ item }: SideMenuItemProps<ThirdPartyWorld>) => (
  <FeaturedServer item={item} />
)
/**
 * Entries of the player's own servers mount deferred, while the featured ones mount directly with
 * the section.
 */
const renderExternalServer = ({ item }: SideMenuItemProps<ExternalServerWorld>) => (
  <DeferredMount>
    <ExternalServer item={item} />
  </DeferredMount>
)

/**
 * The image and the message of the day can be null in the game's data, and are turned into
 * undefined for the menu item.
 */
function FeaturedServer({ item }: { item: Facet<ThirdPartyWorld> }) {
  return (
    <MenuItemLarge
      {...useEntry(item, NetworkWorldType.ThirdParty)}
      label={useFacetMap(({ name }) => name, [], [item])}
      image={useFacetMap(({ image }) => image ?? undefined, [], [item])}
      subtitle={useFacetMap(({ msgOfTheDay }) => msgOfTheDay ?? undefined, [], [item])}
    />
  )
}

function ExternalServer({ item }: { item: Facet<ExternalServerWorld> }) {
  // The same name serves as the visible label and as the narration text of the entry.
  const name = useFacetMap(({ name }) => name, [], [item])
  return (
    <SideMenu.ListItem {...useEntry(item, NetworkWorldType.External)} narrationText={name}>
      <SideMenu.ItemName>{name}</SideMenu.ItemName>
    </SideMenu.ListItem>
  )
}

/**
 * The keys also limit which kinds useEntry accepts: a further kind of server needs a button name
 * here before it can be listed.
 */
const buttonNames = {
  [NetworkWorldType.ThirdParty]: 'SelectThirdPartyServer',
  [NetworkWorldType.External]: 'SelectExternalServer',
}

/** An entry is marked once the details of its server have loaded. */
function useEntry(item: Facet<{ id: string }>, type: keyof typeof buttonNames) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  return {
    value: useFacetMap(({ id }) => id, [], [item]),
    selected: useFacetMap(
      ({ id }, { networkDetails }) => id === networkDetails.id,
      [],
      [item, useSharedFacet(networkWorldDetailsSharedFacet)],
    ),
    onSelect: useCallback(
      (id: string) => {
        // The id comes in as an argument and not from the item, so this callback stays the same
        // when the item's data changes. Replacing the path keeps the history at one entry for the
        // tab, however many servers the player looks at; with push, going back would step through
        // each of them.
        reportButton({ screen, button: buttonNames[type] })
        replace(serverPath(id, type))
      },
      [reportButton, replace, type],
    ),
    inputLegend: t('.sideMenuInputLegend'),
  }
}
