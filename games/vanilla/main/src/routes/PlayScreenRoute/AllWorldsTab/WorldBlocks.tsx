import { DeferredMount, WithoutDeferring } from '@pallix/deferred-mount'
import { some } from '@pallix/gameface-hacks'
import { FocusGroup, KeyedRows, useFocusTreeAPI } from '@pallix/gamepad-visual'
import {
  Map,
  NO_VALUE,
  useFacetCallback,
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

/** What a row or card is given. It belongs to its world, and the place may change. */
export interface WorldItem<World> {
  world: Facet<World>
  /** Among all that are shown, from 1. */
  position: Facet<number>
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
  /** All worlds that have been drawn. */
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
  const places = useFacetMap(
    (local, lan) => getPlaces(local, lan, start),
    [start],
    [localWorlds, lanWorlds],
  )
  const isListed = useFacetCallback(
    (local, lan) =>
      ({ nearby, own }: Place) =>
        nearby ? some(lan, ({ id }) => id === nearby.id) : some(local, ({ id }) => id === own?.id),
    [],
    [localWorlds, lanWorlds],
    false,
  )
  return (
    <FocusGroup areaRef={ref}>
      <Frame innerRef={ref}>
        <KeyedRows array={places} keyOf={keyOf} isInOtherPart={isListed}>
          {(place, index) => (
            <Item
              place={place}
              index={index}
              start={start}
              drawn={drawn}
              totalNrOfWorlds={count}
              actions={actions}
              renderLanWorld={renderLanWorld}
              renderLocalWorld={renderLocalWorld}
            />
          )}
        </KeyedRows>
      </Frame>
    </FocusGroup>
  )
}

/** One of the two. */
interface Place {
  nearby?: LanServerWorld
  own?: LocalWorld
}

/** A world nearby may have the id of one of the player's own. */
const keyOf = ({ nearby, own }: Place) => (nearby ? `nearby ${nearby.id}` : `own ${own?.id}`)

interface ItemProps
  extends
    Pick<BlockProps, 'drawn' | 'start' | 'renderLanWorld' | 'renderLocalWorld'>,
    Pick<WorldItem<unknown>, 'totalNrOfWorlds' | 'actions'> {
  place: Facet<Place>
  /** In the block. */
  index: Facet<number>
}

/** A world that comes from another block is there at once, so that a press still means it. */
function Item({
  place,
  index,
  start,
  drawn,
  renderLanWorld,
  renderLocalWorld,
  ...common
}: ItemProps) {
  const [{ key, isNearby, hasMoved }] = useState(() => {
    const current = place.get()
    const key = current === NO_VALUE ? '' : keyOf(current)
    return { key, isNearby: current !== NO_VALUE && !!current.nearby, hasMoved: drawn.has(key) }
  })
  useEffect(() => void drawn.add(key), [drawn, key])
  const nearby = useFacetMap(({ nearby }) => nearby ?? NO_VALUE, [], [place])
  const own = useFacetMap(({ own }) => own ?? NO_VALUE, [], [place])
  const position = useFacetMap((index) => start + index + 1, [start], [index])
  const item = isNearby
    ? renderLanWorld({ ...common, position, world: nearby })
    : renderLocalWorld({ ...common, position, world: own })
  return hasMoved ? <WithoutDeferring>{item}</WithoutDeferring> : <>{item}</>
}

/** Which worlds stand in a block. */
function getPlaces(
  local: ArrayLike<LocalWorld>,
  lan: ArrayLike<LanServerWorld>,
  start: number,
): Place[] {
  const end = Math.min(start + WORLDS_IN_BLOCK, lan.length + local.length)
  return range(Math.min(start, end), end).map((place) =>
    place < lan.length ? { nearby: lan[place] } : { own: local[place - lan.length] },
  )
}
