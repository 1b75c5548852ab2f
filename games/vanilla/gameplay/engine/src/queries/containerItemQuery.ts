import { useQuery } from '@pallix/cqrs'
import type { ContainerEnumName } from '../types/containerTypes'

/** What lies in one slot. */
export interface ContainerItemData {
  name: string
  /** 0 or absent in an empty slot. */
  amount?: number | null
}

// A type, because only that fits the parameters of every query.
export type ContainerItemParameters = {
  container: ContainerEnumName
  /** Counted from 0 within the container. */
  index: number
}

export const CONTAINER_ITEM_QUERY = 'vanilla.gameplay.containerItemQuery'

export const useContainerItemQuery = (parameters: ContainerItemParameters) =>
  useQuery<ContainerItemData>(CONTAINER_ITEM_QUERY, parameters)
