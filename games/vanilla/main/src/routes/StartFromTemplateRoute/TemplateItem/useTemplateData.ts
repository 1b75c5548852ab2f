/*
 * Turns the facets of one template into what the card and the list row show and say. What is shown
 * comes out as facets that follow their sources, while narration is put together at the moment it
 * is asked for. Optional facets fall back to constants, so the same hooks run whatever the caller
 * leaves out.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import {
  createStaticFacet,
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import type { TemplateRatingData } from '@vanilla/engine'
import defaultPicture from '../../../images/templates/template-default.png'

export interface TemplateProps {
  name: Facet<string>
  creator: Facet<string>
  /** Empty for the default picture. */
  thumbnailPath: Facet<string>
  /** What buyers think of it. */
  ratingData?: Facet<TemplateRatingData>
  /** The player's own templates say where they come from, and can be rated. */
  isOwnedByMeTab?: boolean
  /** From the store; the others were imported by the player. */
  isPremium?: Facet<boolean>
  isInstalled?: Facet<boolean>
  /**
   * Has no effect unless isOwnedByMeTab is set as well.
   */
  isRateable?: Facet<boolean>
  /** The place in the list, from 1. */
  narrationIndex: FacetProp<number>
  /**
   * At 0 the narration leaves out the place in the list.
   */
  containerListLength: Facet<number>
  onAction: () => void
  onAdditionalAction?: () => void
}

/**
 * Made once for all templates: a default created inside the hook would be a new facet at every
 * render.
 */
const no = createStaticFacet(false)
const noRating = createStaticFacet<TemplateRatingData>({})

/** 0 is a rating like any other. */
const isPresent = (value: number | null | undefined): value is number => typeof value === 'number'

/** What both forms of a template show and say. */
export function useTemplateData({
  name,
  creator,
  thumbnailPath,
  ratingData = noRating,
  isOwnedByMeTab = false,
  isPremium = no,
  isInstalled = no,
  isRateable = no,
  narrationIndex,
  containerListLength,
}: TemplateProps) {
  const { t } = useLocalization('TemplateCard')
  // The score is rounded to one decimal and the votes are put in brackets: 4.25 and 7 give "4.3"
  // and "(7)". A missing number gives an empty text, whereas 0 gives "0.0" or "(0)".
  return {
    thumbnailPathResolved: useFacetMap((path) => path || defaultPicture, [], [thumbnailPath]),
    createdBy: useFacetMap((creator) => t('.creator', [creator]), [t], [creator]),
    rating: useFacetMap(
      ({ averageRating }) => (isPresent(averageRating) ? averageRating.toFixed(1) : ''),
      [],
      [ratingData],
    ),
    voteCount: useFacetMap(
      ({ totalRatingsCount }) => (isPresent(totalRatingsCount) ? `(${totalRatingsCount})` : ''),
      [],
      [ratingData],
    ),
    origin: useFacetMap(
      (isPremium, isInstalled) => {
        // Asked first, so isInstalled makes no difference to a template that is not premium. A
        // premium one is "installed" or "inStore". The components compare these exact words, so a
        // change here has to be made there too.
        if (!isPremium) return 'imported'
        return isInstalled ? 'installed' : 'inStore'
      },
      [],
      [isPremium, isInstalled],
    ),
    shouldRenderRateButton: useFacetMap(
      (isRateable) => isOwnedByMeTab && isRateable,
      [isOwnedByMeTab],
      [isRateable],
    ),
    getActionNarration: useFacetCallback(
      (name, creator, { averageRating }, isPremium, index, length) =>
        () =>
          joinNarration(
            name,
            t('.creator', [creator]),
            !isOwnedByMeTab && isPresent(averageRating) && t('.rating', [averageRating.toFixed(1)]),
            isOwnedByMeTab && !isPremium && t('.imported'),
            length > 0 && t('.enumeration', [String(index), String(length)]),
            t('.button'),
          ),
      [t, isOwnedByMeTab],
      [name, creator, ratingData, isPremium, useFacetWrap(narrationIndex), containerListLength],
      '',
    ),
    // Needs no facet, so a plain function will do. It does not name the template, only the action.
    getRateNarration: () => joinNarration(t('.rate'), t('.button')),
  }
}
