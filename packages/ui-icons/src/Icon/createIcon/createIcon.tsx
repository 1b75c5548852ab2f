import { clsx } from 'clsx'
import {
  useSemanticColors,
  useSemanticModifiers,
  type InheritableRole,
  type NoneDefaultVariant,
} from '@pallix/semantic-tokens'
import { usePropMap, type ElementProps, type FacetProp } from '@pallix/vessa'
import styles from './createIcon.module.css'

export interface IconImageDescriptor {
  displayName: string
  /** The address of a picture whose opaque pixels make the shape. */
  src: string
  /** The picture's own size, in pixels. */
  width: number
  height: number
}

type Optional<T> = FacetProp<T | null | undefined>

export interface IconProps extends Omit<ElementProps<HTMLDivElement>, 'ref'> {
  /** Whose icon colour to use; that of the surroundings if not given. */
  role?: InheritableRole
  variant?: Optional<NoneDefaultVariant>
  /** Takes the place of the role's colour. */
  color?: Optional<string>
  disabled?: Optional<boolean>
  /** In pixels of the picture, each a tenth of a rem; its own size if not given. */
  width?: Optional<number>
  height?: Optional<number>
}

/** An icon in the colours of the tokens: a box in the colour of its role, cut out by a picture. */
export function createIcon({ displayName, src, ...size }: IconImageDescriptor) {
  const mask = `url("${src}")`

  function MaskIcon({
    role = 'inherit',
    variant,
    color,
    disabled,
    width,
    height,
    className,
    style,
    ...props
  }: IconProps) {
    const { icon } = useSemanticColors(role)
    const modifiers = useSemanticModifiers()
    const classNames = usePropMap(
      (className, color, disabled, variant) =>
        clsx(
          styles.icon,
          (color === undefined || color === null) && icon.base,
          disabled && [icon.disable, modifiers.disabled],
          variant,
          className,
        ),
      [icon, modifiers],
      [className, color, disabled, variant],
    )
    return (
      <fast-div
        {...props}
        className={classNames}
        style={{
          width: usePropMap((width) => toRem(width ?? size.width), [], [width]),
          height: usePropMap((height) => toRem(height ?? size.height), [], [height]),
          transformOrigin: usePropMap(
            (width, height) =>
              `${toMiddle(width ?? size.width)} ${toMiddle(height ?? size.height)}`,
            [],
            [width, height],
          ),
          webkitMaskImage: mask,
          maskImage: mask,
          // An empty text hands the colour back to the classes.
          backgroundColor: usePropMap((color) => color ?? '', [], [color]),
          ...style,
        }}
      />
    )
  }
  MaskIcon.displayName = displayName
  return MaskIcon
}

const toRem = (pixels: number) => `${pixels / 10}rem`
/** The middle, or the place beside it from which a picture grows by whole pixels. */
const toMiddle = (pixels: number) => toRem(Math.round(pixels / 8) * 4)
