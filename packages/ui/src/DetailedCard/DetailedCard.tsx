/*
 * Draws a box in the text and border colours of one role and provides that role to everything
 * inside it. The parts are hung on the function itself, so one import is enough to write a whole
 * tile.
 */
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { DetailedCardAction } from './Action'
import { DetailedCardAdditionalAction } from './AdditionalAction'
import { DetailedCardInformation } from './Information'

export interface DetailedCardProps {
  children?: ReactNode
  role?: InheritableRole
}

/** A tile put together from parts: what it is about, texts, and a button for something else. */
export function DetailedCard({ children, role = 'neutral' }: DetailedCardProps) {
  // Reads the colours for `role` directly, because the provider below reaches only what is
  // rendered inside it, not this component.
  const { border, text } = useSemanticColors(role)
  return (
    <SemanticRoleProvider role={role}>
      <div className={clsx(text.base, border.base)}>{children}</div>
    </SemanticRoleProvider>
  )
}

DetailedCard.Action = DetailedCardAction
DetailedCard.AdditionalAction = DetailedCardAdditionalAction
DetailedCard.Information = DetailedCardInformation
