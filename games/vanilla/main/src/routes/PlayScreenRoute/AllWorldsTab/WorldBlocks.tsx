import { DeferredMount, WithoutDeferring } from '@pallix/deferred-mount'
import { FocusGroup, useFocusTreeAPI } from '@pallix/gamepad-visual'
import {
  KeyedMap,
  Map,
  NO_VALUE,
  useFacetLayoutEffect,
  useFacetMap,
  type Facet,
} from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import { range } from 'es-toolkit'
import {
  useEffect,
  useRef,
  useState,
  type ComponentType,
  type MutableRefObject,
  type ReactNode,
  type Ref,
} from 'react'
import { useCountAllWorlds } from '../worldLists'
import type { WorldActions } from './worldActions'
import styles from './worlds.module.css'

export interface WorldsProps {
  localWorlds: Facet<ArrayLike<LocalWorld>>
  lanWorlds: Facet<ArrayLike<LanServerWorld>>
  actions: WorldActions
}

interface PlacedWorld<World> {
  world: World
  /** Among all that are shown, from 1. */
  position: number
}

/** What a row or card is given. It belongs to its world, and the place may change. */
export interface WorldItem<World> {
  placed: Facet<PlacedWorld<World>>
  totalNrOfWorlds: Facet<number>
  actions: WorldActions
}

export interface WorldBlocksProps extends WorldsProps {
  /** What the worlds of one block stand in. */
  Frame: ComponentType<{ innerRef: Ref<HTMLDivElement>; children: ReactNode }>
  renderLanWorld: (item: WorldItem<LanServerWorld>) => ReactNode
  renderLocalWorld: (item: WorldItem<LocalWorld>) => ReactNode
}

/** Whole lines of the grid: the style sheet guesses the height of a block from it. */
const WORLDS_IN_BLOCK = 20

/**
 * All worlds: first those that others host nearby, then the player's own. They stand in blocks, so
 * that one more among thousands costs no more than one more among 20, to render and to lay out.
 */
export function WorldBlocks({ localWorlds, lanWorlds, ...props }: WorldBlocksProps) {
  const count = useCountAllWorlds(localWorlds, lanWorlds)
  const blocks = useFacetMap(
    (count) => ({ length: Math.ceil(count / WORLDS_IN_BLOCK) }),
    [],
    [count],
  )
  const groupIdRef = useRef<number>()
  const [drawn] = useState(() => new Set<string>())
  return (
    <div className={styles.blocks}>
      <FocusOnWorld localWorlds={localWorlds} lanWorlds={lanWorlds} groupIdRef={groupIdRef} />
      <FocusGroup nodeIdRef={groupIdRef}>
        <Map array={blocks}>
          {(_, index) => (
            <DeferredMount>
              <Block
                {...props}
                localWorlds={localWorlds}
                lanWorlds={lanWorlds}
                count={count}
                drawn={drawn}
                start={index * WORLDS_IN_BLOCK}
              />
            </DeferredMount>
          )}
        </Map>
      </FocusGroup>
    </div>
  )
}

interface FocusOnWorldProps extends Pick<WorldsProps, 'localWorlds' | 'lanWorlds'> {
  /** The group around all worlds. */
  groupIdRef: MutableRefObject<number | undefined>
}

/**
 * Has the focus go where its world will stand, as one that passes into another block is drawn anew
 * there. It comes before the worlds, to hear of each change before one of them does.
 */
function FocusOnWorld({ localWorlds, lanWorlds, groupIdRef }: FocusOnWorldProps) {
  const api = useFocusTreeAPI()
  const follow = () => {
    const groupId = groupIdRef.current
    if (groupId !== undefined && api.current.isFocusWithin(groupId)) api.current.followAlias()
  }
  useFacetLayoutEffect(follow, [api, groupIdRef], [localWorlds])
  useFacetLayoutEffect(follow, [api, groupIdRef], [lanWorlds])
  return null
}

interface BlockProps extends WorldBlocksProps {
  count: Facet<number>
  /** The ids of all worlds that have been drawn. */
  drawn: Set<string>
  start: number
}

function Block({
  localWorlds,
  lanWorlds,
  actions,
  Frame,
  renderLanWorld,
  renderLocalWorld,
  count,
  drawn,
  start,
}: BlockProps) {
  const ref = useRef<HTMLDivElement>(null)
  const common = { totalNrOfWorlds: count, actions }
  const nearby = useFacetMap((lan) => take(lan, 0, start), [start], [lanWorlds])
  const own = useFacetMap(
    (local, lan) => take(local, lan.length, start),
    [start],
    [localWorlds, lanWorlds],
  )
  return (
    <FocusGroup areaRef={ref}>
      <Frame innerRef={ref}>
        <KeyedMap array={nearby} keyOf={getId}>
          {(placed) => (
            <Item placed={placed} drawn={drawn}>
              {renderLanWorld({ ...common, placed })}
            </Item>
          )}
        </KeyedMap>
        <KeyedMap array={own} keyOf={getId}>
          {(placed) => (
            <Item placed={placed} drawn={drawn}>
              {renderLocalWorld({ ...common, placed })}
            </Item>
          )}
        </KeyedMap>
      </Frame>
    </FocusGroup>
  )
}

interface ItemProps {
  placed: Facet<PlacedWorld<{ id: string }>>
  drawn: Set<string>
  children: ReactNode
}

/** A world that comes from another block is there at once, so that a press still means it. */
function Item({ placed, drawn, children }: ItemProps) {
  const [{ id, hasMoved }] = useState(() => {
    const current = placed.get()
    const id = current === NO_VALUE ? '' : current.world.id
    return { id, hasMoved: drawn.has(id) }
  })
  useEffect(() => void drawn.add(id), [drawn, id])
  return hasMoved ? <WithoutDeferring>{children}</WithoutDeferring> : <>{children}</>
}

const getId = ({ world }: PlacedWorld<{ id: string }>) => world.id

/** Those worlds of a list that stand in a block, when others stand before the list. */
function take<World>(
  worlds: ArrayLike<World>,
  numberBefore: number,
  start: number,
): PlacedWorld<World>[] {
  const end = Math.min(start + WORLDS_IN_BLOCK, numberBefore + worlds.length)
  return range(Math.max(start, numberBefore), end).map((place) => ({
    world: worlds[place - numberBefore],
    position: place + 1,
  }))
}
