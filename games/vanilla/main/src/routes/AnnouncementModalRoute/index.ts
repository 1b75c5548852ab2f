export * from './AnnouncementModalRoute'
