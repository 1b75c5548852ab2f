/*
 * Shows four list rows in different states, with a line of text above them that names the last
 * button pressed. Two facets hold the page together: pressed is written by the buttons of the
 * first row and read by the text, while isLocked is turned by the tall second row and read by the
 * first. The third row is disabled for good, and the small last one has no action, so it takes
 * isFocusable and its narration text on the row itself. Row titles and descriptions go through
 * Texts.
 */
import { Badge, ListItem, Tag, Typography } from '@pallix/ui'
import { IconDelete, IconEdit } from '@pallix/ui-icons'
import { ButtonType } from '@pallix/gamepad-visual'
import { Spacing } from '@pallix/ui-primitive'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'

/** Rows with all their parts; what was pressed last stands above them. */
export default function ListItems() {
  // Pressing Edit sets this to 'edit', and useFacetMap turns that into "Pressed: edit". The third
  // row would write 'locked' here, so a press that got through its disabled action would show in
  // the text.
  const [pressed, setPressed] = useFacetState('nothing')
  // While true, the first row's main action is disabled and its delete button hidden; its edit
  // button takes no notice. The tall row flips it with an updater function, so each press starts
  // from the current value, not from one caught at render.
  const [isLocked, setIsLocked] = useFacetState(false)
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((name) => `Pressed: ${name}`, [], [pressed])}
      </Typography>
      <fast-div style={{ width: '100%', maxWidth: '80rem' }}>
        <ListItem>
          <ListItem.Action
            onClick={() => setPressed('play')}
            inputLegend="Play"
            narrationText="Mossy Vale"
            disabled={isLocked}
          >
            <Texts title="Mossy Vale" description="Survival, yesterday" />
            <ListItem.Cell>
              <Typography type="captionShort">12 MB</Typography>
              <Tag role="noticeTint">Experimental</Tag>
            </ListItem.Cell>
          </ListItem.Action>
          <ListItem.AdditionalAction
            onClick={() => setPressed('edit')}
            inputLegend="Edit"
            shortcut={ButtonType.X}
            narrationText="Edit Mossy Vale"
          >
            <IconEdit />
          </ListItem.AdditionalAction>
          <ListItem.AdditionalAction
            onClick={() => setPressed('delete')}
            hidden={isLocked}
            narrationText="Delete Mossy Vale"
          >
            <IconDelete />
          </ListItem.AdditionalAction>
        </ListItem>
        <ListItem tall>
          <ListItem.Action
            onClick={() => setIsLocked((isLocked) => !isLocked)}
            inputLegend="Lock"
            narrationText="Lock the row above"
          >
            <Texts title="A tall row" description="Locks the first one, or opens it again" />
            <ListItem.Cell direction="row">
              <ListItem.Icon text="34 ms" typographyType="captionShort" iconType="green" />
              <Spacing size={4} />
            </ListItem.Cell>
            <ListItem.Cell>
              <Badge>{120}</Badge>
            </ListItem.Cell>
          </ListItem.Action>
          <ListItem.AdditionalAction extraWide isSelected narrationText="Selected">
            <IconEdit />
          </ListItem.AdditionalAction>
        </ListItem>
        <ListItem>
          <ListItem.Action onClick={() => setPressed('locked')} disabled narrationText="Locked">
            <Texts title="Locked" description="Can be focused and read, not pressed" />
          </ListItem.Action>
        </ListItem>
        <ListItem small isFocusable narrationText="Nothing to press here">
          <Texts title="A small row without an action" />
        </ListItem>
      </fast-div>
    </Ground>
  )
}

/**
 * Builds the main part of a row, so it belongs inside a ListItem. Without a description the second
 * line is left out altogether, as in the small row, and no empty Typography takes up room.
 */
function Texts({ title, description }: { title: string; description?: string }) {
  const { dimmer } = useSemanticVariants()
  return (
    <ListItem.Main>
      <Typography type="body">{title}</Typography>
      {description && (
        <Typography type="captionShort" variant={dimmer}>
          {description}
        </Typography>
      )}
    </ListItem.Main>
  )
}
