/*
 * Draws whatever question the shared `resourcePacksFacet` holds, for as long as its prompt is
 * marked active. Title, body and buttons all come from that record, and an answer goes back to it
 * as the id of the chosen action through `handleAction`. Nothing here closes the modal directly:
 * it disappears when `active` changes.
 */
import { find } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { Button, Modal } from '@pallix/ui'
import {
  Map,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  PromptActionVariant,
  resourcePacksFacet,
  type FacetPrompt,
  type FacetPromptAction,
} from '@vanilla/engine'

const DEFAULT_BUTTON = 'prompt-default-btn'

/** The game's own questions about packs. It brings them up, and takes them away once answered. */
export function Prompt() {
  const prompt = useFacetMap(({ prompt }) => prompt, [], [useSharedFacet(resourcePacksFacet)])
  return (
    <Mount when={useFacetMap(({ active }) => active, [], [prompt])}>
      <PromptModal prompt={prompt} />
    </Mount>
  )
}

function PromptModal({ prompt }: { prompt: Facet<FacetPrompt> }) {
  const body = useFacetMap(({ body }) => body, [], [prompt])
  const actions = useFacetMap(({ actions }) => actions, [], [prompt])
  // Buttons and the closing of the modal both answer through this, so the game can't tell one from
  // the other.
  const answer = useFacetCallback((prompt) => (id: string) => prompt.handleAction(id), [], [prompt])
  const close = useFacetCallback(
    ({ actions }) =>
      () => {
        // Closing counts as choosing the secondary action. If the prompt has none, nothing is sent
        // and the question stays up.
        const refusal = find(actions, ({ variant }) => variant === PromptActionVariant.Secondary)
        if (refusal) answer(refusal.id)
      },
    [answer],
    [prompt],
  )
  // With 0 actions the close button is hidden and the button row left out; with 1 there is no
  // close handler, so that action is the only answer; from 2 on, closing is possible as well.
  const count = useFacetUnwrap(useFacetMap(({ length }) => length, [], [actions]))
  return (
    <Modal defaultFocusAlias={DEFAULT_BUTTON}>
      {/* With nothing to choose there is nothing to close; without a button it holds the focus. */}
      <Modal.Header onClose={count === 1 ? undefined : close} hideCloseButton={count === 0}>
        {useFacetMap(({ title }) => title, [], [prompt])}
      </Modal.Header>
      <Modal.Content>
        <Modal.Text narrationText={body}>{body}</Modal.Text>
      </Modal.Content>
      {count !== 0 && (
        <Modal.Buttons>
          <Map array={actions}>
            {(action, index) => <ModalButton button={action} index={index} onClick={answer} />}
          </Map>
        </Modal.Buttons>
      )}
    </Modal>
  )
}

interface ModalButtonProps {
  button: Facet<FacetPromptAction>
  index: number
  onClick: (id: string) => void
}

function ModalButton({ button, index, onClick }: ModalButtonProps) {
  const { t } = useLocalization('CreateNewWorld.dlcCheckErrorModal')
  const isPrimary = useFacetMap(
    ({ variant }) => variant === PromptActionVariant.Primary,
    [],
    [button],
  )
  // The first button bears the alias that `PromptModal` names as its default focus, whatever its
  // variant. Variants other than `Primary` are all drawn as secondary.
  return (
    <Button
      variant={useFacetUnwrap(isPrimary) === true ? 'primary' : 'secondary'}
      gamepadIndex={index}
      gamepadAlias={index === 0 ? DEFAULT_BUTTON : undefined}
      inputLegend={t('.buttonSelectInputLegend')}
      onClick={useFacetCallback(
        ({ id }) =>
          () =>
            onClick(id),
        [onClick],
        [button],
      )}
    >
      {useFacetMap(({ label }) => label, [], [button])}
    </Button>
  )
}
