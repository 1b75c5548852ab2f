/*
 * Draws one choice as a tall list row, with a 16:9 picture in front of its title and description.
 * It takes the same ChoiceProps as the cards, so a screen can swap one for the other.
 */
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, Typography } from '@pallix/ui'
import { AspectRatio, Image } from '@pallix/ui-primitive'
import { getPixelatedAddress, useChoiceNarration, type ChoiceProps } from './choice'
import styles from './DifficultyListItem.module.css'

/** What `DifficultyCard` is where there is no room for cards. */
export function DifficultyListItem(choice: ChoiceProps) {
  // The choice is kept whole beside the parts taken from it, because the narration also needs
  // groupIndex and groupSize, which are not drawn.
  const { image, title, description, inputLegend, gamepadAlias, onClick } = choice
  const { dimmer } = useSemanticVariants()
  return (
    <ListItem tall>
      <ListItem.Action
        gamepadAlias={gamepadAlias}
        inputLegend={inputLegend}
        narrationText={useChoiceNarration(choice)}
        onClick={onClick}
      >
        <ListItem.Cell>
          <div className={styles.picture}>
            <Image
              src={getPixelatedAddress(image)}
              imageRendering="pixelated"
              aspectRatio={AspectRatio['16:9']}
            />
          </div>
        </ListItem.Cell>
        <ListItem.Main>
          <Typography type="body">{title}</Typography>
          <Typography type="captionShort" variant={dimmer}>
            {description}
          </Typography>
        </ListItem.Main>
      </ListItem.Action>
    </ListItem>
  )
}
