/*
 * Adapts a store offer to the general template item by mapping each field of the offer's facet to
 * a facet of its own. The position is counted from 0 in the grid and from 1 in the narration, so
 * index 0 becomes 1. What happens on a press is left to the caller.
 */
import { useFacetMap } from '@pallix/vessa'
import type { WorldTemplateOffer } from '@vanilla/engine'
import type { TemplateGridItemProps } from './TemplateGrid'
import { TemplateItem } from './TemplateItem'

/**
 * Lives outside the component, so the grid is given the same function on each render.
 */
export const keyOfOffer = ({ id }: WorldTemplateOffer) => id

interface OfferItemProps extends TemplateGridItemProps<WorldTemplateOffer> {
  onAction: () => void
}

/** A template of the store. */
export function OfferItem({
  templateData,
  index,
  numberOfTemplates,
  isNarrow,
  onAction,
}: OfferItemProps) {
  return (
    <TemplateItem
      isNarrow={isNarrow}
      name={useFacetMap(({ name }) => name, [], [templateData])}
      creator={useFacetMap(({ creator }) => creator, [], [templateData])}
      thumbnailPath={useFacetMap(({ thumbnailPath }) => thumbnailPath, [], [templateData])}
      ratingData={useFacetMap(({ ratingData }) => ratingData, [], [templateData])}
      narrationIndex={useFacetMap((index) => index + 1, [], [index])}
      containerListLength={numberOfTemplates}
      onAction={onAction}
    />
  )
}
