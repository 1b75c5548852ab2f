export * from './AccountUnlinkRoute'
