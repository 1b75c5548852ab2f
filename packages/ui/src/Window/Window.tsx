import { useSemanticColors } from '@pallix/semantic-tokens'
import { Spinner } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { Header, type HeaderProps } from './Header'
import styles from './Window.module.css'

export interface WindowProps extends HeaderProps {
  children?: ReactNode
  /** Shows a spinner in place of everything else. */
  loading?: boolean
}

/** A frame whose header tells whether its content is still locked or has been completed. */
export function Window({ children, loading = false, ...header }: WindowProps) {
  const { background, border, overlay } = useSemanticColors('neutral80')
  if (loading) {
    return (
      <div className={clsx(styles.loading, border.base)}>
        <div className={clsx(styles.spinner, overlay.base)}>
          <Spinner />
        </div>
      </div>
    )
  }
  return (
    <div className={clsx(styles.window, background.base, border.base)}>
      <Header {...header} />
      {children}
    </div>
  )
}
