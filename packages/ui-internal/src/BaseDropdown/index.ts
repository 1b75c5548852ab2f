export * from './BaseDropdown'
export * from './ToggleInnerWrapper'
