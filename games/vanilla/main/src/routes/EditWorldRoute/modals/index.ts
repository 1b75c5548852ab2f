export * from './DeletePlayerDataModal'
export * from './progress'
export * from './SaveChangesModal'
export * from './UploadVantalsErrorModal'
