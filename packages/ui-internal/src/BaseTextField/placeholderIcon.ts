import { IconMagnifyingGlass } from '@pallix/ui-primitive'

export enum PlaceholderIcon {
  MagnifyingGlass,
}

export const getPlaceholderIcon = (_icon?: PlaceholderIcon) => IconMagnifyingGlass
