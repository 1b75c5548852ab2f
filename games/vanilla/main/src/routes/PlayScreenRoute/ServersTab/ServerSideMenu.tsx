import { DeferredMount } from '@pallix/deferred-mount'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button, SideMenu } from '@pallix/ui'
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
import { ADD_SERVER_PATH } from '../../../helper/paths'
import { PlayScreenTelemetry, ServersTabFocusAlias } from '../../../helper/playScreen'

const screen = PlayScreenTelemetry.ServerTab

type OnChoose = (id: string, type: NetworkWorldType) => void

export interface ServerSideMenuProps {
  loading: Facet<boolean>
  onChoose: OnChoose
}

/** The servers to choose from. The path holds the choice. */
export function ServerSideMenu({ loading, onChoose }: ServerSideMenuProps) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { t: tNarration } = useLocalization('PlayScreen.serverTab.narration')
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
        renderItem={({ item }) => <FeaturedServer item={item} onChoose={onChoose} />}
      />
      <Mount when={hasExternal}>
        <SideMenuSection
          label={useFacetMap(
            ({ length }) => t('.externalServer', [String(length)]),
            [t],
            [external],
          )}
          items={external}
          renderItem={({ item }) => (
            <DeferredMount>
              <ExternalServer item={item} onChoose={onChoose} />
            </DeferredMount>
          )}
        />
      </Mount>
    </SideMenu>
  )
}

function AddServerButton() {
  const { t } = useLocalization('PlayScreen.serverTab')
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const openForm = useCallback(() => {
    reportButton({ screen, button: 'AddServer' })
    push(ADD_SERVER_PATH)
  }, [reportButton, push])
  return (
    <Button Icon={IconPlus} inputLegend={t('.addServer')} onClick={openForm}>
      {t('.addServer')}
    </Button>
  )
}

interface EntryProps<T> {
  item: Facet<T>
  onChoose: OnChoose
}

function FeaturedServer({ item, onChoose }: EntryProps<ThirdPartyWorld>) {
  return (
    <MenuItemLarge
      {...useEntry(item, NetworkWorldType.ThirdParty, onChoose)}
      label={useFacetMap(({ name }) => name, [], [item])}
      image={useFacetMap(({ image }) => image ?? undefined, [], [item])}
      subtitle={useFacetMap(({ msgOfTheDay }) => msgOfTheDay ?? undefined, [], [item])}
    />
  )
}

function ExternalServer({ item, onChoose }: EntryProps<ExternalServerWorld>) {
  const name = useFacetMap(({ name }) => name, [], [item])
  return (
    <SideMenu.ListItem
      {...useEntry(item, NetworkWorldType.External, onChoose)}
      narrationText={name}
    >
      <SideMenu.ItemName>{name}</SideMenu.ItemName>
    </SideMenu.ListItem>
  )
}

const buttonNames = {
  [NetworkWorldType.ThirdParty]: 'SelectThirdPartyServer',
  [NetworkWorldType.External]: 'SelectExternalServer',
}

/** An entry is marked once the details of its server have loaded. */
function useEntry(item: Facet<{ id: string }>, type: keyof typeof buttonNames, onChoose: OnChoose) {
  const { t } = useLocalization('PlayScreen.serverTab')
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
        reportButton({ screen, button: buttonNames[type] })
        onChoose(id, type)
      },
      [reportButton, onChoose, type],
    ),
    inputLegend: t('.sideMenuInputLegend'),
  }
}
