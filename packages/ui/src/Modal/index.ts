export * from './Modal'
export { ModalListType } from './List'
export {
  useModalBodyText,
  useModalNarrationApi,
  useModalTitleText,
  useSetModalNarrationText,
} from './narration'
export { useIsAnyModalVisible, useOnModalMount } from './visibility'
