/*
 * Draws a service message as a modal with one or two pictures, a text and buttons, laid out by its
 * template. `Announcement` owns the way out: closing or continuing reports the dismissal and goes
 * back. `CallToAction` stands either beside the large picture or below the text and reads its
 * button from the same message facet. The message should have passed the checks of
 * `templateCommon` first, because missing parts raise no error here.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Button, Modal, Typography, type ButtonProps } from '@pallix/ui'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { applyReportDismiss, type ServiceMessage } from '@vanilla/engine'
import { clsx } from 'clsx'
import { getExternalIcon } from '../../helper/messageButtons'
import { useActOnce } from '../../hooks'
import styles from './Announcement.module.css'
import {
  CONTINUE_BUTTON_ID,
  getButtonText,
  getMessageButton,
  getMessageImageUrl,
  MAIN_IMAGE_ID,
  SMALL_IMAGE_ID,
  UNLOCK_BUTTON_ID,
  useApplyButtonAction,
} from './templateCommon'

interface AnnouncementProps {
  message: Facet<ServiceMessage>
}

/** A message that has all that its template needs. */
export function Announcement({ message }: AnnouncementProps) {
  const { t } = useLocalization('AnnouncementModalRoute')
  const { goBack } = useRouterAPI()
  const leaveOnce = useActOnce()
  // The header's close and the continue button share this handler, and with it `leaveOnce`. The
  // dismissal is reported before the route is left.
  const dismiss = useFacetCallback(
    (reportDismiss, { id }) =>
      () =>
        leaveOnce(() => {
          reportDismiss(id)
          goBack()
        }),
    [leaveOnce, goBack],
    [useSharedFacet(applyReportDismiss), message],
  )
  const template = useFacetUnwrap(useFacetMap(({ template }) => template, [], [message]))
  const hasThumbnail = template === 'ImageThumbnailCTA'
  // `HeroImageCTA` may come without its button, since the template does not require one; then
  // continue stands alone and the row is not horizontal. The comparison with true also makes a
  // value that has not arrived count as no button.
  const hasActionBelow =
    useFacetUnwrap(
      useFacetMap(
        (message) =>
          message.template === 'HeroImageCTA' &&
          getMessageButton(message, UNLOCK_BUTTON_ID) !== undefined,
        [],
        [message],
      ),
    ) === true
  const body = useFacetMap(({ body }) => body, [], [message])
  // The gamepad indices follow the layout. With a thumbnail the call to action is 1, the text 2
  // and continue 3; without one the text is 0, continue 1 and a call to action below 2.
  return (
    <Modal defaultFocusAlias={CONTINUE_ALIAS}>
      <Modal.Header onClose={dismiss}>
        {useFacetMap(({ header }) => header, [], [message])}
      </Modal.Header>
      <Modal.Content>
        {hasThumbnail ? (
          <div className={styles.row}>
            <Picture message={message} id={MAIN_IMAGE_ID} className={styles.large} />
            <Spacing size={2} />
            <div className={styles.side}>
              <Picture message={message} id={SMALL_IMAGE_ID} />
              <Spacing size={2} />
              <CallToAction message={message} gamepadIndex={1} />
            </div>
          </div>
        ) : (
          <Picture message={message} id={MAIN_IMAGE_ID} className={styles.single} />
        )}
        <Modal.Paragraphs narrationText={body} gamepadIndex={hasThumbnail ? 2 : 0}>
          <Typography type="captionLong" align="left" whiteSpace="preWrap">
            {body}
          </Typography>
        </Modal.Paragraphs>
      </Modal.Content>
      <Modal.Buttons horizontal={hasActionBelow}>
        <Button
          linebreak
          horizontal={hasActionBelow}
          gamepadAlias={CONTINUE_ALIAS}
          gamepadIndex={hasThumbnail ? 3 : 1}
          inputLegend={t('.confirmInputLegend')}
          onClick={dismiss}
        >
          {useFacetMap(
            (message) => getButtonText(message, CONTINUE_BUTTON_ID, t('.continue')),
            [t],
            [message],
          )}
        </Button>
        {hasActionBelow && <CallToAction message={message} horizontal gamepadIndex={2} />}
      </Modal.Buttons>
    </Modal>
  )
}

/**
 * Declared below its use, which works because `Announcement` reads it when it renders, after the
 * module has been evaluated.
 */
const CONTINUE_ALIAS = 'announcement-continue'

interface PictureProps extends AnnouncementProps {
  id: string
  className?: string
}

/**
 * An id that no picture of the message has gives `Image` an empty source, while the frame around
 * it is still drawn.
 */
const Picture = ({ message, id, className }: PictureProps) => (
  <div className={clsx(styles.picture, className)}>
    <Image
      src={useFacetMap((message) => getMessageImageUrl(message, id), [id], [message])}
      aspectRatio={AspectRatio['16:9']}
    />
  </div>
)

/**
 * The layout props go straight on to the button, since the same component stands in two places.
 */
type CallToActionProps = AnnouncementProps & Pick<ButtonProps, 'horizontal' | 'gamepadIndex'>

/** Does what the message is about. The dialog stays, for when the player comes back from a web page. */
function CallToAction({ message, ...props }: CallToActionProps) {
  const { t } = useLocalization('AnnouncementModalRoute')
  const applyAction = useApplyButtonAction()
  const pressOnce = useActOnce()
  const press = useFacetCallback(
    (reportDismiss, message) => () =>
      pressOnce(() => {
        // The message in the facet may have no such button at the time of the press; then nothing
        // is run and no dismissal is reported.
        const button = getMessageButton(message, UNLOCK_BUTTON_ID)
        if (!button) return
        // The click is reported inside `applyAction`, so the order is click, action, dismissal.
        applyAction(message.id, button)
        reportDismiss(message.id)
      }),
    [pressOnce, applyAction],
    [useSharedFacet(applyReportDismiss), message],
  )
  const icon = useFacetMap(
    (message) => {
      const button = getMessageButton(message, UNLOCK_BUTTON_ID)
      return button ? getExternalIcon(button) : null
    },
    [],
    [message],
  )
  return (
    <Button
      {...props}
      linebreak
      variant="primary"
      inputLegend={t('.confirmInputLegend')}
      Icon={icon}
      onClick={press}
    >
      {useFacetMap(
        (message) => getButtonText(message, UNLOCK_BUTTON_ID, t('.unlock')),
        [t],
        [message],
      )}
    </Button>
  )
}
