export * from './useLocalization'
