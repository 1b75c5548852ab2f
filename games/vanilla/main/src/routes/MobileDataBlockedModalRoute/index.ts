export * from './MobileDataBlockedModalRoute'
