/*
 * Provides the two arrows that step one page back or forward, both built on `PaginationButton`. A
 * press reports the new page through `onChange` and then announces the page that the next press
 * would lead to, so the narration is one step ahead of the `currentPage` that the handler has
 * read. At its end of the range an arrow is disabled and that announcement is left out.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import { IconArrowBack, IconArrowForward } from '@pallix/ui-icons'
import {
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { PaginationButton } from './PaginationButton'

interface ArrowProps {
  currentPage: Facet<number>
  totalPages: Facet<number>
  narrationSuffix: FacetProp<string>
  onChange: (page: number) => void
}

export function PreviousButton({ currentPage, narrationSuffix, onChange }: ArrowProps) {
  const { t } = useLocalization('Pagination')
  const { narrateText } = useNarrateText()
  // Focus stays on the arrow, so it says where it leads from the new page. At the end the button
  // says by itself that it leads no further.
  const onClick = useFacetCallback(
    (currentPage) => () => {
      onChange(currentPage - 1)
      // From page 5 the press leads to 4 and this speaks 3. From page 2 it leads to 1, with
      // nothing before it to announce.
      if (currentPage > 2) narrateText(t('.previousPage', [String(currentPage - 2)]))
    },
    [onChange, narrateText, t],
    [currentPage],
  )
  return (
    <PaginationButton
      Icon={IconArrowBack}
      isDisabled={useFacetMap((currentPage) => currentPage === 1, [], [currentPage])}
      text={useFacetMap(
        (currentPage, suffix) =>
          joinNarration(t('.previousPage', [String(currentPage - 1)]), suffix),
        [t],
        [currentPage, useFacetWrap(narrationSuffix)],
      )}
      disabledText={t('.previousPageDisabled')}
      gamepadIndex={0}
      onClick={onClick}
    />
  )
}

export function NextButton({ currentPage, totalPages, narrationSuffix, onChange }: ArrowProps) {
  const { t } = useLocalization('Pagination')
  const { narrateText } = useNarrateText()
  const onClick = useFacetCallback(
    (currentPage, totalPages) => () => {
      // Holds for a page beyond the total too, so `onChange` gets no page above it.
      if (currentPage >= totalPages) return
      onChange(currentPage + 1)
      // On page 3 of 5 the press leads to 4 and this speaks 5; on page 4 it stays silent.
      if (currentPage + 1 < totalPages) narrateText(t('.nextPage', [String(currentPage + 2)]))
    },
    [onChange, narrateText, t],
    [currentPage, totalPages],
  )
  // The index lies above those of the slots, which run from 1 to at most 7: 3 pages give 5, 20
  // give 22.
  return (
    <PaginationButton
      Icon={IconArrowForward}
      isDisabled={useFacetMap(
        (currentPage, totalPages) => currentPage === totalPages,
        [],
        [currentPage, totalPages],
      )}
      text={useFacetMap(
        (currentPage, suffix) => joinNarration(t('.nextPage', [String(currentPage + 1)]), suffix),
        [t],
        [currentPage, useFacetWrap(narrationSuffix)],
      )}
      disabledText={t('.nextPageDisabled')}
      gamepadIndex={useFacetMap((totalPages) => totalPages + 2, [], [totalPages])}
      onClick={onClick}
    />
  )
}
