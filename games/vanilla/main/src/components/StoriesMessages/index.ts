export * from './MaxMembersBanner'
export * from './StoriesNoInternetMessage'
export * from './StoriesUnknownErrorMessage'
