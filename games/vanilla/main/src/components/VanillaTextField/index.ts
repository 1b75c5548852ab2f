export { ProfanityWarningModal } from './ProfanityWarningModal'
export { checkProfanity, useOnBlurDefaultHandler, useTextCheck } from './textCheck'
export * from './VanillaTextField'
