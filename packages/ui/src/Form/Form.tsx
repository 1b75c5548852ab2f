import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'

/** The coloured ground behind a block of settings. What stands on it keeps the role it has. */
export function Form({
  role = 'neutral',
  children,
}: {
  role?: InheritableRole
  children?: ReactNode
}) {
  const { background, text } = useSemanticColors(role)
  return <div className={clsx(background.base, text.base)}>{children}</div>
}
