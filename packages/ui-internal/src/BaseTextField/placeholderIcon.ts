import { IconMagnifyingGlass } from '@pallix/ui-primitive'

export enum PlaceholderIcon {
  MagnifyingGlass,
}

/** There is only the one so far. */
export const getPlaceholderIcon = (_icon?: PlaceholderIcon) => IconMagnifyingGlass
