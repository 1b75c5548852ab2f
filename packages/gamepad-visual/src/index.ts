export * from './KeyboardKey'
export * from './buttons'
export * from './keyboardMap'
export * from './contexts/findInputLegends'
export * from './contexts/focus'
export * from './contexts/focusTreeAPI'
export * from './contexts/input'
export * from './contexts/navigation'
export * from './contexts/useGetFocusedId'
export * from './FocusGroup'
export * from './generateId'
export * from './isKeyboardTaken'
export * from './KeyedRows'
export * from './landmark/Landmark'
export * from './legacy'
export * from './useFocus'
export * from './useKeepFocusInView'
export * from './useShortcut'
export * from './presses'
// Callers need these terms to name an input.
export {
  Arrows,
  Axis,
  ButtonType,
  DEFAULT_ACTIONS,
  FocusOrigin,
  mapButtonToArrow,
  mapMouseButtonToButtonType,
  ROOT_NODE_ID,
  ScrollAxis,
  type FocusIdentity,
} from '@pallix/navigation-focus-tree'
export * from './provider/GamepadProvider'
export * from './scrollIntoFocused'
