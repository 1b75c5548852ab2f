import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { isFacet, usePropMap, usePropWithDefault, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode, Ref } from 'react'
import { FormattingCodes } from './FormattingCodes'
import { List } from './List'
import styles from './Typography.module.css'

export type TypographyType =
  | 'header1'
  | 'header2'
  | 'header3'
  | 'header4A'
  | 'header4B'
  | 'header5A'
  | 'header5B'
  | 'sectionHeader'
  | 'subtitle1'
  | 'subtitle2'
  | 'body'
  | 'paragraphs'
  | 'captionTiny'
  | 'captionShort'
  | 'captionLong'
  | 'editorCaption'
  | 'editorHeader'
  | 'primaryButton'
  | 'secondaryButton'
  | 'destructiveButton'

export type TypographyAlign = 'left' | 'center' | 'right'

export enum FontWeight {
  Normal,
  Bold,
  Bolder,
  Lighter,
  Initial,
  Inherit,
}

const weights = {
  [FontWeight.Normal]: styles.weightNormal,
  [FontWeight.Bold]: styles.weightBold,
  [FontWeight.Bolder]: styles.weightBolder,
  [FontWeight.Lighter]: styles.weightLighter,
  [FontWeight.Initial]: styles.weightInitial,
  [FontWeight.Inherit]: styles.weightInherit,
} satisfies Record<FontWeight, string | undefined>

export interface TypographyProps {
  /** A facet of a text is bound to the page; anything else is placed inside as it comes. */
  children?: Facet<string> | ReactNode
  type?: FacetProp<TypographyType | undefined>
  align?: FacetProp<TypographyAlign | undefined>
  verticalAlign?: FacetProp<'top' | 'center'>
  shadow?: FacetProp<boolean>
  /** Wins over the weight of the type. */
  fontWeight?: FacetProp<FontWeight | undefined>
  whiteSpace?: FacetProp<'normal' | 'nowrap' | 'pre' | 'preWrap' | undefined>
  overflowWrap?: FacetProp<'break-word' | undefined>
  /** A small inset where the line begins. */
  indent?: FacetProp<boolean>
  role?: FacetProp<InheritableRole>
  /** The class of a colour variant, from the tokens. */
  variant?: FacetProp<string | undefined>
  /** The colour follows hover, press and focus of whatever holds the text. */
  interactive?: FacetProp<boolean>
  /** The colour follows only the disabled state of whatever holds the text. */
  disableable?: FacetProp<boolean>
  className?: FacetProp<string | undefined>
  /** The element's kind, where another than the type's own is needed. */
  tag?: string
  /** Lets what surrounds the text speak it. */
  shouldNarrate?: boolean
  innerRef?: Ref<HTMLElement>
}

/** Text of the kit: one of twenty styles, in the colour of the role around it. */
export function Typography({
  children,
  type,
  align,
  verticalAlign = 'top',
  shadow = false,
  fontWeight,
  whiteSpace,
  overflowWrap,
  indent = false,
  role = 'inherit',
  variant,
  interactive = false,
  disableable = false,
  className,
  tag = type === 'paragraphs' ? 'p' : 'div',
  shouldNarrate = false,
  innerRef,
}: TypographyProps) {
  const colors = useSemanticColors()
  const classes = usePropMap(
    (
      type,
      align,
      verticalAlign,
      shadow,
      fontWeight,
      whiteSpace,
      role,
      interactive,
      disableable,
      variant,
      overflowWrap,
      className,
      indent,
    ) => {
      const { text } = colors[role]
      return clsx(
        styles.base,
        type && styles[type],
        align && styles[align],
        verticalAlign === 'center' && styles.verticalCenter,
        shadow && styles.shadow,
        fontWeight !== undefined && weights[fontWeight],
        whiteSpace && styles[whiteSpace],
        interactive === true ? text.interactive : [text.base, disableable && text.disable],
        variant,
        overflowWrap === 'break-word' && styles.breakWord,
        className,
        indent && styles.indent,
      )
    },
    [colors],
    [
      type,
      align,
      verticalAlign,
      // These often follow what the game still has to say, and the text is styled without them.
      usePropWithDefault(shadow, false),
      fontWeight,
      whiteSpace,
      role,
      interactive,
      disableable,
      usePropWithDefault(variant, undefined),
      overflowWrap,
      usePropWithDefault(className, undefined),
      indent,
    ],
  )
  const Element = tag === 'div' ? 'fast-div' : tag === 'p' ? 'fast-p' : 'fast-span'
  return (
    <Element ref={innerRef} className={classes} data-narrate={shouldNarrate ? '' : undefined}>
      {isFacet(children) ? <fast-text text={children as Facet<string>} /> : children}
    </Element>
  )
}

Typography.FontWeight = FontWeight
Typography.List = List
Typography.FormattingCodes = FormattingCodes
