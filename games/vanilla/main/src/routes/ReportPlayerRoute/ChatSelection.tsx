/*
 * Lets the player tick up to four chat lines for the report. The selection belongs to the caller:
 * a MessageCheckbox derives its tick from the shared array and answers a change by setting a new
 * one. Confirming does not depend on the selection, so an empty one goes through as well.
 */
import { useLocalization } from '@pallix/localization'
import { Checkbox, Modal } from '@pallix/ui'
import {
  Map,
  Mount,
  useFacetCallback,
  useFacetMap,
  useSharedFacet,
  type Facet,
  type FacetSetter,
} from '@pallix/vessa'
import { playerReportFacet, type ReportableChatMessage } from '@vanilla/engine'
import { StepButton } from './StepButton'

/**
 * Used for the notice and for the check in MessageCheckbox, so the notice is up exactly when a
 * further tick would be refused.
 */
const MAX_SELECTED_CHAT_MESSAGES = 4

export interface ChatSelectionProps {
  /** Positions of the lines, in the order in which they were ticked. */
  selectedMessages: Facet<readonly number[]>
  setSelectedMessages: FacetSetter<readonly number[]>
  onConfirm: () => void
}

/** What the player has said that the report is about. */
export function ChatSelection({
  selectedMessages,
  setSelectedMessages,
  onConfirm,
}: ChatSelectionProps) {
  const { t } = useLocalization('ReportPlayerRoute')
  const messages = useFacetMap(
    ({ reportableChatMessages }) => reportableChatMessages,
    [],
    [useSharedFacet(playerReportFacet)],
  )
  // Comparing for equality is enough, because change never lets the array grow past the limit.
  const isFull = useFacetMap(
    ({ length }) => length === MAX_SELECTED_CHAT_MESSAGES,
    [],
    [selectedMessages],
  )
  return (
    <>
      <Mount when={isFull}>
        {/* Stays in sight while the lines scroll: it says why no other one can be ticked. */}
        <Modal.Content scrollable={false}>
          <Modal.Text narrationText={t('.chatSelectionLimitReached')}>
            {t('.chatSelectionLimitReached')}
          </Modal.Text>
        </Modal.Content>
      </Mount>
      <Modal.Content>
        <Map array={messages}>
          {(message, index) => (
            <MessageCheckbox
              index={index}
              message={message}
              selectedMessages={selectedMessages}
              setSelectedMessages={setSelectedMessages}
            />
          )}
        </Map>
      </Modal.Content>
      <Modal.Buttons>
        <StepButton onClick={onConfirm}>{t('.confirmSelection')}</StepButton>
      </Modal.Buttons>
    </>
  )
}

interface MessageCheckboxProps extends Omit<ChatSelectionProps, 'onConfirm'> {
  /**
   * The place in reportableChatMessages, which is also what the selection stores. A tick therefore
   * belongs to a position and not to a text, and stays right as long as the list keeps its order.
   */
  index: number
  message: Facet<ReportableChatMessage>
}

function MessageCheckbox({
  index,
  message,
  selectedMessages,
  setSelectedMessages,
}: MessageCheckboxProps) {
  const change = useFacetCallback(
    (selected) => (isTicked: boolean) => {
      // Taking the line out first serves both cases: unticking is then done, and ticking cannot
      // enter a line twice. From 5, 2, 7, unticking 2 leaves 5, 7, and ticking it again gives 5,
      // 7, 2. With four others already there, nothing is set and the selection stays as it was.
      const others = selected.filter((other) => other !== index)
      if (!isTicked) setSelectedMessages(others)
      else if (others.length < MAX_SELECTED_CHAT_MESSAGES) setSelectedMessages([...others, index])
    },
    [index, setSelectedMessages],
    [selectedMessages],
  )
  // Lines by anyone but the reported player are shown with their author but cannot be ticked.
  return (
    <Checkbox
      gamepad={{ index }}
      title={useFacetMap(({ message }) => message, [], [message])}
      description={useFacetMap(({ author }) => author, [], [message])}
      disabled={useFacetMap(({ isAuthorBeingReported }) => !isAuthorBeingReported, [], [message])}
      value={useFacetMap((selected) => selected.includes(index), [index], [selectedMessages])}
      onChange={change}
    />
  )
}
