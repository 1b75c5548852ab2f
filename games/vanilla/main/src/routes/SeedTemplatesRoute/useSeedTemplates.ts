import { useIsPaused } from '@pallix/deferred-mount'
import { every, filter, slice } from '@pallix/gameface-hacks'
import { createStaticFacet, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { seedTemplatesFacet, type SeedTemplate, type SeedTemplatesFacet } from '@vanilla/engine'
import { uniqBy } from 'es-toolkit'
import { useImagePreloading, useTimeout } from '../../hooks'
import placeholder from '../../images/templates/seed-placeholder.png'

/** All of them from when the screen has opened. */
const WAIT_FOR_SEED_TEMPLATE_IMAGES_MS = 1250
const IMAGE_PRELOADING_TIMEOUT_MS = 8000
const LOADING_TIMEOUT = 10_000
const LOADING_WARNING = 1500

/** As many as a large screen shows at first. */
const FIRST_TEMPLATES = 9

/** Stands in while the screen slides in, so that nothing is drawn meanwhile. */
const noTemplates = createStaticFacet<Pick<SeedTemplatesFacet, 'templates'>>({ templates: [] })
const never = createStaticFacet(false)

const hasPicture = ({ image }: SeedTemplate) => Boolean(image)

/**
 * The seeds to choose from. The game sends their pictures after them, one by one, so they wait a
 * little and then appear together.
 */
export function useSeedTemplates() {
  const seedTemplates = useSharedFacet(seedTemplatesFacet)
  const hasFailedToFetch = useFacetMap(({ failedToFetch }) => failedToFetch, [], [seedTemplates])
  const isPaused = useIsPaused()
  const source: Facet<Pick<SeedTemplatesFacet, 'templates'>> = isPaused
    ? noTemplates
    : seedTemplates

  const hasWaited = useTimeout(never, WAIT_FOR_SEED_TEMPLATE_IMAGES_MS)
  const templates = useFacetMap(
    ({ templates }, hasFailed, hasWaited) =>
      !hasFailed && (hasWaited || every(slice(templates, 0, FIRST_TEMPLATES), hasPicture))
        ? uniqBy(slice(templates), ({ seedValue }) => seedValue)
        : [],
    [],
    [source, hasFailedToFetch, hasWaited],
  )

  const pictures = useFacetMap(
    (templates) => {
      const own = filter(templates, hasPicture).map(({ image }) => image ?? '')
      return templates.length > 0 ? [...own, placeholder] : own
    },
    [],
    [templates],
  )
  const isPreloading = useImagePreloading(pictures, IMAGE_PRELOADING_TIMEOUT_MS)
  const isLoaded = useFacetMap(
    ({ templates }, hasFailed, isPreloading) =>
      hasFailed || (!isPreloading && templates.length > 0),
    [],
    [source, hasFailedToFetch, isPreloading],
  )
  const hasTimedOut = useTimeout(isLoaded, LOADING_TIMEOUT)
  const isLate = useTimeout(isLoaded, LOADING_WARNING)
  return {
    templates,
    isLoading: useFacetMap((isLoaded) => !isLoaded, [], [isLoaded]),
    hasFailed: useFacetMap(
      (hasFailedToFetch, hasTimedOut) => hasFailedToFetch || hasTimedOut,
      [],
      [hasFailedToFetch, hasTimedOut],
    ),
    /** Those who listen are told so. */
    isSlow: useFacetMap(
      (isLate, isPreloading) => isLate && isPreloading,
      [],
      [isLate, isPreloading],
    ),
  }
}
