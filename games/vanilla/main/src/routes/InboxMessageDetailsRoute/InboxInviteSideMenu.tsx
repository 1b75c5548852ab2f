/*
 * Offers the buttons that fit the state of an invitation. With status NONE the player can accept,
 * reject or view the sender's profile; with ACCEPTED or JOIN there is one button that leads on to
 * the world; with REJECTED neither group is mounted. Answers go through useAnswerInvitation, and
 * the buttons change only when the message's status does. A rejection made here is remembered
 * until that status arrives, and then the caller is told.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { Button, SideMenu } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import { InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import { useRef } from 'react'
import { useAnswerInvitation } from '../../components/InviteExpiredModal'
import { composeProfileRoute } from '../../helper/paths'
import { usePlayScreenTab } from '../../hooks'

interface InvitationProps {
  message: Facet<InboxMessage>
}

interface InboxInviteSideMenuProps extends InvitationProps {
  /** Called once the game has taken note that the player declines. */
  onRejected: () => void
}

/** The answers to an invitation, and once it is accepted the way to its world. */
export function InboxInviteSideMenu({ message, onRejected }: InboxInviteSideMenuProps) {
  const status = useFacetMap(({ invStatus }) => invStatus, [], [message])
  const { answer, expiredModal } = useAnswerInvitation(message)
  // Tells a rejection made on this screen from an invitation that was already rejected when it was
  // opened. Without it, opening such a message would call onRejected and take the player away at
  // once. A ref is enough, since nothing drawn depends on it.
  const isRejecting = useRef(false)
  // The callback only raises the flag; leaving is left to the effect below. The flag has to be up
  // before the status turns to REJECTED, because changing a ref does not run the effect again.
  const reject = () => answer(InvitationStatus.REJECTED, () => (isRejecting.current = true))
  useFacetEffect(
    (status) => {
      if (!isRejecting.current || status !== InvitationStatus.REJECTED) return
      // Lowered before the call, so that a later run with the same status does not report the
      // rejection twice.
      isRejecting.current = false
      onRejected()
    },
    [onRejected],
    [status],
  )
  return (
    <>
      {expiredModal}
      <Spacing size={2} />
      <Mount when={status} condition={InvitationStatus.NONE}>
        <NotAcceptedSideItems
          message={message}
          onAccept={() => answer(InvitationStatus.ACCEPTED)}
          onReject={reject}
        />
      </Mount>
      <Mount
        when={useFacetMap(
          (status) => status === InvitationStatus.ACCEPTED || status === InvitationStatus.JOIN,
          [],
          [status],
        )}
      >
        <AcceptedSideItems message={message} />
      </Mount>
    </>
  )
}

interface NotAcceptedSideItemsProps extends InvitationProps {
  onAccept: () => void
  onReject: () => void
}

function NotAcceptedSideItems({ message, onAccept, onReject }: NotAcceptedSideItemsProps) {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const { t: narrate } = useLocalization('InboxMessageDetailsRoute.narration')
  const { push } = useRouterAPI()
  const viewProfile = useFacetCallback(
    ({ senderZuid }) =>
      () =>
        push(composeProfileRoute(senderZuid)),
    [push],
    [message],
  )
  // The order here counts: the position becomes the gamepad index, 0 to 2, and the spoken
  // position, so reject is read as 2 of 3. The labels also serve as React keys and must differ
  // from each other. The const assertion keeps the variants as literal types.
  const buttons = [
    { label: t('.accept'), variant: 'primary', onClick: onAccept },
    { label: t('.reject'), variant: 'secondary', waitsToBeRead: true, onClick: onReject },
    { label: t('.viewProfile'), variant: 'secondary', onClick: viewProfile },
  ] as const
  // The label is taken out because it is used as key, legend and content; everything else in the
  // entry is passed on as button props.
  return buttons.map(({ label, ...button }, index) => (
    <SideMenu.Item key={label}>
      {index > 0 && <Spacing size={2} />}
      <Button
        {...button}
        linebreak
        gamepadIndex={index}
        inputLegend={label}
        narrationSuffix={narrate('.buttonSiblings', [String(index + 1), String(buttons.length)])}
      >
        {label}
      </Button>
    </SideMenu.Item>
  ))
}

function AcceptedSideItems({ message }: InvitationProps) {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const { t: narrate } = useLocalization('InboxMessageDetailsRoute.narration')
  const { push } = useRouterAPI()
  // Only navigates: it pushes the path that usePlayScreenTab gives for the invitation's world.
  const join = useFacetCallback(
    (path) => () => push(path),
    [push],
    [usePlayScreenTab(useFacetMap(({ worldId }) => worldId, [], [message]))],
  )
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <SideMenu.Item>
        <Button
          variant="primary"
          gamepadIndex={2}
          inputLegend={t('.join')}
          narrationSuffix={narrate('.buttonSiblings', ['1', '1'])}
          onClick={join}
        >
          {t('.join')}
        </Button>
      </SideMenu.Item>
    </SemanticTokensProvider>
  )
}
