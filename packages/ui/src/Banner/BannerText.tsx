import type { ReactNode } from 'react'
import { Typography } from '@pallix/typography'
import type { Facet } from '@pallix/vessa'

/** A text of a banner, which the banner reads out as its own. */
export function BannerText({ children }: { children?: ReactNode | Facet<string> }) {
  return (
    <Typography type="body" shouldNarrate>
      {children}
    </Typography>
  )
}
