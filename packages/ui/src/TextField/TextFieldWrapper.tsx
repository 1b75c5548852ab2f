import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { useIsOnlyRead } from '../hooks/useIsOnlyRead'

export interface TextFieldWrapperProps {
  children?: ReactNode
  label?: FacetProp<string>
  description?: FacetProp<string>
  disabled: FacetProp<boolean | undefined>
  /** What the whole panel says while it is disabled. */
  disabledNarrationText: FacetProp<string>
  focusGridIndex?: number
  transparent?: FacetProp<boolean | undefined>
}

/** The panel around a text field. While the field is disabled, only those who listen can reach it. */
export function TextFieldWrapper({
  children,
  label,
  description,
  disabled,
  disabledNarrationText,
  focusGridIndex,
  transparent,
}: TextFieldWrapperProps) {
  return (
    <Panel
      focusable={useIsOnlyRead(disabled)}
      focusGridIndex={focusGridIndex}
      isTransparent={transparent}
      narrationText={usePropMap(
        (disabled, text) => (disabled === true ? text : ''),
        [],
        [disabled, disabledNarrationText],
      )}
    >
      <PanelLabel disabled={disabled}>{label}</PanelLabel>
      <Spacing size={1} />
      {children}
      <Spacing size={1} />
      <PanelDescription disabled={disabled}>{description}</PanelDescription>
    </Panel>
  )
}
