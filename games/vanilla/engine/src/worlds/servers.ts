import { sharedFacet } from '@pallix/vessa'
import type { NetworkWorldType, WorldPingStatus } from '../types'

/** The servers that the player has added by their address. The methods answer at once. */
export interface ExternalServerWorldListFacet {
  externalServerWorlds: ArrayLike<ExternalServerWorld>
  /** Made by the last successful `addExternalServerWorld`. */
  addedServerId?: string | number | null
  /** Null means success; every number is an error, 0 too. */
  addExternalServerWorld(
    name: string,
    address: string,
    port: number,
  ): ExternalServerWorldOperationError | null
  /** Takes the id as a number, as does `removeExternalServerWorld`. */
  editExternalServerWorld(
    id: number,
    name: string,
    address: string,
    port: number,
  ): ExternalServerWorldOperationError | null
  removeExternalServerWorld(id: number): ExternalServerWorldOperationError | null
}

/** Its address is in the details. */
export interface ExternalServerWorld {
  id: string
  name: string
}

export enum ExternalServerWorldOperationError {
  NameIsEmpty = 0,
  AddressIsEmpty = 1,
  InvalidPortNumber = 2,
  UnknownError = 3,
  IdNotFound = 4,
}

export const EXTERNAL_SERVER_WORLD_LIST_FACET = 'vanilla.externalServerWorldList'
export const externalServerWorldListFacet = sharedFacet<ExternalServerWorldListFacet>(
  EXTERNAL_SERVER_WORLD_LIST_FACET,
)

/** The featured servers. */
export interface ThirdPartyWorldListFacet {
  /** Absent counts as empty. */
  thirdPartyWorlds?: ArrayLike<ThirdPartyWorld> | null
}

export interface ThirdPartyWorld {
  id: string
  name: string
  image?: string | null
  msgOfTheDay?: string | null
}

export const THIRD_PARTY_WORLD_LIST_FACET = 'vanilla.thirdPartyWorldList'
export const thirdPartyWorldListFacet = sharedFacet<ThirdPartyWorldListFacet>(
  THIRD_PARTY_WORLD_LIST_FACET,
)

/** The one server that the player looks at. */
export interface NetworkWorldDetailsFacet {
  hasLoadedDetails: boolean
  networkDetails: NetworkWorldDetails
  loadNetworkWorldDetails(id: string, type: NetworkWorldType): void
}

export interface NetworkWorldDetails {
  id: string
  type: NetworkWorldType
  name: string
  playerCount: number
  capacity: number
  pingStatus: WorldPingStatus

  /** Only servers that the player has added have an address and a port. */
  address: string
  port: number

  /** Only featured servers have what follows. */
  description: string
  imagePath: string
  newsTitle?: string | null
  newsDescription: string
  activities: ArrayLike<NetworkWorldActivity>
}

export interface NetworkWorldActivity {
  title: string
  subtitle: string
  description: string
  /** Empty for none. */
  imagePath: string
}

export const NETWORK_WORLD_DETAILS_FACET = 'vanilla.networkWorldDetails'
export const networkWorldDetailsSharedFacet = sharedFacet<NetworkWorldDetailsFacet>(
  NETWORK_WORLD_DETAILS_FACET,
)
