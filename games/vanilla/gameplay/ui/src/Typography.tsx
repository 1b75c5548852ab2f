import { renderOrvaneFormattingCodes } from '@pallix/formatting-codes-renderer'
import { useFacetEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useRef } from 'react'
import { Text, type TextProps } from './Text'

/** Text as it stands, without a style of its own. */
export function Typography({ children }: Pick<TextProps, 'children'>) {
  return <Text>{children}</Text>
}

/** Game text in a line, whose formatting codes become coloured runs. */
function FormattingCodes({ children }: { children: FacetProp<string> }) {
  const line = useRef<HTMLElement>(null)
  useFacetEffect(
    (text) => {
      if (!line.current) return
      // Without the view's inline layout every run would stand on a line of its own.
      line.current.setAttribute('cohinline', '')
      return renderOrvaneFormattingCodes(String(text), line.current)
    },
    [],
    [useFacetWrap(children)],
  )
  return <Text innerRef={line} />
}

Typography.FormattingCodes = FormattingCodes
