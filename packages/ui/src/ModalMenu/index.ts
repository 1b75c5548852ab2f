export * from './ModalMenu'
export * from './ModalMenuItem'
