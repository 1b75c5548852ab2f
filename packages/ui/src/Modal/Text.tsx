/*
 * Draws the texts of a dialog, either one with an optional image or a series of paragraphs. Both
 * hand their narration to a readable item, which adds it to what the dialog says. It is not
 * derived from the children, so the caller keeps the two in step.
 */
import { Children, Fragment, type ReactNode } from 'react'
import { Typography } from '@pallix/typography'
import { Spacing, type SpacingSize } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Modal.module.css'
import { ReadableItem, type ReadableItemProps } from './ReadableItem'

interface CommonProps extends Pick<ReadableItemProps, 'gamepadIndex'> {
  /** What is said of the content. */
  narrationText: ReadableItemProps['narrationText']
  center?: boolean
}

export interface ModalTextProps extends CommonProps {
  children?: ReactNode | Facet<string>
  /** Stands before the text. */
  image?: ReactNode
}

export function ModalText({ children, image, center = false, ...props }: ModalTextProps) {
  return (
    <ReadableItem {...props} className={clsx(styles.text, center && styles.centered)}>
      {image && (
        <>
          {image}
          <Spacing size={4} />
        </>
      )}
      <div className={styles.wrapping}>
        <Typography type="captionLong" align={center ? 'center' : 'left'}>
          {children}
        </Typography>
      </div>
    </ReadableItem>
  )
}

export interface ModalParagraphsProps extends CommonProps {
  /** One element each. What is false is left out. */
  children?: ReactNode
  /**
   * Null leaves out the gaps, while undefined falls back to 5.
   */
  spaceBetweenParagraphs?: SpacingSize | null
}

export function ModalParagraphs({
  children,
  center = false,
  spaceBetweenParagraphs = 5,
  ...props
}: ModalParagraphsProps) {
  // toArray drops null, undefined and booleans before the index is counted. Given false, A and B,
  // A has index 0 and no gap above it, and B has index 1 and one gap. A fragment counts as a
  // single paragraph.
  return (
    <ReadableItem {...props}>
      {Children.toArray(children).map((paragraph, index) => (
        <Fragment key={index}>
          {index > 0 && spaceBetweenParagraphs !== null && (
            <Spacing size={spaceBetweenParagraphs} />
          )}
          <div className={clsx(styles.wrapping, center && styles.centered)}>{paragraph}</div>
        </Fragment>
      ))}
    </ReadableItem>
  )
}
