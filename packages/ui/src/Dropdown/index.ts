export * from './Dropdown'
export * from './useDropdownHeight'
