/*
 * Shows the players of a world as a strip: up to four pictures, or one icon if there are none,
 * then a number and a tag when it is full. Two inputs work together: the list decides between
 * pictures and icon, and the total supplies the number. All of it runs on facets, with Mount
 * adding and removing parts as they change.
 */
import { slice } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { PlayerAvatar, Tag, Typography } from '@pallix/ui'
import { IconPlayerOnline } from '@pallix/ui-icons'
import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './PlayerAvatarWrapper.module.css'

/**
 * Limits the pictures and is also subtracted from the total, so both follow when it changes.
 */
export const MAX_VISIBLE_PLAYER_IMAGES = 4

export interface VisiblePlayer {
  /** Path of the player's picture. */
  img: string
}

export interface PlayerAvatarWrapperProps {
  /** Those whose pictures may be shown; without any, one icon stands for everybody. */
  visiblePlayers?: FacetProp<ArrayLike<VisiblePlayer>>
  totalAmountOfPlayers: Facet<number>
  full: FacetProp<boolean>
}

/**
 * One shared array, so the default keeps the same identity; a literal in the parameter list would
 * be new on every render.
 */
const NOBODY: ArrayLike<VisiblePlayer> = []

/** Who is in a world, or how many, and whether there is room for one more. */
export function PlayerAvatarWrapper({
  visiblePlayers = NOBODY,
  totalAmountOfPlayers,
  full,
}: PlayerAvatarWrapperProps) {
  // The prop may be a plain value or a facet; wrapping gives one form to map from.
  const players = useFacetWrap(visiblePlayers)
  const hasPictures = useFacetMap(({ length }) => length > 0, [], [players])
  const count = useFacetMap(
    (hasPictures, total) => {
      // Without pictures the number is the whole total, and an empty text for 0 unmounts the label
      // below.
      if (!hasPictures) return total > 0 ? String(total) : ''
      // With pictures it counts those beyond the limit: a total of 7 gives +3, a total of 4 gives
      // nothing.
      return total > MAX_VISIBLE_PLAYER_IMAGES ? `+${total - MAX_VISIBLE_PLAYER_IMAGES}` : ''
    },
    [],
    [hasPictures, totalAmountOfPlayers],
  )
  // The first two mounts watch the same facet with opposite conditions, so pictures and icon
  // replace each other.
  return (
    <div className={styles.strip}>
      <Mount when={hasPictures}>
        <Pictures players={players} />
      </Mount>
      <Mount when={hasPictures} condition={false}>
        <IconPlayerOnline />
      </Mount>
      <Mount when={useFacetMap((count) => count !== '', [], [count])}>
        <Spacing size={1} />
        <Typography type="captionShort">{count}</Typography>
      </Mount>
      <Mount when={full}>
        <Spacing size={1} />
        <FullTag />
      </Mount>
    </div>
  )
}

function Pictures({ players }: { players: Facet<ArrayLike<VisiblePlayer>> }) {
  // An ArrayLike promises only a length and indexes, not a slice method, hence the helper. Of six
  // players the first four remain.
  const shown = useFacetMap(
    (players) => slice(players, 0, MAX_VISIBLE_PLAYER_IMAGES),
    [],
    [players],
  )
  return <Map array={shown}>{(player, index) => <Picture player={player} index={index} />}</Map>
}

/**
 * The gap goes before every picture but the first, so the strip starts without one.
 */
function Picture({ player, index }: { player: Facet<VisiblePlayer>; index: number }) {
  return (
    <>
      {index > 0 && <Spacing size={1} />}
      <PlayerAvatar src={useFacetMap(({ img }) => img, [], [player])} status="online" />
    </>
  )
}

/**
 * A component of its own, so its texts are looked up only while the tag is mounted.
 */
function FullTag() {
  const { t } = useLocalization('PlayerAvatarWrapper')
  return <Tag role="destructiveTint">{t('.full')}</Tag>
}

/** The ground under players that lie over a picture. */
function Panel({ children }: { children?: ReactNode }) {
  return (
    <div className={clsx(styles.panel, useSemanticColors('neutral').background.base)}>
      {children}
    </div>
  )
}

// The wrapper does not use Panel itself; callers put it around the strip where they need a ground.
PlayerAvatarWrapper.Panel = Panel
