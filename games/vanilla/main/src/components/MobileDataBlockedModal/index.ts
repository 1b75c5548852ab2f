export * from './MobileDataBlockedModal'
