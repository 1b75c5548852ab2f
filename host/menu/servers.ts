import {
  NETWORK_WORLD_DETAILS_FACET,
  NetworkWorldType,
  WorldPingStatus,
  type NetworkWorldDetails,
  type NetworkWorldDetailsFacet,
} from '@vanilla/engine'
import type { Game } from '../game'

const server = (
  details: Pick<NetworkWorldDetails, 'id' | 'type' | 'name'> & Partial<NetworkWorldDetails>,
): NetworkWorldDetails => ({
  playerCount: 12,
  capacity: 100,
  pingStatus: WorldPingStatus.High,
  address: '',
  port: 0,
  description: '',
  imagePath: '',
  newsDescription: '',
  activities: [],
  ...details,
})

const known = [
  server({ id: 'lantern-harbour', type: NetworkWorldType.ThirdParty, name: 'Lantern Harbour' }),
  server({
    id: '7',
    type: NetworkWorldType.External,
    name: 'The Neighbours',
    address: 'play.example.org',
    port: 19132,
  }),
]

/** Servers on the network. The details are those of the one that the player looks at. */
export function servers(game: Game) {
  return {
    details: game.facet<NetworkWorldDetailsFacet>(NETWORK_WORLD_DETAILS_FACET, {
      hasLoadedDetails: true,
      networkDetails: known[0],
      loadNetworkWorldDetails(id, type) {
        const found = known.find((server) => server.id === id && server.type === type)
        this.hasLoadedDetails = found !== undefined
        if (found) this.networkDetails = found
      },
    }),
  }
}
