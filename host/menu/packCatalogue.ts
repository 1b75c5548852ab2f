/*
 * Holds the packs that worlds can have, as finished objects. `pack` fills in what most of them
 * have in common, and `storePack` builds on it for those of the store. They are made once, when
 * the module loads, so lists that name the same pack hold the same object, and writing to it would
 * show in each of them.
 */
import { PackActionError, type ResourcePack } from '@vanilla/engine'

/**
 * Vite reads these patterns when it builds, so they have to stay literal text. With `eager` and
 * `?inline` the values are the pictures themselves as data URLs, not functions that load them.
 */
const pictures = import.meta.glob<string>('./images/packs/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})
/**
 * A name without a picture gives `undefined` and no error.
 */
const picture = (name: string) => pictures[`./images/packs/${name}.png`]

/**
 * Only `id`, `name` and `description` have to be given. `details` is spread last and so beats the
 * defaults, and `contentId` is the same as `id` unless it is given as well.
 */
const pack = (
  details: Pick<ResourcePack, 'id' | 'name' | 'description'> & Partial<ResourcePack>,
): ResourcePack => ({
  contentId: details.id,
  creator: 'Northwind Workshop',
  size: '2.1 MB',
  isMarketplaceItem: false,
  isPlatformLocked: false,
  hasSettings: false,
  ...details,
})

/** A pack of the store has an id with its version behind. */
const storePack = (details: Parameters<typeof pack>[0]) =>
  pack({ size: '48.2 MB', isMarketplaceItem: true, ...details })

export const meadow = pack({
  id: 'painted-meadows',
  name: 'Painted Meadows',
  image: picture('meadows'),
  description: 'Grass, leaves and flowers as if by brush. Choose the season in its settings.',
  hasSettings: true,
})
/**
 * Without an `image` the field is missing altogether; whoever shows a pack has to be ready for
 * that.
 */
export const glass = pack({
  id: 'clear-glass',
  name: 'Clear Glass',
  description: 'Panes without a frame between them.',
})
export const caves = pack({
  id: 'quiet-caves',
  name: 'Quiet Caves',
  image: picture('caves'),
  description: 'Drops and echoes in place of the louder sounds below the ground.',
})
export const lanterns = storePack({
  id: '3c7f6f0e-5b0d-4d3c-9a64-1f0d4c1a9e22_1.2.0',
  name: 'Lantern Festival',
  image: picture('lanterns'),
  description: 'Paper lights for every street of your town.',
})
export const rays = pack({
  id: 'living-light',
  name: 'Living Light',
  image: picture('light'),
  description: 'Light that falls through leaves and water. Only for this platform.',
  isPlatformLocked: true,
})
/**
 * The error travels with the object, so a caller who gets the pack from `findInactive` can look at
 * it before activating.
 */
export const stones = pack({
  id: 'first-stones',
  name: 'First Stones',
  description: 'The blocks as they looked at the very beginning.',
  error: PackActionError.VersionTooLow,
})
/**
 * The size passes through three layers: 2.1 MB from `pack`, 48.2 MB from `storePack`, and the 112
 * MB given here, which wins because it is spread last.
 */
export const wings = storePack({
  id: 'b51f3f5a-7d1b-4f4e-8a39-60c2f0c1d5b7_2.0.1',
  name: 'Wings of the North',
  image: picture('wings'),
  description: 'Owls, eagles and a dragon. It is downloaded when you activate it.',
  size: '112 MB',
})
/**
 * Nothing in the object says that this pack changes behaviour and not textures. That is decided by
 * the list which `firstPacks` puts it in, and the same goes for `wolves` and `trains`.
 */
export const tides = pack({
  id: 'tides',
  name: 'Ebb and Flow',
  image: picture('tides'),
  description: 'The sea comes and goes, and takes with it what lies on the beach.',
})
export const wolves = pack({
  id: 'kinder-wolves',
  name: 'Kinder Wolves',
  image: picture('wolves'),
  description: 'They only ever bark.',
})
export const trains = storePack({
  id: '0b9d2c6e-3a5f-4e0a-b1c7-9f27d8a4e610_1.0.0',
  name: 'Rails and Stations',
  image: picture('trains'),
  description: 'Trains that keep to a timetable.',
})

/** Those that the player uses in every world. */
export const globalTexturePacks = [
  pack({
    id: 'soft-sky',
    name: 'Soft Sky',
    image: picture('sky'),
    description: 'Clouds with rounded edges, in every world of yours.',
  }),
  pack({
    id: 'large-letters',
    name: 'Large Letters',
    description: 'Signs that can be read from afar.',
  }),
]

/** Those that come with the store subscription. */
export const vantalsTexturePacks = [
  storePack({
    id: '6d0f2b94-8c1e-4a7b-a5d3-2e9b7c4f1a08_1.4.0',
    name: 'Harvest Time',
    image: picture('harvest'),
    description: 'Golden fields and full barns.',
  }),
  storePack({
    id: 'e2a4c6b8-1d3f-4b5a-9c7e-8f0a2b4c6d1e_3.1.0',
    name: 'City of Brass',
    image: picture('brass'),
    description: 'Gears, pipes and polished roofs.',
  }),
]
