/*
 * Plays the network's servers: the featured ones, which are fixed, and the player's own, which can
 * be added, edited and removed. The own servers live in one array inside the function, and each
 * change replaces that array and then publishes a short list of ids and names. Details are looked
 * up in both groups after a delay. A steady timer changes the player count and ping of the server
 * whose details are shown.
 */
import {
  EXTERNAL_SERVER_WORLD_LIST_FACET,
  ExternalServerWorldOperationError,
  JoinServerWorldResult,
  NETWORK_WORLD_DETAILS_FACET,
  NetworkWorldType,
  THIRD_PARTY_WORLD_LIST_FACET,
  WorldPingStatus,
  type ExternalServerWorldListFacet,
  type NetworkWorldDetails,
  type NetworkWorldDetailsFacet,
  type ThirdPartyWorldListFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { arriveLater, failureOf } from '../tasks'
import { featuredServers } from './featuredServers'

/** Milliseconds between two looks at how a server does. */
const BUSTLE = 4000

/**
 * Ids are numbers for the calls but strings in the details, so comparisons turn them into strings
 * first. The player count comes from the id: server 7 starts with one player, server 8 with two.
 */
const ownServer = (id: number, name: string, address: string, port: number) => ({
  ...{ id: String(id), type: NetworkWorldType.External, name, address, port },
  ...{ playerCount: id % 3, capacity: 10, pingStatus: WorldPingStatus.Medium },
  ...{ description: '', imagePath: '', newsDescription: '', activities: [] },
})

/** Servers that can't be joined, and why. */
export const joinRefusals: Partial<Record<string, JoinServerWorldResult>> = {
  'drifting-isles': JoinServerWorldResult.NoInternetError,
}

/** Servers on the network. The details are those of the one that the player looks at. */
export function servers(game: Game) {
  let own: NetworkWorldDetails[] = [
    ownServer(7, 'The Neighbours', 'play.example.org', 19132),
    ownServer(8, 'Grandma’s Garden and Greenhouse', '192.0.2.14', 25565),
  ]
  // Makes a new array on each call, so whoever holds the published list doesn't hold the array of
  // servers itself.
  const listed = () => own.map(({ id, name }) => ({ id, name }))

  const featured = game.facet<ThirdPartyWorldListFacet>(THIRD_PARTY_WORLD_LIST_FACET, {
    thirdPartyWorlds: featuredServers.map(({ entry }) => entry),
  })

  const external = game.service<ExternalServerWorldListFacet>(EXTERNAL_SERVER_WORLD_LIST_FACET, {
    externalServerWorlds: listed(),
    addedServerId: null,
    addExternalServerWorld(name, address, port) {
      // Checked before anything is changed, so a refused call leaves both the servers and the
      // published list as they were. Here null means success.
      const error = findError('addExternalServerWorld', name, address, port)
      if (error !== null) return error
      // One more than the highest id, and at least 7: with 7 and 8 the next is 9, with no servers
      // left it is 7 again. The number of a removed server can come back if it was the highest.
      const id = Math.max(6, ...own.map(({ id }) => Number(id))) + 1
      own = [...own, ownServer(id, name, address, port)]
      this.addedServerId = id
      this.externalServerWorlds = listed()
      return null
    },
    editExternalServerWorld(id, name, address, port) {
      const error = findError('editExternalServerWorld', name, address, port)
      if (error !== null) return error
      if (!own.some((server) => server.id === String(id))) return IdNotFound
      // Builds the server anew under the same id and at the same place in the list. Its player
      // count and ping start over. Details that are already shown keep the old object until they
      // are loaded again.
      own = own.map((server) =>
        server.id === String(id) ? ownServer(id, name, address, port) : server,
      )
      this.externalServerWorlds = listed()
      return null
    },
    removeExternalServerWorld(id) {
      // There is no name, address or port to check here, so only a failure that was asked for
      // counts. It is undefined when there is none, unlike the null that stands for success.
      const error = failureOf('removeExternalServerWorld', UnknownError)
      if (error !== undefined) return error
      if (!own.some((server) => server.id === String(id))) return IdNotFound
      own = own.filter((server) => server.id !== String(id))
      this.externalServerWorlds = listed()
      return null
    },
  })

  const details = game.service<NetworkWorldDetailsFacet>(NETWORK_WORLD_DETAILS_FACET, {
    hasLoadedDetails: true,
    networkDetails: featuredServers[0].details,
    loadNetworkWorldDetails(id, type) {
      // The old details stay in place meanwhile, so this flag is what tells that they aren't those
      // of the server asked for.
      this.hasLoadedDetails = false
      arriveLater('loadNetworkWorldDetails', {
        done: () => {
          // Put together when the answer arrives, not when it is asked for, so servers added,
          // edited or removed in between are taken into account.
          const known = [...featuredServers.map(({ details }) => details), ...own]
          const found = known.find((server) => server.id === id && server.type === type)
          // For an unknown server the flag stays false and the details stay those of the one
          // before.
          if (!found) return
          this.networkDetails = found
          this.hasLoadedDetails = true
          // Sent again after each look at a server.
          external.externalServerWorlds = listed()
        },
      })
    },
  })

  let turn = 0
  setInterval(() => {
    turn++
    // Read anew in each turn, so the timer follows the player to another server. The object is
    // changed in place, and it is the same one that the lists above hold.
    const server = details.networkDetails
    // Somebody comes and leaves again; a ping that is good or bad stays so.
    server.playerCount = Math.max(0, server.playerCount + (turn % 2 ? 1 : -1))
    if (server.pingStatus === Low || server.pingStatus === Medium) {
      // Changes after every second turn: Low in turn 1, Medium in 2 and 3, Low in 4 and 5.
      server.pingStatus = turn % 4 < 2 ? Low : Medium
    }
  }, BUSTLE)

  return { details, external, featured }
}

/**
 * Stands below the function that uses it, which is fine as long as servers is called only after
 * this module has been loaded.
 */
const { Low, Medium } = WorldPingStatus
const { AddressIsEmpty, IdNotFound, InvalidPortNumber, NameIsEmpty, UnknownError } =
  ExternalServerWorldOperationError

/**
 * Gives the first problem it finds, in the order failure asked for, name, address, port, or null
 * if there is none. Names and addresses made of blanks count as empty.
 */
function findError(method: string, name: string, address: string, port: number) {
  const failure = failureOf(method, UnknownError)
  if (failure !== undefined) return failure
  if (!name.trim()) return NameIsEmpty
  if (!address.trim()) return AddressIsEmpty
  // Takes 1 to 65535 as whole numbers go; 0 and 65536 are refused. NaN is refused as well, because
  // each comparison with it is false.
  return port > 0 && port < 65536 ? null : InvalidPortNumber
}
