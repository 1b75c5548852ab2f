import { useCallback, useRef } from 'react'
import {
  NO_VALUE,
  strictShallowObjectEqualityCheck,
  useFacetEffect,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import type { ButtonType } from '@pallix/navigation-focus-tree'
import { useParentId } from './contexts/focus'
import { useFocusTreeAPI } from './contexts/focusTreeAPI'

export interface ShortcutOptions {
  button: ButtonType
  disabled?: boolean
  /** What the legend bar shows for the button; without it the button has no legend. */
  inputLegend?: string
}

/**
 * Lets a button act from anywhere inside the enclosing landmark or group. A container holds one
 * shortcut per button: the last.
 */
export function useShortcut(
  options: FacetProp<ShortcutOptions>,
  /** Without it the button does nothing here, and nothing further out either. */
  callback: (() => void) | undefined,
): void {
  const api = useFocusTreeAPI()
  const parentId = useParentId()
  const optionsFacet = useFacetWrap(options, strictShallowObjectEqualityCheck)

  // Read at the press, so that a new callback does not put the shortcut again.
  const latestCallback = useRef(callback)
  latestCallback.current = callback
  const hasCallback = callback !== undefined

  const putShortcut = useCallback(
    ({ button, disabled, inputLegend }: ShortcutOptions) => {
      if (disabled || parentId === undefined) return undefined
      api.current.putShortcut(parentId, button, {
        callback: hasCallback ? () => latestCallback.current?.() : undefined,
        inputLegend,
      })
      return () => api.current.removeShortcut(parentId, button)
    },
    [api, parentId, hasCallback],
  )

  // Once while rendering, so that it is in place when the items inside take focus.
  const isFirstRender = useRef(true)
  if (isFirstRender.current) {
    isFirstRender.current = false
    const first = optionsFacet.get()
    if (first !== NO_VALUE) putShortcut(first)
  }
  useFacetEffect(putShortcut, [putShortcut], [optionsFacet])
}

export interface LandmarkShortcutProps {
  options: FacetProp<ShortcutOptions>
  onClick?: () => void
}

/** A shortcut as an element, for places that cannot call a hook. */
export function LandmarkShortcut({ options, onClick }: LandmarkShortcutProps) {
  useShortcut(options, onClick)
  return null
}
