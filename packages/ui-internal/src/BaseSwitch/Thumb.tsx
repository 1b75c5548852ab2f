import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Focus, Reflection } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetLayoutEffect,
  useFacetState,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { useLayoutEffect, useRef, type MutableRefObject } from 'react'
import { MaybeIcon, type MaybeIconProps } from '../MaybeIcon'
import styles from './Thumb.module.css'

export interface ThumbProps {
  value: Facet<boolean>
  /** True from the player's press until the thumb has come to rest. */
  shouldAnimateRef: MutableRefObject<boolean>
  /** Called when a move that the player made has ended. */
  onMoved: (isOn: boolean) => void
  disabled: FacetProp<boolean>
  /** Whether it shows that the switch, or what that is drawn on, has focus. */
  marksFocus: FacetProp<boolean>
  role: Role
  imgSrc?: MaybeIconProps['imageSource']
}

/** The part of a switch that moves. Only a player's own move is seen; any other just happens. */
export function Thumb({
  value,
  shouldAnimateRef,
  onMoved,
  disabled,
  marksFocus,
  role,
  imgSrc,
}: ThumbProps) {
  const ref = useRef<HTMLDivElement>(null)
  const [classes, setClasses] = useFacetState('')
  const latestOnMoved = useRef(onMoved)
  latestOnMoved.current = onMoved

  useFacetLayoutEffect(
    (isOn) => setClasses(getToggleTopClasses(isOn, shouldAnimateRef.current)),
    [shouldAnimateRef, setClasses],
    [value],
  )

  useLayoutEffect(() => {
    const thumb = ref.current
    const onAnimationEnd = () => {
      const isOn = value.get() === true
      // A thumb that kept the moving class would move again when a hidden screen comes back.
      setClasses(getToggleTopClasses(isOn, false))
      latestOnMoved.current(isOn)
      shouldAnimateRef.current = false
    }
    thumb?.addEventListener('animationend', onAnimationEnd)
    return () => thumb?.removeEventListener('animationend', onAnimationEnd)
  }, [value, shouldAnimateRef, setClasses])

  const { background, border, shadow } = useSemanticColors(role)
  return (
    <fast-div ref={ref} className={classes}>
      <div className={clsx(styles.face, background.interactive, border.base, border.disable)}>
        <Mount when={marksFocus}>
          <Focus role="secondary" />
        </Mount>
        <MaybeIcon imageSource={imgSrc} className={styles.picture} />
        <Reflection role="secondary" disabled={disabled} />
      </div>
      <div className={clsx(styles.bevel, shadow.base, shadow.disable)} />
    </fast-div>
  )
}

export function getToggleTopClasses(isOn: boolean, isMoving: boolean): string {
  const resting = isOn ? styles.toggleTopOn : styles.toggleTopOff
  const moving = isOn ? styles.toggleTopOnAnimated : styles.toggleTopOffAnimated
  return clsx(styles.toggleTop, isMoving ? moving : resting)
}
