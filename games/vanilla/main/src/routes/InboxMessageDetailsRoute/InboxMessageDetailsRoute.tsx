/*
 * Shows a single inbox message, found by the id in the route, and picks a layout for its kind.
 * useMessage copies the match from the shared inbox into local state, and Message then chooses the
 * body by type and template. Invitations get their own title, picture and answer buttons. goBack
 * serves three cases: the back button, a message that can't be found and an invitation that was
 * declined.
 */
import { slice } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import { GlassPane, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  useFacetLayoutEffect,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
  With,
  type Facet,
} from '@pallix/vessa'
import {
  inboxSharedFacet,
  InboxMessageType,
  InboxTemplate,
  InvitationType,
  type InboxMessage,
} from '@vanilla/engine'
import defaultMessagePicture from '../../images/inbox/message.png'
import vantalsInvitationPicture from '../../images/inbox/vantals-invitation.png'
import { useIsContentComplete } from '../../hooks'
import { InboxContentListCTA, InboxImageThumbnailCTA, InboxMessageImageText } from './bodies'
import { GridDisplay } from './GridDisplay'
import { InboxInviteContent } from './InboxInviteContent'
import { InboxInviteSideMenu } from './InboxInviteSideMenu'

/** One message of the inbox in full. */
export function InboxMessageDetailsRoute() {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const { goBack } = useRouterAPI()
  const message = useMessage(goBack)
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias="inbox-message-details-route"
        delegateFocusFromMemory
        isContentComplete={useIsContentComplete(message)}
        onBackButton={goBack}
        center={<Typography type="header5A">{t('.details')}</Typography>}
        footer={<InputLegend.Space extraSpace={<Spacing size={1} />} />}
      >
        <With data={message}>{(message) => <Message message={message} onRejected={goBack} />}</With>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/** The message that the path names. On its way out the screen keeps the last one. */
function useMessage(onMissing: () => void): Facet<InboxMessage | null> {
  // Null until a match has been found, and until then only the navigation bar is drawn.
  const [message, setMessage] = useFacetState<InboxMessage | null>(null)
  useFacetLayoutEffect(
    (isActive, { messageId }, { inboxMessages }) => {
      // An inactive route must neither search nor call onMissing. Its parameters or the inbox may
      // change while the screen is leaving, and a failed search would then go back once more.
      if (!isActive) return
      // The route parameter is a string, so the id is converted before comparing: 42 matches '42'.
      const found = slice(inboxMessages).find(({ instanceId }) => String(instanceId) === messageId)
      // An empty inbox counts as missing too. The search runs again when the inbox changes, so a
      // message that disappears while it is open also leads to onMissing.
      if (found) setMessage(found)
      else onMissing()
    },
    [setMessage, onMissing],
    [useRouteIsActive(), useRouteParams<{ messageId: string }>(), useSharedFacet(inboxSharedFacet)],
  )
  return message
}

interface MessageProps {
  message: Facet<InboxMessage>
  onRejected: () => void
}

function Message({ message, onRejected }: MessageProps) {
  // Unwrapped to a plain value because the switch chooses between components. The type is checked
  // before the template, so an invitation is drawn as one whatever template it carries.
  const form = useFacetUnwrap(
    useFacetMap(
      ({ announcementType, template }) =>
        announcementType === InboxMessageType.INVITES ? 'invitation' : template,
      [],
      [message],
    ),
  )
  switch (form) {
    case 'invitation':
      return <Invitation message={message} onRejected={onRejected} />
    case InboxTemplate.IMAGETEXT:
    case InboxTemplate.HEROIMAGECTA:
      return <GridDisplay message={message} content={InboxMessageImageText} />
    // This body draws the picture at position 0 itself, so the side menu takes the one at position
    // 1.
    case InboxTemplate.IMAGETNAILCTA:
      return <GridDisplay message={message} content={InboxImageThumbnailCTA} imageIndex={1} />
    case InboxTemplate.CONTENTLISTCTA:
    case InboxTemplate.CONTENTLISTNOCTA:
      return <GridDisplay message={message} content={InboxContentListCTA} />
    // A template without a case leaves the area empty, while the navigation bar and its back
    // button still work.
    default:
      return null
  }
}

/**
 * Puts the invitation's answers into the side menu as children. The title replaces the message's
 * own, whereas the picture chosen here shows only if the message has no loaded one at position 0.
 */
function Invitation({ message, onRejected }: MessageProps) {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const isToGame = useFacetMap(({ invType }) => invType === InvitationType.GAME, [], [message])
  return (
    <GridDisplay
      message={message}
      content={InboxInviteContent}
      title={useFacetMap(
        (isToGame) => t(isToGame ? '.gameInvite' : '.vantalInvite'),
        [t],
        [isToGame],
      )}
      imageDefault={useFacetMap(
        (isToGame) => (isToGame ? defaultMessagePicture : vantalsInvitationPicture),
        [],
        [isToGame],
      )}
    >
      <InboxInviteSideMenu message={message} onRejected={onRejected} />
    </GridDisplay>
  )
}
