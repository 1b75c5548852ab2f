/*
 * Describes a few servers for the list of recommendations and for their own pages. For each,
 * server makes a pair: a short entry for the list and the fuller details, both under the same id.
 * What a description leaves out gets a common default, and pictures are found by file name.
 */
import {
  NetworkWorldType,
  WorldPingStatus,
  type NetworkWorldActivity,
  type NetworkWorldDetails,
  type ThirdPartyWorld,
} from '@vanilla/engine'

/**
 * Bundled as inline strings and keyed by path, so picture must build its key in exactly this form.
 */
const pictures = import.meta.glob<string>('./images/servers/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})
const picture = (name: string) => pictures[`./images/servers/${name}.png`]

/**
 * Name and description are required; the other details may be given to replace a default.
 */
type Described = Pick<NetworkWorldDetails, 'name' | 'description'> & Partial<NetworkWorldDetails>

/** A server as the list shows it, and what there is to tell of it. */
function server(id: string, msgOfTheDay: string | null, described: Described) {
  // The id is also a file name: lantern-harbour needs lantern-harbour-icon for the list and
  // lantern-harbour for its page. Renaming an id means renaming both pictures.
  const entry: ThirdPartyWorld = {
    id,
    name: described.name,
    image: picture(`${id}-icon`),
    msgOfTheDay,
  }
  // The description is spread last and wins. Copper Canyon shows 87 of 400 players, while Lantern
  // Harbour gives no numbers and shows 1204 of 5000.
  const details: NetworkWorldDetails = {
    id,
    type: NetworkWorldType.ThirdParty,
    playerCount: 1204,
    capacity: 5000,
    pingStatus: WorldPingStatus.Low,
    address: '',
    port: 0,
    imagePath: picture(id),
    newsTitle: null,
    newsDescription: '',
    activities: [],
    ...described,
  }
  return { entry, details }
}

/**
 * Without an image the path is an empty string and not undefined, as for "Free building".
 */
const activity = (
  title: string,
  subtitle: string,
  description: string,
  image?: string,
): NetworkWorldActivity => ({
  title,
  subtitle,
  description,
  imagePath: image ? picture(image) : '',
})

/** Servers of others that the game recommends, in its order. */
export const featuredServers = [
  server('lantern-harbour', 'The night market is open', {
    name: 'Lantern Harbour',
    description:
      'A town by the sea that its players have built together for years. Rent a house, run a stall, and take the evening boat to the islands.',
    activities: [
      activity(
        'Night market',
        'For 2 to 40 players',
        'Sell what you have made during the day. The best stall gets the golden lantern.',
        'market',
      ),
      activity(
        'Boat race',
        'For 2 to 8 players',
        'Once around the lighthouse, past the rocks and back before the tide turns.',
        'race',
      ),
      activity('Free building', 'For everybody', 'Your own plot, and all the time in the world.'),
    ],
    newsTitle: 'A new pier',
    newsDescription: 'The harbour has grown. Boats to the northern islands leave from there.',
  }),
  server('copper-canyon', 'Double ore until Sunday', {
    name: 'Copper Canyon',
    description: 'Dig with your team, bring up more than the others, and mind the carts.',
    playerCount: 87,
    capacity: 400,
    activities: [
      activity('Cart rush', 'Two teams of 5', 'The first full cart at the top wins.', 'carts'),
    ],
  }),
  server('drifting-isles', null, {
    name: 'The Drifting Isles of the Upper Sky',
    description: 'Islands that never stay where they were. Bring a rope.',
    playerCount: 300,
    capacity: 300,
    pingStatus: WorldPingStatus.High,
    newsTitle: 'Storm season',
    newsDescription: 'Some islands are hard to reach these days.',
  }),
]
