export * from './NavigationBarLayout'
export type { BackButtonProps } from './buttons/BackButton'
export type { FriendsButtonProps } from './buttons/FriendsButton'
export type { BarButtonProps, MenuButtonProps } from './buttons/pictureButtons'
