import type { ReactNode } from 'react'
import { useFeatureFlag } from './featureFlags'

export interface FeatureFlagProps {
  featureFlag: string
  /** Shows the children while the flag is off instead. */
  notPresent?: boolean
  children?: ReactNode
}

/** Shows its children only while a flag is on. */
export function FeatureFlag({ featureFlag, notPresent = false, children }: FeatureFlagProps) {
  return useFeatureFlag(featureFlag) !== notPresent ? <>{children}</> : null
}
