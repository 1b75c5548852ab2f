import type { ReactNode } from 'react'
import { joinNarration } from '@pallix/narrator'
import { Button, Modal, Typography, type ButtonProps } from '@pallix/ui'
import { usePropMap, type FacetProp } from '@pallix/vessa'

export interface MessageModalButton extends Pick<
  ButtonProps,
  | 'variant'
  | 'Icon'
  | 'gamepadAlias'
  | 'delayedClick'
  | 'narrationSuffix'
  | 'onClick'
  /** Destructive answers always wait. */
  | 'waitsToBeRead'
> {
  label: string
  /** The label, if not given. */
  inputLegend?: string
}

export interface MessageModalProps {
  title: FacetProp<string>
  /** One text, or several paragraphs that are read as one. */
  text: FacetProp<string> | readonly FacetProp<string>[]
  /** What is said in place of the text. */
  narrationText?: FacetProp<string>
  center?: boolean
  /** More content, below the text. */
  children?: ReactNode
  /** Stands above the buttons, such as a `Modal.Checkbox`. */
  aboveButtons?: ReactNode
  /** The ways out. The first one with an alias takes the focus; without any, the first. */
  buttons: readonly MessageModalButton[]
  /** The buttons stand side by side. */
  horizontal?: boolean
  /** The header's button and B. Without it only the buttons lead out. */
  onClose?: () => void
  onOverlayClick?: () => void
}

/** What takes the focus, where no button has a name of its own: those who listen would begin at the text. */
const FIRST_ALIAS = 'message-modal-button'

/** Tells the player something that they answer with a button. */
export function MessageModal({
  title,
  text,
  narrationText,
  center = false,
  children,
  aboveButtons,
  buttons,
  horizontal = false,
  onClose,
  onOverlayClick,
}: MessageModalProps) {
  const defaultButton = buttons.find(({ gamepadAlias }) => gamepadAlias)
  return (
    <Modal
      defaultFocusAlias={defaultButton?.gamepadAlias ?? FIRST_ALIAS}
      onOverlayClick={onOverlayClick}
    >
      <Modal.Header onClose={onClose}>{title}</Modal.Header>
      <Modal.Content>
        <Paragraphs
          texts={isList(text) ? text : [text]}
          narrationText={narrationText}
          center={center}
        />
        {children}
      </Modal.Content>
      <Modal.Buttons header={aboveButtons} horizontal={horizontal}>
        {buttons.map(({ label, inputLegend = label, ...button }, index) => (
          <Button
            key={label}
            gamepadIndex={index}
            gamepadAlias={index === 0 ? FIRST_ALIAS : undefined}
            inputLegend={inputLegend}
            horizontal={horizontal}
            linebreak
            waitsToBeRead={button.variant === 'destructive'}
            {...button}
          >
            {label}
          </Button>
        ))}
      </Modal.Buttons>
    </Modal>
  )
}

interface ParagraphsProps {
  texts: readonly FacetProp<string>[]
  /** The texts, if not given. */
  narrationText?: FacetProp<string>
  center?: boolean
}

/** Several texts that are one stop for the focus, and read in one go. */
export function Paragraphs({ texts, narrationText, center }: ParagraphsProps) {
  const joined = usePropMap((...texts) => joinNarration(...texts), [], texts)
  return (
    <Modal.Paragraphs
      center={center}
      spaceBetweenParagraphs={2}
      narrationText={narrationText ?? joined}
    >
      {texts.map((text, index) => (
        <Typography key={index} type="captionLong" align={center ? 'center' : 'left'}>
          {text}
        </Typography>
      ))}
    </Modal.Paragraphs>
  )
}

// `Array.isArray` does not tell a facet from a list that cannot be written to.
const isList = (text: MessageModalProps['text']): text is readonly FacetProp<string>[] =>
  Array.isArray(text)
