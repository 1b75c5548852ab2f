import type { FacetProp } from '@pallix/vessa'
import { Typography, type TypographyProps } from './Typography'
import { useFormattingCodes } from './useFormattingCodes'

export interface FormattingCodesProps extends Pick<TypographyProps, 'type' | 'shadow' | 'align'> {
  children: FacetProp<string>
}

/** A paragraph of game text, whose formatting codes become coloured runs. */
export function FormattingCodes({ children, ...style }: FormattingCodesProps) {
  return <Typography {...style} tag="p" innerRef={useFormattingCodes(children)} />
}
