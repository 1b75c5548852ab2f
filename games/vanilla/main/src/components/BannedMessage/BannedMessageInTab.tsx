import { Grid } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { BannedMessage, type BannedMessageProps } from './BannedMessage'

/** The message as a tab of the play screen shows it, in place of its content. */
export function BannedMessageInTab(props: Omit<BannedMessageProps, 'usedInDrawer'>) {
  return (
    <ScrollView floating>
      <Grid.Row>
        <Grid.Column wideSize={1} narrowSize={0} />
        <Grid.Column wideSize={10} narrowSize={8}>
          <Spacing size={2} />
          <BannedMessage {...props} />
        </Grid.Column>
        <Grid.Column wideSize={1} narrowSize={0} />
      </Grid.Row>
    </ScrollView>
  )
}
