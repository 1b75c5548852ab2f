/*
 * Draws one block of a card and reports its text to the card around it, which does the speaking.
 * The text is passed separately from the children, so what is shown and what is heard can differ.
 */
import { useSetParentNarrationText } from '@pallix/narrator'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode, Ref } from 'react'
import styles from './Card.module.css'

export interface CardInformationProps {
  children?: ReactNode
  /** What the card says for this block. */
  narrationText: FacetProp<string | false>
  innerRef?: Ref<HTMLElement>
}

/** A block of text on a card. */
export function CardInformation({ children, narrationText, innerRef }: CardInformationProps) {
  // Takes the colours of the role that Card provides.
  const { background, border } = useSemanticColors('inherit')
  // With false the block adds nothing to the narration.
  useSetParentNarrationText(narrationText)
  return (
    <div
      ref={innerRef}
      className={clsx(styles.information, border.base, background.base, background.hover)}
    >
      <Spacing size={2} />
      {children}
      <Spacing size={2} />
    </div>
  )
}
