/*
 * Draws a choice as a card, with the picture above its title and description. ModeCard and
 * DifficultyCard share ChoiceCard and differ just in how low the picture may get.
 */
import { useRef } from 'react'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Card, Typography } from '@pallix/ui'
import { Image } from '@pallix/ui-primitive'
import { getPixelatedAddress, useChoiceNarration, type ChoiceProps } from './choice'
import { useImageAspectRatio } from './useImageAspectRatio'

export const ModeCard = (props: ChoiceProps) => <ChoiceCard {...props} minHeight={16.2} />
export const DifficultyCard = (props: ChoiceProps) => <ChoiceCard {...props} minHeight={14} />

interface ChoiceCardProps extends ChoiceProps {
  /** Of the picture, in rem. */
  minHeight: number
}

/**
 * The narration is built from the whole choice and replaces the card's own, which is why the
 * information block has its narration turned off.
 */
function ChoiceCard({ minHeight, ...choice }: ChoiceCardProps) {
  const { image, title, description, inputLegend, gamepadAlias, onClick } = choice
  const { dimmer } = useSemanticVariants()
  // The wrapper is measured for its width, and the picture gets 9/16 of that or minHeight,
  // whichever is larger. With a rem of 16 pixels, 16.2 rem is 259.2 pixels: a card 400 wide would
  // give 225 and so gets 259.2, one 640 wide gets 360.
  const pictureRef = useRef<HTMLDivElement>(null)
  return (
    <Card
      gamepadIndex={0}
      gamepadAlias={gamepadAlias}
      inputLegend={inputLegend}
      narrationTextOverride={useChoiceNarration(choice)}
      onClick={onClick}
    >
      <div ref={pictureRef}>
        <Image
          cover
          src={getPixelatedAddress(image)}
          imageRendering="pixelated"
          height={useImageAspectRatio(pictureRef, minHeight)}
        />
      </div>
      <Card.Information narrationText={false}>
        <Typography type="body">{title}</Typography>
        <Typography type="captionShort" variant={dimmer}>
          {description}
        </Typography>
      </Card.Information>
    </Card>
  )
}
