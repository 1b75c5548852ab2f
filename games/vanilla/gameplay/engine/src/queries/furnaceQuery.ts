import { useQuery } from '@pallix/cqrs'

/** The open furnace; both are fractions. */
export interface FurnaceData {
  /** What is left of the fuel that burns now. */
  litProgress: number
  /** How far the present ingredient is smelted. */
  burnProgress: number
}

export const FURNACE_QUERY = 'vanilla.gameplay.furnace'

export const useFurnaceQuery = () => useQuery<FurnaceData>(FURNACE_QUERY)
