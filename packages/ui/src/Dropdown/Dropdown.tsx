import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import {
  BaseDropdown,
  Panel,
  PanelDescription,
  PanelLabel,
  type BaseDropdownProps,
} from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, usePropMap } from '@pallix/vessa'
import { useRef, type RefObject } from 'react'
import { useIsOnlyRead } from '../hooks/useIsOnlyRead'
import { InputLegend } from '../InputLegend'
import { useDropdownHeight } from './useDropdownHeight'

export interface DropdownProps<Value> extends Omit<
  DropdownInnerComponentProps<Value>,
  'menuRole' | 'itemRole'
> {
  /** Taken from older screens, without effect. */
  gamepadIndex?: number
}

export interface DropdownInnerComponentProps<Value> extends Pick<
  BaseDropdownProps<Value>,
  | 'options'
  | 'value'
  | 'onChange'
  | 'placeholder'
  | 'disabled'
  | 'gamepadAlias'
  | 'onFocusChanged'
  | 'soundEffectPressed'
  | 'menuRole'
  | 'itemRole'
> {
  label: string
  description?: string
  /** Why nothing can be chosen. */
  disabledNarrationSuffix?: string
  /**
   * Holds the element that directly wraps the dropdown. With it the dropdown takes more room while
   * its menu is open, if the menu would reach past the end of what the wrapper stands in.
   */
  wrapperRef?: RefObject<HTMLElement>
}

/** A setting that is one of several options. */
export function Dropdown<Value>({ gamepadIndex: _, ...props }: DropdownProps<Value>) {
  return <DropdownInnerComponent {...props} />
}

export function DropdownInnerComponent<Value>({
  label,
  description,
  options,
  value,
  disabled = false,
  disabledNarrationSuffix = '',
  wrapperRef,
  ...props
}: DropdownInnerComponentProps<Value>) {
  const { t } = useLocalization('Dropdown')
  const dropdownRef = useRef<HTMLDivElement>(null)
  const heights = useDropdownHeight(options, dropdownRef, wrapperRef)

  const selected = usePropMap(
    (options, value) => options.find((option) => option.value === value),
    [],
    [options, value],
  )
  const selectedDescription = usePropMap((option) => option?.description ?? '', [], [selected])
  const toggleNarration = usePropMap(
    (option, description, disabled) =>
      [
        option?.label,
        t('.toggleElementType'),
        t('.selected'),
        description,
        disabled === true ? disabledNarrationSuffix : '',
      ].join(NARRATION_SEPARATOR),
    [t, disabledNarrationSuffix],
    [selected, selectedDescription, disabled],
  )
  // A disabled button can't be focused: the panel then speaks for it.
  const panelNarration = usePropMap(
    (toggleNarration, disabled) =>
      [
        label,
        t('.narrationComponentType'),
        disabled === true ? t('.narrationDisabled') : '',
        t('.stateCollapsed'),
        disabled === true ? toggleNarration : '',
      ].join(NARRATION_SEPARATOR),
    [t, label],
    [toggleNarration, disabled],
  )

  return (
    <NarrationContext text={panelNarration}>
      <Panel style={heights.panelStyle} focusable={useIsOnlyRead(disabled)} narrationText="">
        <PanelLabel disabled={disabled}>{label}</PanelLabel>
        {description !== undefined && <PanelDescription>{description}</PanelDescription>}
        <Spacing size={1} />
        <BaseDropdown
          {...props}
          options={options}
          value={value}
          disabled={disabled}
          narrationText={toggleNarration}
          // Or the last row would lie under the legend bar.
          footer={<InputLegend.Space />}
          dropdownRef={dropdownRef}
          dropdownMenuStyle={heights.menuStyle}
          onOpenClose={heights.calculateHeights}
        />
        <Mount when={usePropMap(Boolean, [], [selectedDescription])}>
          <Spacing size={1} />
          <PanelDescription disabled={disabled}>{selectedDescription}</PanelDescription>
        </Mount>
      </Panel>
    </NarrationContext>
  )
}
