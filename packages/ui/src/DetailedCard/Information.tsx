import { useSetParentNarrationText } from '@pallix/narrator'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Spacing, type SpacingSize } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode, Ref } from 'react'
import styles from './DetailedCard.module.css'

export interface DetailedCardInformationProps {
  children?: ReactNode
  /** For tiles inside something that speaks for all its parts. */
  narrationText?: FacetProp<string | false>
  role?: InheritableRole
  /** The space above the content. */
  spacingSize?: SpacingSize
  innerRef?: Ref<HTMLElement>
}

/** A block of text on a tile. */
export function DetailedCardInformation({
  children,
  narrationText = false,
  role = 'inherit',
  spacingSize = 3,
  innerRef,
}: DetailedCardInformationProps) {
  const { border, text } = useSemanticColors(role)
  useSetParentNarrationText(narrationText)
  return (
    <div ref={innerRef} className={clsx(styles.information, text.base, border.base)}>
      <Spacing size={spacingSize} />
      {children}
      <Spacing size={2} />
    </div>
  )
}
