import { EmptyStateMessage, Grid, type EmptyStateMessageButton } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import art from '../../images/vantals/VantalsGenericEmptyMessageArt.png'
import { useVantalsEmptyStateImageClass } from '../messageArt'

export interface VantalsEmptyMessageProps {
  title: FacetProp<string>
  text: string
  /** The way on. */
  button: EmptyStateMessageButton
}

/** The columns of a row that has no hosted server, or no world of one, to choose from. */
export function VantalsEmptyMessage({ title, text, button }: VantalsEmptyMessageProps) {
  return (
    <>
      <Grid.Column wideSize={2} narrowSize={0} />
      <Grid.Column wideSize={8} narrowSize={8}>
        <ScrollView>
          <Spacing size={2} />
          <EmptyStateMessage
            title={title}
            text={text}
            imgSrc={art}
            imgClass={useVantalsEmptyStateImageClass()}
            buttons={[button]}
          />
        </ScrollView>
      </Grid.Column>
    </>
  )
}
