export * from './Banner'
export type { BannerLinkProps } from './BannerLink'
export { BANNER_MIN_HEIGHT, BANNER_MIN_HEIGHT_INTERACTIVE } from './constants'
