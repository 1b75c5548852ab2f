import { Grid } from '@pallix/ui'
import type { ReactNode } from 'react'

/** Where a tab says why it has nothing to show. */
export const MessageRow = ({ children }: { children: ReactNode }) => (
  <Grid.Row>
    <Grid.Column wideSize={1} narrowSize={0} />
    <Grid.Column wideSize={10} narrowSize={8}>
      {children}
    </Grid.Column>
  </Grid.Row>
)
