import { DeferredMount } from '@pallix/deferred-mount'
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { ListItemAction } from './Action'
import { ListItemAdditionalAction } from './AdditionalAction'
import { ListItemCell } from './Cell'
import { ListItemIcon } from './Icon'
import styles from './ListItem.module.css'
import { ListItemMain } from './Main'
import { nameContext } from './nameContext'
import { tallContext } from './tallContext'

export interface ListItemProps extends Pick<
  InteractivePrimitiveProps,
  'narrationText' | 'gamepadAlias' | 'focusGridIndex' | 'innerRef'
> {
  children?: ReactNode
  /** Whom or what the row is about. Said before its side buttons, which are the same in every row. */
  name?: FacetProp<string>
  role?: InheritableRole
  tall?: boolean
  /** Wins over `tall`. */
  small?: boolean
  /** Lets the row as a whole take focus and be read, where there is nothing to press in it. */
  isFocusable?: boolean
}

/**
 * The row of every list. Its frame is there at once, and its parts follow when the list around it
 * has time for them.
 */
export function ListItem({
  children,
  name = '',
  role = 'neutral80',
  tall = false,
  small = false,
  isFocusable = false,
  narrationText = false,
  ...props
}: ListItemProps) {
  const { background, border, text } = useSemanticColors(role)
  return (
    <tallContext.Provider value={tall}>
      <nameContext.Provider value={name}>
        <SemanticRoleProvider role={role}>
          <InteractivePrimitive.Maybe
            {...props}
            isInteractive={isFocusable}
            narrationText={narrationText}
            inputLegend={false}
            className={clsx(
              styles.row,
              tall && styles.tallRow,
              small && styles.smallRow,
              background.base,
              border.base,
              text.base,
            )}
            classNameFocused={focusClass}
          >
            <DeferredMount>
              {isFocusable && <Focus withoutBorders />}
              {children}
            </DeferredMount>
          </InteractivePrimitive.Maybe>
        </SemanticRoleProvider>
      </nameContext.Provider>
    </tallContext.Provider>
  )
}

ListItem.Action = ListItemAction
ListItem.AdditionalAction = ListItemAdditionalAction
ListItem.Main = ListItemMain
ListItem.Cell = ListItemCell
ListItem.Icon = ListItemIcon
