import { DeferredMount } from '@pallix/deferred-mount'
import { FocusGroup, useFocusTreeAPI } from '@pallix/gamepad-visual'
import {
  Map,
  NO_VALUE,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import type { LanServerWorld, LocalWorld } from '@vanilla/engine'
import {
  Fragment,
  useRef,
  type ComponentType,
  type ReactNode,
  type Ref,
  type MutableRefObject,
} from 'react'
import { useCountAllWorlds } from '../worldLists'
import type { WorldActions } from './worldActions'
import styles from './worlds.module.css'

export interface WorldsProps {
  localWorlds: Facet<ArrayLike<LocalWorld>>
  lanWorlds: Facet<ArrayLike<LanServerWorld>>
  actions: WorldActions
}

export interface WorldPlace<World> {
  worlds: Facet<ArrayLike<World>>
  /** The place among the worlds of its kind, from 0. */
  index: number
  /** Among all that are shown, from 0. */
  position: number
  totalNrOfWorlds: Facet<number>
  actions: WorldActions
}

export interface WorldBlocksProps extends WorldsProps {
  /** What the worlds of one block stand in. */
  Frame: ComponentType<{ innerRef: Ref<HTMLDivElement>; children: ReactNode }>
  renderLanWorld: (place: WorldPlace<LanServerWorld>) => ReactNode
  renderLocalWorld: (place: WorldPlace<LocalWorld>) => ReactNode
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
 * Has the focus go where its world will stand. It comes before the worlds, to hear of each change
 * before one of them does.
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
  start,
}: BlockProps) {
  const ref = useRef<HTMLDivElement>(null)
  const lanCount = useFacetUnwrap(useFacetMap(({ length }) => length, [], [lanWorlds]))
  const length = useFacetUnwrap(
    useFacetMap((count) => Math.min(WORLDS_IN_BLOCK, count - start), [start], [count]),
  )
  if (lanCount === NO_VALUE || length === NO_VALUE) return null
  const common = { totalNrOfWorlds: count, actions }
  return (
    <FocusGroup areaRef={ref}>
      <Frame innerRef={ref}>
        {Array.from({ length }, (_, offset) => {
          const position = start + offset
          const index = position - lanCount
          // By its own list, so that a player's worlds keep their items when somebody joins the network.
          return position < lanCount ? (
            <Fragment key={`lan ${position}`}>
              {renderLanWorld({ ...common, worlds: lanWorlds, index: position, position })}
            </Fragment>
          ) : (
            <Fragment key={index}>
              {renderLocalWorld({ ...common, worlds: localWorlds, index, position })}
            </Fragment>
          )
        })}
      </Frame>
    </FocusGroup>
  )
}
