import { renderOrvaneFormattingCodes } from '@pallix/formatting-codes-renderer'
import { useFacetEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useRef } from 'react'
import { Typography, type TypographyProps } from './Typography'

export interface FormattingCodesProps extends Pick<TypographyProps, 'type' | 'shadow' | 'align'> {
  children: FacetProp<string>
}

/** A paragraph of game text, whose formatting codes become coloured runs. */
export function FormattingCodes({ children, ...style }: FormattingCodesProps) {
  const paragraph = useRef<HTMLElement>(null)
  useFacetEffect(
    (text) => {
      if (!paragraph.current) return
      // Without the view's inline layout every run would stand on a line of its own.
      paragraph.current.setAttribute('cohinline', '')
      return renderOrvaneFormattingCodes(String(text), paragraph.current)
    },
    [],
    [useFacetWrap(children)],
  )
  return <Typography {...style} tag="p" innerRef={paragraph} />
}
