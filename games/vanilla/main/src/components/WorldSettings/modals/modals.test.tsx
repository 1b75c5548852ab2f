// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { ModalManager } from '@pallix/modal-manager'
import { click, gameFacets, leave, press, settle, show } from '@pallix/testing'
import { createStaticFacet, mapFacetsLightweight } from '@pallix/vessa'
import {
  NOTIFICATION_OPTIONS_FACET,
  PackActionError,
  PackType,
  PromptActionVariant,
  RESOURCE_PACKS_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import {
  BehaviorPacksConfirmationModal,
  HardcoreModeWorldWarningModal,
  MultiplayerPlatformLockedModal,
  Prompt,
  ResourcePacksErrorModal,
} from '.'

// Once for all tests: a press that comes too soon after the one before answers nothing.
vi.useFakeTimers()
afterEach(leave)

const items = () => [...document.querySelectorAll('[data-focusable-id]')]
/** Reads first, as some answers wait for that. */
const choose = (name: string) => {
  vi.advanceTimersByTime(500)
  click(items().find(({ textContent }) => textContent?.endsWith(name))!)
  // Together with the wait at the start, two answers in a row are 1000 ms apart, so the second is
  // not dropped for coming too soon.
  vi.advanceTimersByTime(500)
  settle()
}
const isShown = (text: string) => document.body.textContent?.includes(text)

it('a question is gone when its answer is carried out, and leaves room for what that brings up', () => {
  const Screen = () => {
    const ask = BehaviorPacksConfirmationModal.useShowModal()
    const tell = ResourcePacksErrorModal.useShowModal()
    // Opens a second dialog from within the answer to the first, which works only if the first is
    // closed before its answer is carried out.
    const onAccept = () => tell({ errorCode: PackActionError.VersionTooHigh })
    return (
      <fast-div
        id="open"
        onClick={() =>
          ask({ packId: 'a', packType: PackType.Behavior, type: 'activate', onAccept })
        }
      />
    )
  }
  show(
    <ModalManager>
      <Screen />
    </ModalManager>,
  )
  click(document.querySelector('#open')!)
  settle()
  choose('addPackLabel')
  expect(isShown('errorIncompatibleVersionHighBody')).toBe(true)
  choose('goBackButton')
  // The opener has no data-focusable-id, so an empty list means that both dialogs are gone.
  expect(items()).toEqual([])
})

it.each([
  ['starts once all packs that are in its way have been removed', '', ['multiplayer true']],
  ['stays off where the game keeps such a pack', 'c', []],
])('multiplayer %s', (_, kept, outcome) => {
  const steps: string[] = []
  // The getter stays false and the setter only records, so the steps show each attempt to turn
  // multiplayer on.
  const multiplayer = {
    get multiplayerGame() {
      return false
    },
    set multiplayerGame(isOn) {
      steps.push(`multiplayer ${isOn}`)
    },
  }
  // All but b are locked to a platform, so b must never be asked for.
  const packs = ['a', 'b', 'c', 'd'].map((id) => ({ id, name: id, isPlatformLocked: id !== 'b' }))
  // Read anew each time, as from the game.
  const game = { packs }
  show(
    <ModalManager>
      <MultiplayerPlatformLockedModal.Component
        multiplayerData={createStaticFacet(multiplayer)}
        activePacks={mapFacetsLightweight([createStaticFacet(game)], ({ packs }) => packs)}
        onDeactivatePack={(id) => {
          // The request is noted even when the pack is kept. With c kept, the steps are a, c, d,
          // while b and c remain; c is still locked, so no multiplayer step follows.
          steps.push(id)
          if (id !== kept) game.packs = game.packs.filter((pack) => pack.id !== id)
        }}
      />
    </ModalManager>,
  )
  choose('removeButtonPlural')
  expect(steps).toEqual(['a', 'c', 'd', ...outcome])
})

it('the hardcore warning is dismissed for good only by a world that is created', () => {
  const options = { doNotShowHardcoreModeWarning: false }
  const { Game } = gameFacets({ [NOTIFICATION_OPTIONS_FACET]: options })
  const steps: unknown[] = []
  show(
    <Game>
      <ModalManager>
        <HardcoreModeWorldWarningModal.Component
          onCancel={() => steps.push('closed')}
          onSubmit={() => steps.push(options.doNotShowHardcoreModeWarning)}
        />
      </ModalManager>
    </Game>,
  )
  choose('createWorld')
  choose('doNotShowAgain')
  choose('goBack')
  expect(options.doNotShowHardcoreModeWarning).toBe(false)
  choose('createWorld')
  // The first creation gives 'closed' and false, going back gives 'closed', and the second
  // creation gives 'closed' and true. The tick itself adds no step, and it outlasts going back
  // because the component stays mounted here.
  expect(steps).toEqual(['closed', false, 'closed', 'closed', true])
})

const { Primary, Secondary } = PromptActionVariant

it.each([
  ['cannot be closed without a choice', [Primary], []],
  ['takes closing for the first refusal', [Primary, Secondary, Secondary], [1]],
  ['takes closing for nothing where every answer agrees', [Primary, Primary], []],
  ['stays as long as the game gives no answers', [], []],
])('a question of the game %s', (_, variants, answers) => {
  const handleAction = vi.fn()
  // The id is the index, so with Primary, Secondary, Secondary the first refusal is answer 1.
  const actions = variants.map((variant, id) => ({ id, variant, label: `answer ${id}` }))
  const prompt = { active: true, title: 'Title', body: 'Body', actions, handleAction }
  const { Game, send } = gameFacets({ [RESOURCE_PACKS_FACET]: { prompt } })
  show(
    <Game>
      <Prompt />
    </Game>,
  )
  press(ButtonType.B)
  // Flattening puts the arguments of all calls in one list, so [1] also proves that there was no
  // second call.
  expect(handleAction.mock.calls.flat()).toEqual(answers)
  // Pressing B does not take the question away by itself, even when it counts as an answer. It
  // goes only once the game says that the prompt is no longer active.
  expect(isShown('Body')).toBe(true)
  prompt.active = false
  send(RESOURCE_PACKS_FACET, { prompt })
  expect(isShown('Body')).toBe(false)
})
