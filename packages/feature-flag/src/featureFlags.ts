import { createContext, useContext } from 'react'

const featureFlagsContext = createContext<readonly string[]>([])

/** Takes the names of the enabled flags as its `value`. */
export const FeatureFlagsProvider = featureFlagsContext.Provider

/** The names of all enabled flags; none outside a provider. */
export function useFlags(): readonly string[] {
  return useContext(featureFlagsContext)
}

export function useFeatureFlag(featureFlag: string): boolean {
  return useFlags().includes(featureFlag)
}
