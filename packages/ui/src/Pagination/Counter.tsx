/*
 * Turns two page facets into one localized text that follows them without a new render. A frame is
 * optional, and with it the role colours both the box and the text.
 */
import { useLocalization } from '@pallix/localization'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Pagination.module.css'

interface CounterProps {
  currentPage: Facet<number>
  totalPages: Facet<number>
  role: InheritableRole
  isFramed?: boolean
}

/** The current page and how many there are, where the window has room for it. */
export function Counter({ currentPage, totalPages, role, isFramed = false }: CounterProps) {
  const { t } = useLocalization('Pagination')
  const { background, border } = useSemanticColors(role)
  // The text takes its values as strings, in this order: page 3 of 10 passes "3" and then "10".
  const text = useFacetMap(
    (currentPage, totalPages) => t('.indexCounter', [String(currentPage), String(totalPages)]),
    [t],
    [currentPage, totalPages],
  )
  // This return has to stay below all the hooks: if one came after it, their number would change
  // with the width of the window, which React doesn't allow.
  if (useWindowBreakpoint() === 'narrow') return null
  return (
    <div
      className={clsx(
        styles.counter,
        isFramed && [styles.framedCounter, background.base, border.base],
      )}
    >
      <Typography type="body" role={isFramed ? role : undefined}>
        {text}
      </Typography>
    </div>
  )
}
