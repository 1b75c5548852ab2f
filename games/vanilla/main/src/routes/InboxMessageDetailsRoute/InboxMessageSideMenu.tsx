/*
 * Draws the side column of a message: picture, heading, sender and date, then the message's
 * buttons, then whatever the caller adds as children. Heading, sender and date are facets shared
 * by the visible texts and the narration prefix. A press is reported to the inbox before the
 * button's action runs, and both happen inside one guarded call.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, SideMenu, Typography, type SideMenuProps } from '@pallix/ui'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import {
  Map,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  inboxSharedFacet,
  MessageButtonActionType,
  type InboxButton,
  type InboxMessage,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import defaultMessagePicture from '../../images/inbox/message.png'
import { getExternalIcon, runMessageButton } from '../../helper/messageButtons'
import { useActOnce } from '../../hooks'
import styles from './InboxMessageDetailsRoute.module.css'

export interface InboxMessageSideMenuProps extends Pick<
  SideMenuProps,
  'children' | 'fullHeight' | 'spacingAroundSideMenu'
> {
  message: Facet<InboxMessage>
  /** Takes the place of the message's own title. */
  title?: FacetProp<string>
  /** Which of the message's pictures stands here. */
  imageIndex?: number
  /** Stands in for a picture that is missing. */
  imageDefault?: FacetProp<string>
}

export function InboxMessageSideMenu({
  message,
  children,
  title = '',
  imageIndex = 0,
  imageDefault = defaultMessagePicture,
  ...props
}: InboxMessageSideMenuProps) {
  const { t } = useLocalization('InboxMessageDetailsRoute')
  const { border } = useSemanticColors('neutral')
  const { stronger, dimmer } = useSemanticVariants()
  // The default title is an empty string, which is falsy, so the message's own title shows unless
  // the caller gives one.
  const heading = useFacetMap(
    (title, message) => title || message.title,
    [],
    [useFacetWrap(title), message],
  )
  // Without a sender this is empty, which avoids a "from" line with no name in it.
  const from = useFacetMap(({ sender }) => (sender ? t('.from', [sender]) : ''), [t], [message])
  const date = useFacetMap(({ dateString }) => dateString, [], [message])
  const picture = useFacetMap(
    ({ images }, imageDefault) => {
      // The cast adds undefined, since the list may be shorter than the index: with one picture
      // and imageIndex 1 there is nothing at that position.
      const image = images[imageIndex] as InboxMessage['images'][number] | undefined
      // Three cases end at the default: no picture at the position, one that has not loaded yet,
      // and one with an empty url. As this is derived from the message, the real picture takes
      // over once a message arrives with isLoaded set.
      return (image?.isLoaded && image.url) || imageDefault
    },
    [imageIndex],
    [message, useFacetWrap(imageDefault)],
  )
  return (
    <SideMenu
      {...props}
      hideInputLegendSpace
      narrationPrefix={useFacetMap(
        (...texts) => joinNarration(...texts),
        [],
        [heading, from, date],
      )}
    >
      <SideMenu.Item>
        <div className={clsx(styles.picture, border.base)}>
          <Image src={picture} aspectRatio={AspectRatio['16:9']} />
        </div>
        <Spacing size={2} />
        <Typography type="body" variant={stronger}>
          {heading}
        </Typography>
        <Typography type="captionShort" variant={dimmer}>
          {from}
        </Typography>
        <Typography type="captionShort" variant={dimmer}>
          {date}
        </Typography>
      </SideMenu.Item>
      <Map array={useFacetMap(({ buttons }) => buttons, [], [message])}>
        {(button, index) => <InboxMessageButton message={message} button={button} index={index} />}
      </Map>
      {children}
    </SideMenu>
  )
}

interface InboxMessageButtonProps {
  message: Facet<InboxMessage>
  button: Facet<InboxButton>
  /**
   * Position in the message's full list of buttons, counted from 0. Buttons that are not drawn
   * keep their place: if the first has the action NONE, the second still gets gamepad index 2.
   */
  index: number
}

/** What the message invites to do. */
function InboxMessageButton({ message, button, index }: InboxMessageButtonProps) {
  const { push } = useRouterAPI()
  const text = useFacetMap(({ text }) => text ?? '', [], [button])
  // Wraps report and action together, so that a press it holds back is neither counted nor carried
  // out.
  const pressOnce = useActOnce()
  const press = useFacetCallback(
    (inbox, { instanceId }, button) =>
      () =>
        pressOnce(() => {
          // Reported first, because the action receives push and may leave this route.
          inbox.reportClick(instanceId, button.id)
          runMessageButton(button, push)
        }),
    [pressOnce, push],
    [useSharedFacet(inboxSharedFacet), message, button],
  )
  // A button whose action is NONE is left out together with its spacing, so no gap remains.
  return (
    <Mount
      when={useFacetMap(({ action }) => action !== MessageButtonActionType.NONE, [], [button])}
    >
      <SideMenu.Item>
        <Spacing size={2} />
        <Button
          linebreak
          variant="primary"
          gamepadIndex={index + 1}
          Icon={useFacetMap(getExternalIcon, [], [button])}
          inputLegend={text}
          onClick={press}
        >
          {text}
        </Button>
      </SideMenu.Item>
    </Mount>
  )
}
