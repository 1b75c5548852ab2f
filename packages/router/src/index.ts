export * from './contexts'
export {
  useRouteHash,
  useRouteIsActive,
  useRouteIsInBackground,
  useRouteParams,
  useRoutePathname,
  useRouteQuery,
  useRouterAPI,
  useUninterruptedPathname,
} from './hooks'
export * from './matching'
export * from './providers'
export * from './Redirect'
export * from './Route'
export * from './Switch'
export * from './types'
