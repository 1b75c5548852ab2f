import {
  useSemanticColors,
  useSemanticComponentTokens,
  useSemanticSounds,
  type InheritableRole,
  type LightingEffectElement,
  type StatePseudoSelector,
} from '@pallix/semantic-tokens'
import { Focus, Outline, Reflection, type ReflectionProps } from '@pallix/ui-primitive'
import { usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { BoxBorder, type BoxBorderProps } from './BoxBorder'
import styles from './Pressable.module.css'

export interface PressableProps extends Omit<
  BoxBorderProps,
  'children' | 'className' | 'classNamePressed' | 'classNameDisabled' | 'onPressChanged'
> {
  children?: ReactNode
  /** The role whose colours, sounds and textures it takes. */
  variant: InheritableRole
  /** Stands above its place, and sinks back while pressed. */
  isElevated?: boolean
  shouldNotDepressWhenPressed?: boolean
  /** Takes an equal share of its row. */
  horizontal?: boolean
  /** Height of the face, in rem. */
  height?: number
  /** The light on the edges of the face. */
  reflection?: LightingEffectElement
  reflectionConfig?: Partial<ReflectionProps>
  /** The focus outline leaves out the shadow below the face. */
  focusStateOnElevatedFace?: boolean
  /** For the face; `containerClassName` is for the whole box. */
  className?: string
  containerClassName?: string
  /** Takes the place of the raised look. */
  classNameElevated?: string
  /** Takes the place of the look while a raised box is pressed. */
  classNameElevatedAndPressed?: string
}

/** The body of buttons: a lit face in the colour of a role, on a box that shows as its shadow. */
export function Pressable({
  children,
  variant,
  isElevated = false,
  shouldNotDepressWhenPressed = false,
  horizontal = false,
  height,
  reflection,
  reflectionConfig,
  focusStateOnElevatedFace = false,
  className,
  containerClassName,
  classNameElevated = styles.elevated,
  classNameElevatedAndPressed = styles.elevatedAndPressed,
  disabled,
  ...props
}: PressableProps) {
  const colors = useSemanticColors(variant)
  const sounds = useSemanticSounds(variant)
  const textures = useSemanticComponentTokens('pressable', variant)
  const face = textures.main
  const frame = textures.border
  // A face for the plain state serves all the others too.
  const isTextured = face.base !== undefined

  const isRaised = isElevated && !isTextured
  const isFlat = usePropMap((disabled) => isTextured || disabled === true, [isTextured], [disabled])
  /** Hides the plain face and frame in a state for which a pack brings its own. */
  const hidePlain = (state: StatePseudoSelector) =>
    clsx(!isTextured && face[state] && styles.hasFace, frame[state] && styles.hasFrame)
  const focus = (
    <>
      <Focus role={variant} className={styles.plainFrame} />
      {frame.interactive && (
        <Outline
          className={frame.interactive}
          withoutBorders={isTextured}
          hasTexture
          role={variant}
        />
      )}
    </>
  )

  return (
    <BoxBorder
      {...props}
      disabled={disabled}
      soundEffectHovered={props.soundEffectHovered ?? sounds.hover}
      soundEffectFocused={props.soundEffectFocused ?? sounds.focus}
      soundEffectPressed={props.soundEffectPressed ?? sounds.press}
      className={clsx(
        colors.text.interactive,
        colors.border.interactive,
        face.interactive,
        !isTextured && colors.shadow.interactive,
        isTextured && frame.interactive && styles.borderMargin,
        isRaised && classNameElevated,
        horizontal && styles.horizontal,
        hidePlain('base'),
        containerClassName,
      )}
      classNameHovered={usePropMap(clsx, [], [props.classNameHovered, hidePlain('hover')])}
      classNameFocused={usePropMap(clsx, [], [props.classNameFocused, hidePlain('focus')])}
      classNamePressed={clsx(
        isRaised && !shouldNotDepressWhenPressed && classNameElevatedAndPressed,
        hidePlain('press'),
      )}
      classNameDisabled={hidePlain('disable')}
    >
      {focusStateOnElevatedFace ? <div className={styles.bottomOffset}>{focus}</div> : focus}
      <div
        className={clsx(
          styles.shine,
          styles.shineText,
          className,
          !isTextured && colors.background.interactive,
        )}
        style={height === undefined ? undefined : { height: `${height}rem` }}
      >
        <Reflection
          effect={reflection}
          role={variant}
          disabled={isFlat}
          className={styles.plainEdges}
          {...reflectionConfig}
        />
        <div className={styles.raised}>{children}</div>
      </div>
    </BoxBorder>
  )
}
