import { useWindowBreakpoint } from '@pallix/scaling'
import { GridList, type GridListProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import type { ComponentType, ReactNode } from 'react'
import { useResetScrollOnTabChange } from '../../hooks'

export interface TemplateGridItemProps<T> {
  templateData: Facet<T>
  /** The place in the list, from 0. */
  index: Facet<number>
  numberOfTemplates: Facet<number>
  /** Draws a line of a list, which a narrow window has room for, in place of a card. */
  isNarrow: boolean
}

interface TemplateGridProps<T> extends Pick<GridListProps<T>, 'loading' | 'footer'> {
  keyOf: (template: T) => string
  templates: Facet<ArrayLike<T>>
  /** Scrolls with the templates, and is there only with them. */
  header: ReactNode
  Item: ComponentType<TemplateGridItemProps<T>>
}

/** The templates of a tab. */
export function TemplateGrid<T extends object>({
  templates,
  header,
  Item,
  ...props
}: TemplateGridProps<T>) {
  const isNarrow = useWindowBreakpoint() === 'narrow'
  return (
    <GridList
      {...props}
      data={templates}
      columns={isNarrow ? 1 : 3}
      innerRef={useResetScrollOnTabChange()}
      firstRowSeparatorVertical={header}
      itemSeparatorHorizontal={!isNarrow && <Spacing size={2} />}
      itemSeparatorVertical={!isNarrow && <Spacing size={1} />}
      renderItem={({ itemFacet, indexFacet, listLengthFacet }) => (
        <Item
          templateData={itemFacet}
          index={indexFacet}
          numberOfTemplates={listLengthFacet}
          isNarrow={isNarrow}
        />
      )}
    />
  )
}
