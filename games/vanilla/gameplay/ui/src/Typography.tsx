import { useFormattingCodes } from '@pallix/typography'
import type { FacetProp } from '@pallix/vessa'
import { Text, type TextProps } from './Text'

/** Text as it stands, without a style of its own. */
export function Typography({ children }: Pick<TextProps, 'children'>) {
  return <Text>{children}</Text>
}

/** Game text in a line, whose formatting codes become coloured runs. */
function FormattingCodes({ children }: { children: FacetProp<string> }) {
  return <Text innerRef={useFormattingCodes(children)} />
}

Typography.FormattingCodes = FormattingCodes
