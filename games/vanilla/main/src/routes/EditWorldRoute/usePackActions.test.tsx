// @vitest-environment jsdom
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { ModalManager } from '@pallix/modal-manager'
import { OverrideRouteIsActive } from '@pallix/router'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  NOTIFICATIONS_FACET,
  PackActionError,
  PackType,
  WORLD_EDITOR_FACET,
  WORLD_PACKAGES_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import type { PackActions } from '../../components/WorldSettings'
import { usePackActions } from './usePackActions'

afterEach(leave)

const { InvalidContentType, PackDataWarning, PackDependencyWarning, NeedToDownloadPack } =
  PackActionError

// Each row holds the action, the game's answer and a text that must appear. Null and undefined
// both stand for success on activation, so both have a row.
it.each([
  ['onActivatePack', null, 'notice addonPackActivated'],
  ['onActivatePack', undefined, 'notice addonPackActivated'],
  ['onActivatePack', InvalidContentType, 'resourcePacks.errorUnknownTitle'],
  ['onActivatePack', PackDataWarning, 'behaviorPacksRemoveModal.activateTitle'],
  ['onActivatePack', PackDependencyWarning, 'resourcePacksDependencyWarningModal.title'],
  ['onActivatePack', NeedToDownloadPack, 'packDownloadModal.confirmationTitle'],
  ['onDeactivatePack', null, 'notice addonPackDeactivated'],
  ['onDeactivatePack', InvalidContentType, 'resourcePacks.errorUnknownTitle'],
  ['onDeactivatePack', PackDataWarning, 'behaviorPacksRemoveModal.deactivateTitle'],
] as const)('%s, answered with %s, leads to %s', async (action, answer, outcome) => {
  const notices: string[] = []
  // The hook ignores activating an active pack and deactivating an inactive one, so the pack has
  // to start out in the state that lets the call through.
  const isActive = action === 'onDeactivatePack'
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: { supportsSizeQuery: true, storageAvailableSize: 1 },
    [NOTIFICATIONS_FACET]: {
      // Keeps the last part of the key: a text that ends in `.addonPackActivated` is stored as
      // `notice addonPackActivated`.
      queueSnackbar: (text: string) => notices.push(`notice ${text.split('.').pop()}`),
    },
    [WORLD_EDITOR_FACET]: { worldData: { general: { worldName: 'Vale' } } },
    [WORLD_PACKAGES_FACET]: {
      worldPacksData: {
        activeTexturePacks: isActive ? [{ id: 'a', name: 'A' }] : [],
        ...{ activeBehaviorPacks: [], availableTexturePacks: [], availableBehaviorPacks: [] },
      },
      activatePack: () => answer,
      deactivatePack: () => answer,
      lastConsultedPackSizesTaskState: FacetTaskState.DONE,
      // The sizes count as there from the start, so the row with NeedToDownloadPack gets to its
      // offer without a real query.
      getPackSizes() {},
      getPackSizesReset() {},
    },
  })
  // Filled while `Screen` renders, since hooks run only inside a component, and called from
  // outside afterwards.
  let actions!: PackActions
  const Screen = () => {
    actions = usePackActions('a/b')
    return null
  }
  show(
    <Game>
      <ModalManager>
        <OverrideRouteIsActive value={createStaticFacet(true)}>
          <Screen />
        </OverrideRouteIsActive>
      </ModalManager>
    </Game>,
  )
  const name = createStaticFacet('A')
  actions[action]('a', PackType.Resource, name, name)
  // The download offer comes out of a coroutine, so pending promises get a turn before the effects
  // are settled and the text is read.
  await new Promise((resolve) => setImmediate(resolve))
  settle()
  // Modals end up in the body and notices in the array; joined, one check covers both kinds of
  // outcome.
  expect([document.body.textContent, ...notices].join(' ')).toContain(outcome)
})
