export { checkProfanity, useOnBlurDefaultHandler } from './textCheck'
export * from './VanillaTextField'
