/*
 * Builds the entries of the gallery's two dropdowns, with their labels, aliases and spoken places.
 * The sort orders are fixed, while the filters are worked out anew from the lists and carry their
 * counts.
 */
import { useLocalization } from '@pallix/localization'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { useMemo } from 'react'
import {
  GalleryFilterTypes,
  GallerySortOrders,
  pickScreenshots,
  type ScreenshotLists,
} from './arrange'

export function useSortOptions() {
  const { t } = useLocalization('ScreenshotGalleryContainer')
  // Depends on the translations alone, so the array stays the same between renders until they
  // change.
  return useMemo(
    () => [
      {
        value: GallerySortOrders.NewestFirst,
        label: t('.newestFirst'),
        gamepadAlias: 'screenshot-sort-menu-options1',
        enumeration: t('.optionsEnumeration', ['1', '2']),
      },
      {
        value: GallerySortOrders.OldestFirst,
        label: t('.oldestFirst'),
        gamepadAlias: 'screenshot-sort-menu-options3',
        enumeration: t('.optionsEnumeration', ['2', '2']),
      },
    ],
    [t],
  )
}

/** In the order of the menu. */
const filters = [
  { value: GalleryFilterTypes.ShowAll, label: '.showAll' },
  { value: GalleryFilterTypes.Showcased, label: '.showcased' },
  { value: GalleryFilterTypes.Featured, label: '.featured' },
  { value: GalleryFilterTypes.Unmarked, label: '.unmarked' },
]

/** The filters that leave something to see. */
export function useCurrentFilterOptions(screenshotLists: Facet<ScreenshotLists>) {
  const { t } = useLocalization('ScreenshotGalleryContainer')
  // Numbers are given after the empty filters are dropped: with nothing showcased or featured,
  // Unmarked is 2 of 2 and not 4 of 4. ShowAll stays even at a count of 0, so the menu always has
  // an entry.
  return useFacetMap(
    (lists) =>
      filters
        .map(({ value, label }) => ({ value, label, count: pickScreenshots(lists, value).length }))
        .filter(({ value, count }) => value === GalleryFilterTypes.ShowAll || count > 0)
        .map(({ value, label, count }, index, { length }) => ({
          value,
          label: t(label, [String(count)]),
          gamepadAlias: `screenshot-filter-menu-options-${index + 1}`,
          enumeration: t('.optionsEnumeration', [String(index + 1), String(length)]),
        })),
    [t],
    [screenshotLists],
  )
}
