import { DeferredMount } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { InteractivePrimitiveMountCallback } from '@pallix/ui-primitive'
import {
  Map,
  useFacetMap,
  useFacetMemo,
  useFacetWrap,
  usePropWithDefault,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { noop } from 'es-toolkit'
import type { ReactNode, RefObject } from 'react'
import {
  DropdownItemWrapper,
  DropdownMenu,
  type DropdownItemWrapperProps,
  type DropdownMenuProps,
  type DropdownOption,
} from '../DropdownMenu'
import styles from './BaseDropdown.module.css'

export interface OptionsMenuProps<Value>
  extends
    Pick<DropdownMenuProps, 'footer' | 'menuRole' | 'itemRole' | 'style'>,
    Pick<
      DropdownItemWrapperProps<Value>,
      'onChange' | 'currentValue' | 'soundEffectPressed' | 'soundEffectHovered'
    > {
  menuRef: RefObject<HTMLDivElement>
  options: Facet<readonly DropdownOption<Value>[]>
  toggleAlias: string
  isOpen: Facet<boolean>
  disabled: FacetProp<boolean>
  /** Comes after the rows. */
  children?: ReactNode
}

/** The list of a dropdown. Its rows stay while it is closed, so that opening it draws nothing new. */
export function OptionsMenu<Value>({
  menuRef,
  options,
  toggleAlias,
  isOpen,
  disabled,
  footer,
  menuRole,
  itemRole,
  style,
  children,
  ...rowProps
}: OptionsMenuProps<Value>) {
  const { t } = useLocalization('BaseDropdown')
  const rows = useFacetMemo(
    (options) =>
      options.map((option, index) => ({
        ...option,
        enumeration: t('.enumeration', [String(index + 1), String(options.length)]),
        gamepadAlias: `${toggleAlias}-${index}`,
      })),
    [t, toggleAlias],
    [options],
  )
  const isHidden = useFacetMap(
    (isOpen, disabled) => !isOpen || disabled,
    [],
    // Closed also before the game has said whether it is disabled.
    [isOpen, useFacetWrap(usePropWithDefault(disabled, false))],
  )
  const className = useFacetMap(
    (isHidden) => clsx(styles.menu, isHidden && styles.closed),
    [],
    [isHidden],
  )

  return (
    // Asked when a row is read: a text of its own would be read again when the menu closes.
    <NarrationContext getText={() => (isOpen.get() === true ? t('.stateExpanded') : '')}>
      <fast-div ref={menuRef} className={className}>
        {/* The scroll view around can't give the focus to rows that only an open menu shows. */}
        <InteractivePrimitiveMountCallback.Provider value={noop}>
          <DropdownMenu
            disabled={isHidden}
            footer={footer}
            menuRole={menuRole}
            itemRole={itemRole}
            style={style}
          >
            <Map array={rows}>
              {(option, index) => (
                <DeferredMount>
                  <DropdownItemWrapper {...rowProps} item={option} gamepadIndex={index} />
                </DeferredMount>
              )}
            </Map>
            {children}
          </DropdownMenu>
        </InteractivePrimitiveMountCallback.Provider>
      </fast-div>
    </NarrationContext>
  )
}
