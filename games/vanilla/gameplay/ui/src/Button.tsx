/*
 * Wraps the interactive primitive in the secondary colours and this folder's styles for hovered,
 * pressed and focused.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { InteractivePrimitive, type InteractivePrimitiveProps } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Button.module.css'

/**
 * Legend, disabled state and click handler keep the primitive's own types and are handed on as
 * they come.
 */
export interface ButtonProps extends Pick<
  InteractivePrimitiveProps,
  'inputLegend' | 'disabled' | 'onClick'
> {
  /** The label, which is also what is spoken. */
  children: FacetProp<string>
}

/** A plain, silent button for screens over the world. */
export function Button({ children, inputLegend, disabled, onClick }: ButtonProps) {
  // The label is passed on twice below, as content and as narration, so what is seen and what is
  // spoken cannot drift apart.
  const { background, border, text } = useSemanticColors('secondary')
  return (
    <InteractivePrimitive
      className={clsx(styles.button, background.interactive, border.interactive, text.interactive)}
      classNameHovered={styles.hovered}
      classNamePressed={styles.pressed}
      classNameFocused={styles.focused}
      narrationText={children}
      inputLegend={inputLegend}
      disabled={disabled}
      onClick={onClick}
    >
      {children}
    </InteractivePrimitive>
  )
}
