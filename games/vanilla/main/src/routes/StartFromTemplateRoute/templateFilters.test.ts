/*
 * Checks filtering and sorting together, as one chain from a fixed list of four templates to the
 * names that come out. Each case gives a filter, an order and the expected names joined by commas.
 */
import type { OwnedWorldTemplate } from '@vanilla/engine'
import { expect, it } from 'vitest'
import { filterTemplates, SortTemplatesBy, sortTemplates, TemplatesFilter } from './templateFilters'

/**
 * Only the name and the two flags matter to the code under test; the rest just fills out the type.
 */
const template = (name: string, isPremium: boolean, isInstalled: boolean): OwnedWorldTemplate => ({
  ownedWorldTemplateData: {
    ...{ name, isPremium, isInstalled },
    ...{ creator: '', localId: name, marketplaceId: '' },
  },
  thumbnailPath: '',
  canBeRated: false,
})

const { NAME_AZ, NAME_ZA } = SortTemplatesBy
const { SHOW_ALL, MARKETPLACE, DOWNLOADED, IMPORTED } = TemplatesFilter

it.each([
  [SHOW_ALL, NAME_AZ, 'bought, fetched, imported, Lost'],
  [SHOW_ALL, NAME_ZA, 'Lost, imported, fetched, bought'],
  [MARKETPLACE, NAME_AZ, 'bought, fetched'],
  [DOWNLOADED, NAME_AZ, 'fetched'],
  // Also while its file is missing.
  [IMPORTED, NAME_ZA, 'Lost, imported'],
])('filter %i in order %i', (filter, order, expected) => {
  // The game's lists can't be written to.
  const templates = Object.freeze([
    template('imported', false, true),
    template('fetched', true, true),
    template('Lost', false, false),
    template('bought', true, false),
  ])
  // Filtering has to come first: it gives a new array, whereas sorting the frozen input in place
  // would throw. MARKETPLACE, for example, keeps 'fetched' and 'bought', which NAME_AZ turns
  // round. 'Lost' comes after 'imported' because localeCompare goes by letter; a comparison of
  // character codes would put the capital first.
  const shown = sortTemplates(filterTemplates(templates, filter), order)
  expect(shown.map(({ ownedWorldTemplateData: { name } }) => name).join(', ')).toBe(expected)
})
