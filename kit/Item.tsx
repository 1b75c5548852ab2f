/*
 * Draws a pressable label in neutral colours, with its own focus mark, on top of an
 * `InteractivePrimitive`. Other props are passed on, but before the fixed ones, so these win.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'

/**
 * The omitted props are those that `Item` fills in itself.
 */
interface ItemProps extends Omit<
  InteractivePrimitiveProps,
  'children' | 'classNameFocused' | 'narrationText'
> {
  /**
   * Serves as both label and narration, so the two cannot differ.
   */
  name: FacetProp<string>
  className?: string
}

/** The plainest thing to press, for pages that show what lies around it. */
export function Item({ name, className, ...props }: ItemProps) {
  const { background, border, text } = useSemanticColors('neutral')
  return (
    <InteractivePrimitive
      {...props}
      className={clsx(className, background.interactive, border.base, text.interactive)}
      classNameFocused={focusClass}
      narrationText={name}
    >
      <Focus inset role="neutral" />
      <Typography type="body">{name}</Typography>
    </InteractivePrimitive>
  )
}
