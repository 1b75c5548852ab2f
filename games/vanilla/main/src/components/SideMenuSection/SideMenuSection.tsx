import { NarrationContext } from '@pallix/narrator'
import { SideMenu, type SideMenuItemListProps } from '@pallix/ui'
import type { Facet } from '@pallix/vessa'

export interface SideMenuSectionProps<T> extends SideMenuItemListProps<T> {
  /** Stands above the entries, and is spoken when focus comes to them from elsewhere. */
  label: Facet<string>
}

/** Entries of one kind under their name. */
export const SideMenuSection = <T,>({ label, ...listProps }: SideMenuSectionProps<T>) => (
  <>
    <SideMenu.Divider label={<fast-text text={label} />} />
    <NarrationContext text={label}>
      <SideMenu.ItemList {...listProps} />
    </NarrationContext>
  </>
)
