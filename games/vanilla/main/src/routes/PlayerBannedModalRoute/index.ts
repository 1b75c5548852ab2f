export * from './PlayerBannedModalRoute'
