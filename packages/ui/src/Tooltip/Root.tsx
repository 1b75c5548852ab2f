import type { ElementProps } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Tooltip.module.css'

export const ROOT_ID = 'tooltip-root'

export interface TooltipRootProps extends Omit<ElementProps<HTMLDivElement>, 'className' | 'id'> {
  className?: string
}

/** The layer that all tooltips are drawn into; a page has one. */
export function TooltipRoot({ className, ...props }: TooltipRootProps) {
  return <fast-div {...props} id={ROOT_ID} className={clsx(styles.root, className)} />
}
