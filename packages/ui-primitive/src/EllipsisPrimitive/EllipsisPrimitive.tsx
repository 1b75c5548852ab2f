import type { ReactNode, RefObject } from 'react'
import type { Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { contentOf } from '../contentOf'
import styles from './EllipsisPrimitive.module.css'

export interface EllipsisPrimitiveProps {
  /** A facet of a text is bound to the page. */
  children?: ReactNode | Facet<string>
  innerRef?: RefObject<Element>
  className?: string
  /**
   * The text takes a second line before it is cut: on a phone held upright, or everywhere where the
   * place is as narrow on other screens.
   */
  mayWrap?: boolean | 'everywhere'
}

/** One line of text, cut with an ellipsis where it is too long. */
export function EllipsisPrimitive({
  children,
  innerRef,
  className,
  mayWrap = false,
}: EllipsisPrimitiveProps) {
  return (
    <div
      ref={innerRef}
      className={clsx(
        styles.ellipsis,
        mayWrap && (mayWrap === 'everywhere' ? styles.wraps : styles.mayWrap),
        className,
      )}
    >
      {contentOf(children)}
    </div>
  )
}
