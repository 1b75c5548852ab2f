export * from './PackDownloads'
export * from './ResourcePacksDownloadErrorModal'
export * from './ResourcePacksDownloadModal'
export * from './ResourcePacksDownloadProgressModal'
