/*
 * Draws a coloured, bordered frame and hands its role down through a provider, so that the figures
 * and dividers inside take their colours from it.
 */
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { SummaryData } from './Data'
import styles from './Summary.module.css'
import { SummarySpinner } from './SummarySpinner'

export interface SummaryProps {
  children?: ReactNode
  role?: InheritableRole
}

/** A frame for the figures that sum up a list. */
export function Summary({ children, role = 'neutral80' }: SummaryProps) {
  // Asks for the role by name, because this component stands outside the provider that it renders.
  const { background, border } = useSemanticColors(role)
  return (
    <SemanticRoleProvider role={role}>
      <div className={clsx(styles.summary, background.base, border.base)}>{children}</div>
    </SemanticRoleProvider>
  )
}

function SummaryDivider() {
  return <div className={clsx(styles.divider, useSemanticColors('inherit').shadow.base)} />
}

// Hung on the function, so that one import of the frame brings its parts along.
Summary.Data = SummaryData
Summary.Divider = SummaryDivider
Summary.SummarySpinner = SummarySpinner
