import type { ReactNode } from 'react'
import { createStaticFacet, Mount, usePropMap, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Reflection.module.css'

export const falseFacet: Facet<boolean> = createStaticFacet(false)

export interface ReflectionEffectProps {
  thin?: boolean
  top?: boolean
  bottom?: boolean
  left?: boolean
  right?: boolean
  className?: string
  /** While true, the edges are there but not drawn. */
  hide?: Facet<boolean>
  /** The classes that colour the edges. */
  semanticStyles?: string
}

/** A lit edge above and to the left, a shaded one below and to the right. */
export function ReflectionEffect({
  thin,
  top = true,
  bottom = true,
  left = true,
  right = true,
  className,
  hide = falseFacet,
  semanticStyles,
}: ReflectionEffectProps) {
  const common = clsx(styles.base, semanticStyles, className, thin && styles.thin)
  const lit = clsx(common, top && styles.top, left && styles.left)
  const shaded = clsx(common, bottom && styles.bottom, right && styles.right)
  // Most edges are always drawn, and a plain value binds nothing.
  const isHidden = hide === falseFacet ? false : hide
  return (
    <>
      <fast-div className={usePropMap(withHide, [], [lit, isHidden])} />
      <fast-div className={usePropMap(withHide, [], [shaded, isHidden])} />
    </>
  )
}

const withHide = (classes: string, isHidden: boolean) =>
  isHidden ? `${classes} ${styles.hide}` : classes

export interface ReflectionFormProps extends ReflectionEffectProps {
  children?: ReactNode
}

export function StaticReflection({ children, ...props }: ReflectionFormProps) {
  return (
    <>
      <ReflectionEffect {...props} />
      {children}
    </>
  )
}

export interface DynamicReflectionProps extends ReflectionFormProps {
  disabled?: FacetProp<boolean>
}

/** Has its edges only while it is not disabled; the children stay. */
export function DynamicReflection({
  disabled = false,
  children,
  ...props
}: DynamicReflectionProps) {
  return (
    <>
      <Mount when={disabled} condition={false}>
        <ReflectionEffect {...props} />
      </Mount>
      {children}
    </>
  )
}
