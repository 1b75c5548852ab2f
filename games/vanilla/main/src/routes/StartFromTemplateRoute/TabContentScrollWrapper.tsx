import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { ReactNode } from 'react'

/** For what a tab shows in place of templates. */
export const TabContentScrollWrapper = ({ children }: { children: ReactNode }) => (
  <ScrollView>
    <Spacing size={2} />
    {children}
  </ScrollView>
)
