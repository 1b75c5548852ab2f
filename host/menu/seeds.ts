/*
 * Offers a fixed list of world seeds and lets it load the way a slow service would. A load empties
 * the list, brings all titles at once without pictures, and then adds one picture after the other.
 * All of this hangs on a single timer, so a new load ends the one before it. One load starts as
 * soon as the state has been set up.
 */
import { SEED_TEMPLATES_FACET, type SeedTemplate, type SeedTemplatesFacet } from '@vanilla/engine'
import type { Game } from '../game'

const pictures = import.meta.glob<string>('./images/{seeds,screenshots}/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

/** With the name of the picture. One seed is there twice, and the last one has no picture. */
const known = [
  ['A Thousand Islands', '7291044', 'seeds/islands'],
  ['White Silence', '-55120', 'seeds/snow'],
  ['The Sleeping Volcano', '90210', 'seeds/volcano'],
  ['Autumn without End', '1031', 'seeds/autumn'],
  ['Under the Mushrooms', '-4077', 'seeds/mushrooms'],
  ['The Crystal Hollow', '662607', 'seeds/hollow'],
  ['A Thousand Islands Again', '7291044', 'seeds/volcano'],
  ['On Top of It All', '8848', 'screenshots/summit'],
  ['Frozen Lakes', '-273', 'screenshots/winter'],
  ['Wide Water', '4000', 'screenshots/sailing'],
  ['Down, down, down', '-11034', 'screenshots/cave'],
  ['Nobody Has Been There', '0', ''],
] as const

/**
 * Milliseconds between two pictures. With twelve entries the last step comes 720 after the titles.
 */
const PICTURE_TIME = 60

/** Worlds worth seeing, by what they grow from. Their pictures arrive one by one. */
export function seeds(game: Game) {
  const state = game.facet<SeedTemplatesFacet & { loadFor(milliseconds: number): void }>(
    SEED_TEMPLATES_FACET,
    {
      templates: [],
      failedToFetch: false,
      loadFor(milliseconds) {
        this.templates = []
        // Without this, steps of an earlier load would go on and fill the list that was just
        // emptied.
        clearTimeout(timer)
        timer = setTimeout(() => arrive(0), milliseconds)
      },
    },
  )
  // Declared after the object whose loadFor uses it. That works because loadFor is first called
  // further down, when this line has run.
  let timer: ReturnType<typeof setTimeout>
  // Builds the whole list again with pictures for the first "count" entries: none at 0, the first
  // three at 3. It calls itself until count has reached the length of the list.
  const arrive = (count: number) => {
    state.templates = known.map(([title, seedValue, picture], index): SeedTemplate => {
      const image = index < count ? pictures[`./images/${picture}.png`] : ''
      return { title, seedValue, image }
    })
    if (count < known.length) timer = setTimeout(() => arrive(count + 1), PICTURE_TIME)
  }
  state.loadFor(0)
  return state
}
