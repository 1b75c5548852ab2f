/*
 * Holds the slots in one map, filled from a table, and lets the page read them through a query by
 * container and index. A second query shows how far the furnace is. `smelt` moves both on by one
 * second and then has every open instance read again. Nothing here runs by itself: whoever holds
 * the returned object has to call `smelt`.
 */
import {
  CLOSE_CONTAINER_COMMAND,
  CONTAINER_ITEM_QUERY,
  ContainerEnumName,
  FURNACE_QUERY,
  type CloseContainerCommands,
  type ContainerItemData,
  type ContainerItemParameters,
} from '@vanilla/gameplay/engine'
import type { History } from '../core/router'
import type { Game } from '../game'

const {
  FURNACE_FUEL_CONTAINER,
  FURNACE_INGREDIENT_CONTAINER,
  FURNACE_RESULT_CONTAINER,
  HOTBAR_CONTAINER,
  INVENTORY_CONTAINER,
} = ContainerEnumName

const FILLED: [container: ContainerEnumName, index: number, name: string, amount: number][] = [
  [FURNACE_INGREDIENT_CONTAINER, 0, 'Iron ore', 24],
  [FURNACE_FUEL_CONTAINER, 0, 'Coal', 8],
  [FURNACE_RESULT_CONTAINER, 0, 'Iron bar', 3],
  [HOTBAR_CONTAINER, 0, 'Iron pickaxe', 1],
  [HOTBAR_CONTAINER, 1, 'Torch', 42],
  [HOTBAR_CONTAINER, 2, 'Bread', 7],
  [HOTBAR_CONTAINER, 8, 'Water bucket', 1],
  [INVENTORY_CONTAINER, 0, 'Cobblestone', 64],
  [INVENTORY_CONTAINER, 1, 'Cobblestone', 64],
  [INVENTORY_CONTAINER, 4, 'Oak plank', 31],
  [INVENTORY_CONTAINER, 13, 'Wheat seed', 12],
  [INVENTORY_CONTAINER, 26, 'Clay', 5],
]

/** What each second adds to the smelting of one ingredient, and takes from the burning fuel. */
const SMELTED = 0.25
/**
 * At these rates an ingredient takes four seconds and a piece of fuel eight, so each piece smelts
 * two. Both are exact binary fractions, so the sums reach 0 and 1 without rounding errors.
 */
const BURNT = 0.125

/** What the player carries, and a furnace that works. */
export function containers(game: Game, history: History) {
  const slots = new Map<string, ContainerItemData>()
  const keyOf = (container: ContainerEnumName, index: number) => `${container}-${index}`
  for (const [container, index, name, amount] of FILLED) {
    slots.set(keyOf(container, index), { name, amount })
  }
  // An empty slot reads as a nameless item with amount 0, so the query never answers null.
  const slotOf = (container: ContainerEnumName, index = 0) =>
    slots.get(keyOf(container, index)) ?? { name: '', amount: 0 }

  const items = game.query<ContainerItemParameters>(CONTAINER_ITEM_QUERY, ({ container, index }) =>
    slotOf(container, index),
  )
  const progress = { litProgress: 1, burnProgress: 0 }
  // A copy, since `smelt` goes on changing `progress` in place.
  const furnace = game.query(FURNACE_QUERY, () => ({ ...progress }))
  game.commands(CLOSE_CONTAINER_COMMAND, {
    close() {
      game.record('close-container', {})
      history.goBack()
    },
  } satisfies CloseContainerCommands)

  // Works on slot 0 alone and puts a new object there instead of changing the old one. At amount 0
  // the item keeps its name.
  const add = (container: ContainerEnumName, change: number) => {
    const item = slotOf(container)
    slots.set(keyOf(container, 0), { ...item, amount: (item.amount ?? 0) + change })
  }

  return {
    /** One second passes in the furnace. */
    smelt() {
      // Without an ingredient the fire stands still too, so no fuel is wasted.
      if (!slotOf(FURNACE_INGREDIENT_CONTAINER).amount) return
      if (progress.litProgress <= 0) {
        // New fuel is taken only once the old has burnt down. The first fire comes free: with 8
        // coal it makes nine fires, which smelt 18 of the 24 ore.
        if (!slotOf(FURNACE_FUEL_CONTAINER).amount) return
        add(FURNACE_FUEL_CONTAINER, -1)
        progress.litProgress = 1
      }
      progress.litProgress -= BURNT
      progress.burnProgress += SMELTED
      if (progress.burnProgress >= 1) {
        progress.burnProgress = 0
        add(FURNACE_INGREDIENT_CONTAINER, -1)
        add(FURNACE_RESULT_CONTAINER, 1)
      }
      items.changed()
      furnace.changed()
    },
  }
}
