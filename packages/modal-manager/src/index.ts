export * from './ModalManager'
export type { ModalAPI } from './modalStack'
export * from './registerModal'
