export * from './BannerGuestAccount'
