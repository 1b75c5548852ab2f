import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'

export interface FormProps {
  children?: ReactNode
  role?: InheritableRole
}

/** The coloured ground behind a block of settings. What stands on it keeps the role it has. */
export function Form({ children, role = 'neutral' }: FormProps) {
  const { background, text } = useSemanticColors(role)
  return <div className={clsx(background.base, text.base)}>{children}</div>
}
