/*
 * Lists the active preview servers, with a button below them that leads to the subscriptions. A
 * press on a row goes through `useChooseServer`, which opens the slot screen for a stored world or
 * tells the game where to create a new one. Which of the two happens depends on shared game state
 * at that time, and when neither case holds the press does nothing.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Button, FlatList } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  activeVantalsWorldsSelector,
  buildSettingsFacet,
  createNewWorldFacet,
  unpairedVantalsListFacet,
  type VantalWorld,
} from '@vanilla/engine'
import { chooseSlotPath, chooseVantalPath } from '../../helper/paths'
import { useActOnce, useIsEditingWorld } from '../../hooks'
import styles from './ChooseVantalRoute.module.css'
import { vantalKey, VantalListItem } from './VantalListItem'

/**
 * The route's navigation layout delegates to this alias and the list carries it, so both have to
 * take it from here.
 */
export const PREVIEW_VANTAL_LIST_ALIAS = 'wrapper'

/** The preview servers that a world can go onto. */
export function PreviewVantalList() {
  const servers = useSharedFacet(activeVantalsWorldsSelector)
  const choose = useChooseServer()
  // Needs an unpaired subscription as well as a server in the list. A missing `vantals` counts as
  // none.
  const canAddServer = useFacetMap(
    ({ vantals }, servers) => Boolean(vantals?.length) && servers.length > 0,
    [],
    [useSharedFacet(unpairedVantalsListFacet), servers],
  )
  return (
    <FlatList
      gamepadAlias={PREVIEW_VANTAL_LIST_ALIAS}
      delegateFocusFromMemory
      data={servers}
      keyOf={vantalKey}
      header={<Spacing size={2} />}
      renderItem={(row) => <VantalListItem {...row} asSubscription={false} onItemClick={choose} />}
      footer={
        <Mount when={canAddServer}>
          <DeferredMount>
            <AddServerButton />
          </DeferredMount>
        </Mount>
      }
    />
  )
}

/** A stored world still needs a place on the server; for a new one the game leads on. */
function useChooseServer() {
  const { push } = useRouterAPI()
  // Until the game's answer the list is still there, and another press would choose once more.
  const chooseOnce = useActOnce()
  return useFacetCallback(
    (isEditing, creation) =>
      ({ id }: VantalWorld) => {
        // Editing comes first, so a stored world goes on to its slot even while `inWorldCreation`
        // is set.
        if (isEditing) {
          push(chooseSlotPath(id))
        } else if (creation.inWorldCreation) {
          chooseOnce(() => creation.selectVantalToCreateOn(String(id)))
        }
      },
    [push, chooseOnce],
    [useIsEditingWorld(), useSharedFacet(createNewWorldFacet)],
  )
}

function AddServerButton() {
  const { t } = useLocalization('ChooseVantalRoute')
  // Takes the place of the current history entry. `useBack` does the same in the other direction,
  // so changing tabs adds no steps to the way back.
  const { replace } = useRouterAPI()
  const label = useFacetMap(
    ({ isBetaBuild }) => t(isBetaBuild ? '.addNewBetaVantal' : '.addNewPreviewVantal'),
    [t],
    [useSharedFacet(buildSettingsFacet)],
  )
  return (
    <>
      <Spacing size={4} />
      <div className={styles[`${useWindowBreakpoint()}Inset`]}>
        <Button
          inputLegend={t('.select')}
          onClick={() => replace(chooseVantalPath('vantal-subscriptions'))}
        >
          {label}
        </Button>
      </div>
      <Spacing size={4} />
    </>
  )
}
