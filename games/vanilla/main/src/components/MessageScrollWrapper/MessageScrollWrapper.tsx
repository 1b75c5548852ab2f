import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { ReactNode } from 'react'

/** Holds the message that stands in place of a tab's content. */
export const MessageScrollWrapper = ({ children }: { children: ReactNode }) => (
  <ScrollView floating>
    <Spacing size={2} />
    {children}
  </ScrollView>
)
