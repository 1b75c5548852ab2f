import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { createStaticFacet, useFacetMap, type Facet } from '@pallix/vessa'

const unknown = createStaticFacet(0)

/** What a row says when the focus comes to it: the pack's name, and its place in a list that has one. */
export function usePackPlaceNarration(
  name: Facet<string>,
  index: number,
  listLength: Facet<number> = unknown,
) {
  const { t } = useLocalization('PackListItem')
  return useFacetMap(
    (name, length) =>
      joinNarration(
        name,
        t('.narrationComponentType'),
        length > 0 && t('.narrationListLengthContext', [String(index + 1), String(length)]),
      ),
    [t, index],
    [name, listLength],
  )
}
