import { NarrationContext } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticComponentTokens,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitiveMaybe,
  Reflection,
  Spacing,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { noop } from 'es-toolkit'
import type { ReactNode } from 'react'
import styles from './Panel.module.css'

export interface PanelProps extends Omit<InteractivePrimitiveProps, 'children' | 'narrationText'> {
  children?: ReactNode
  /** Colours the panel and whatever inside inherits its role. */
  role?: InheritableRole
  isTransparent?: FacetProp<boolean | undefined>
  /** Without the light on its edges and the space above and below the content. */
  compact?: boolean
  border?: boolean
  /** Lets the panel take focus, also where there is nothing to press. */
  focusable?: FacetProp<boolean | undefined>
  /** Spoken before what stands inside, and for the panel itself when it holds focus. */
  narrationText?: FacetProp<string | false | undefined>
  shouldDisplayFocus?: FacetProp<boolean | undefined>
  /** Only takes the action away: a panel that is focusable stays so, and still calls `onClick`. */
  disabled?: FacetProp<boolean | undefined>
}

/** The ground under a section of controls. It can be one large control itself. */
export function Panel({
  children,
  role = 'neutral',
  isTransparent = false,
  compact = false,
  border = false,
  focusable = false,
  narrationText = false,
  inputLegend = false,
  shouldDisplayFocus = true,
  onClick,
  disabled,
  ...props
}: PanelProps) {
  const colors = useSemanticColors(role)
  const texture = useSemanticComponentTokens('panel', role).main
  const hasAction = onClick !== undefined

  const classes = usePropMap(
    (isTransparent) =>
      clsx(
        styles.panel,
        isTransparent && styles.transparent,
        compact && styles.compactPanel,
        border && [styles.border, colors.border.base],
        colors.background.base,
        texture.base,
        texture.hover,
      ),
    [compact, border, colors, texture],
    [isTransparent],
  )
  const isInteractive = usePropMap(
    (disabled, focusable, narrationText) =>
      (hasAction && disabled !== true) ||
      (focusable === true && narrationText !== undefined && narrationText !== null),
    [hasAction],
    [disabled, focusable, narrationText],
  )

  return (
    <NarrationContext text={usePropMap((text) => text || '', [], [narrationText])}>
      <InteractivePrimitiveMaybe
        className={classes}
        classNameFocused={usePropMap((classes) => clsx(classes, focusClass), [], [classes])}
        {...props}
        isInteractive={isInteractive}
        narrationText={false}
        inputLegend={inputLegend}
        onClick={onClick ?? noop}
      >
        <SemanticRoleProvider role={role}>
          {!compact && (
            <>
              {!texture.base && (
                <Reflection effect="bevel" interactive={false} left={false} right={false} />
              )}
              <Spacing size={3} />
            </>
          )}
          {children}
          {!compact && <Spacing size={3} />}
        </SemanticRoleProvider>
        <Mount when={usePropMap((isShown) => isShown !== false, [], [shouldDisplayFocus])}>
          {/* Panels reach to the edge of the window, where anything around them would be cut off. */}
          <Focus inset interactive={false} role={role} />
        </Mount>
      </InteractivePrimitiveMaybe>
    </NarrationContext>
  )
}
