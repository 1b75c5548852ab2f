export * from './ModalMenuDropdown'
