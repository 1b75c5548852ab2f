import { useState, type ReactNode } from 'react'
import { FocusGroup } from './FocusGroup'
import { Landmark, type LandmarkProps } from './landmark/Landmark'
import { LandmarkShortcut } from './useShortcut'

// Names of an older navigation, for screens written for it. They only pass on to the present one.

export const GlobalShortcut = LandmarkShortcut
export const ParentShortcut = LandmarkShortcut

export interface GamepadRowProps extends Omit<LandmarkProps, 'containerRef'> {
  /** Without it the row is a plain focus group. */
  containerRef?: LandmarkProps['containerRef']
  shouldSkipLandmarkInVisual?: boolean
  defaultFocusedChildBehavior?: string
  defaultFocusedChildAlias?: LandmarkProps['delegateFocusByAlias']
  /** Ignored. */
  gamepadIndex?: unknown
}

export function GamepadRow({
  containerRef,
  shouldSkipLandmarkInVisual,
  defaultFocusedChildBehavior,
  defaultFocusedChildAlias,
  gamepadIndex: _gamepadIndex,
  ...props
}: GamepadRowProps) {
  const { disabled, hidden, children } = props
  if (shouldSkipLandmarkInVisual) return <FocusGroup disabled={disabled}>{children}</FocusGroup>
  if (!containerRef) {
    return (
      <FocusGroup disabled={disabled} hidden={hidden}>
        {children}
      </FocusGroup>
    )
  }
  return (
    <Landmark
      {...props}
      containerRef={containerRef}
      delegateFocusFromMemory={
        defaultFocusedChildBehavior === 'remember' || props.delegateFocusFromMemory
      }
      delegateFocusByAlias={props.delegateFocusByAlias ?? defaultFocusedChildAlias}
    />
  )
}

export const GamepadColumn = GamepadRow

interface PassThroughProps {
  /** Ignored. */
  options?: unknown
  children?: ReactNode
}

export function ColumnLegacy({ children }: PassThroughProps) {
  return <>{children}</>
}

export const RowLegacy = ColumnLegacy

/** There is no cache of that kind any more; callers may still ask to clear it. */
export function useGamepadAPI() {
  const [api] = useState({ clearRememberCache: (_id: unknown) => {} })
  return api
}

export enum GamepadAdapterVersion {
  VISUAL = 1,
}
