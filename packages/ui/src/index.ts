/** What others may use. Parts of a control hang on it: `Modal.Header`, `Card.Information`. */
export { Badge, type BadgeProps } from './Badge'
export { Banner, type BannerProps } from './Banner'
export {
  Button,
  ButtonContent,
  type ButtonContentProps,
  type ButtonProps,
  type ButtonVariant,
} from './Button'
export { ButtonIcon, type ButtonIconTheme } from './ButtonIcon'
export { Card, type CardProps } from './Card'
export { Checkbox, type CheckboxProps } from './Checkbox'
export { DescriptionList, type DescriptionListProps } from './DescriptionList'
export { DetailedCard, type DetailedCardProps } from './DetailedCard'
export { Divider } from './Divider'
export { Anchor, Drawer, type DrawerProps } from './Drawer'
export { Dropdown, type DropdownProps } from './Dropdown'
export {
  EmptyStateMessage,
  type EmptyStateMessageButton,
  type EmptyStateMessageProps,
} from './EmptyStateMessage'
export { ErrorModal, type ErrorModalProps } from './ErrorModal'
export { FlatList, type FlatListItem, type FlatListProps } from './FlatList'
export { Form, type FormProps } from './Form'
export { GlassPane, type GlassPaneProps } from './GlassPane'
export {
  Column,
  Grid,
  Row,
  type ColumnProps,
  type GridProps,
  type NarrowSize,
  type RowProps,
  type WideSize,
} from './Grid'
export { GridList, type GridListCell, type GridListProps } from './GridList'
export {
  GridListVirtualized,
  type GridListVirtualizedCell,
  type GridListVirtualizedProps,
} from './GridListVirtualized'
export { HeroMessage, type HeroMessageButton, type HeroMessageProps } from './HeroMessage'
export { INPUT_LEGEND_BASE_HEIGHT, InputLegend, type InputLegendProps } from './InputLegend'
export { Link, type LinkProps } from './Link'
export { ListHeader, type ListHeaderProps } from './ListHeader'
export { ListItem, type ListItemActionProps, type ListItemProps } from './ListItem'
export { Modal, ModalListType, useIsAnyModalVisible, type ModalProps } from './Modal'
export { ModalMenu, type ModalMenuProps } from './ModalMenu'
export {
  NavigationBarLayout,
  type FriendsButtonProps,
  type NavigationBarLayoutProps,
} from './NavigationBarLayout'
export { Pagination, type PaginationCounterStyle, type PaginationProps } from './Pagination'
export { PanelButton, type PanelButtonProps } from './PanelButton'
export { PlayerAvatar, type PlayerAvatarProps } from './PlayerAvatar'
export { ProgressBar, type ProgressBarProps } from './ProgressBar'
export { RadioGroup, type RadioGroupOption, type RadioGroupProps } from './RadioGroup'
export { RouteDialogSlideTransition, RouteDialogTransition } from './RouteDialogTransition'
export { RouteInstantTransition } from './RouteInstantTransition'
export { RouteSlideTransition } from './RouteSlideTransition'
export { ScrollViewContainer } from './ScrollViewContainer'
export { SectionHeader, type SectionHeaderProps } from './SectionHeader'
export {
  SectionList,
  type SectionListItem,
  type SectionListProps,
  type SectionListSection,
} from './SectionList'
export {
  SectionListVirtualized,
  type SectionListEntry,
  type SectionListVirtualizedProps,
} from './SectionListVirtualized'
export {
  SideMenu,
  SideMenuItem,
  type SideMenuItemListProps,
  type SideMenuItemProps,
  type SideMenuListItemProps,
  type SideMenuProps,
} from './SideMenu'
export {
  SlidingNavigationPane,
  useMultiStepItem,
  type SlidingNavigationPaneProps,
} from './SlidingNavigationPane'
export { Spritesheet, type SpritesheetProps } from './Spritesheet'
export { Summary, SummarySpinner, type SummaryProps } from './Summary'
export { Switch, type SwitchProps } from './Switch'
export { TabBar, type TabBarItem, type TabBarProps } from './TabBar'
export { Tag, type TagProps } from './Tag'
export {
  TextField,
  TextFieldValidationResult,
  type TextFieldProps,
  type TextFieldValidator,
} from './TextField'
export { Toggles, type ToggleIcons, type ToggleOption, type TogglesProps } from './Toggles'
export { Tooltip } from './Tooltip'
export {
  FontWeight,
  FormattingCodes,
  Typography,
  useFormattingCodes,
  type FormattingCodesProps,
  type TypographyAlign,
  type TypographyProps,
  type TypographyType,
} from './Typography'
export { UIProvider, type UIProviderProps } from './UIProvider'
export { Window, type WindowProps } from './Window'
export { themeVariables } from './themeVariables'
