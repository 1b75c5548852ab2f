/*
 * Renders one button of a message's row, with a gap after it unless it is the last. The item
 * arrives as a facet, and most of its fields are mapped on to Button as facets, so a changed text
 * or picture needs no new render here. Variant, direction and line breaking are unwrapped to plain
 * values instead, and a change in one of those does render again.
 */
import { useLocalization } from '@pallix/localization'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import { Button, type ButtonVariant } from '../Button'

export interface EmptyStateMessageButton {
  text: string
  onClick: () => void
  inputLegend?: string
  variant?: ButtonVariant
  gamepadAlias?: string
  /** The address of a picture in front of the text. */
  imgSrc?: string
}

interface EmptyStateButtonProps {
  item: Facet<EmptyStateMessageButton>
  autofocus: boolean
  /** The button's place in the row, from 0. */
  gamepadIndex: number
  numberOfSiblings: Facet<number>
  horizontal: Facet<boolean>
  linebreak: Facet<boolean>
}

export function EmptyStateButton({
  item,
  autofocus,
  gamepadIndex,
  numberOfSiblings,
  horizontal,
  linebreak,
}: EmptyStateButtonProps) {
  const { t } = useLocalization('EmptyStateMessage')
  const variant = useFacetUnwrap(useFacetMap(({ variant }) => variant, [], [item]))
  // With three buttons, the indexes 0 and 1 are followed and 2 is not, so the row never ends in a
  // gap. The count is a facet, so the gap appears or goes when the list changes length.
  const isFollowed = useFacetMap(
    (count) => gamepadIndex < count - 1,
    [gamepadIndex],
    [numberOfSiblings],
  )
  // `onClick` is read from the current item and called without arguments, so callers never receive
  // the press event. NO_VALUE is turned into undefined, which leaves the choice of variant to
  // Button.
  return (
    <>
      <Button
        variant={variant === NO_VALUE ? undefined : variant}
        onClick={useFacetCallback(
          ({ onClick }) =>
            () =>
              onClick(),
          [],
          [item],
        )}
        delayedClick
        inputLegend={useFacetMap(
          ({ inputLegend }) => inputLegend ?? t('.buttonSelectInputLegend'),
          [t],
          [item],
        )}
        gamepadIndex={gamepadIndex}
        gamepadAlias={useFacetMap(({ gamepadAlias }) => gamepadAlias, [], [item])}
        autofocus={autofocus}
        imgSrc={useFacetMap(({ imgSrc }) => imgSrc, [], [item])}
        horizontal={useFacetUnwrap(horizontal) === true}
        linebreak={useFacetUnwrap(linebreak) === true}
      >
        {useFacetMap(({ text }) => text, [], [item])}
      </Button>
      <Mount when={isFollowed}>
        <Spacing size={3} />
      </Mount>
    </>
  )
}
