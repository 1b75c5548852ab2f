/*
 * Joins a slot's query to its drawing, mapping amount and name to separate facets.
 */
import { createStaticFacet, useFacetMap } from '@pallix/vessa'
import { useContainerItemQuery, type ContainerItemParameters } from '@vanilla/gameplay/engine'
import { ContainerItem } from './ContainerItem'

/**
 * Shared by all slots and created once, so the facet stays the same from render to render.
 */
const NO_PICTURE = createStaticFacet('')

/** A slot that shows what the game says is in it. */
export function ItemHelper({ container, index }: ContainerItemParameters) {
  const item = useContainerItemQuery({ container, index })
  return (
    <ContainerItem
      amount={useFacetMap(({ amount }) => amount, [], [item])}
      description={useFacetMap(({ name }) => name, [], [item])}
      image={NO_PICTURE}
      inputLegend=""
    />
  )
}
