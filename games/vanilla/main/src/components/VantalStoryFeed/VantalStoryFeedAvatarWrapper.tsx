/*
 * Draws a short row of player faces and, when there are more players than places, a "+n" behind
 * them. The window's width picks the limit, and both the faces and the number follow from that
 * limit and the players facet, so together they account for everybody.
 */
import { slice } from '@pallix/gameface-hacks'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { PlayerAvatar, Typography, type PlayerAvatarProps } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, type Facet } from '@pallix/vessa'
import type { VantalPlayer } from '@vanilla/engine'
import { getVantalStoriesPicture } from '../../helper/vantalEventHelper'
import styles from './VantalStoryFeed.module.css'

type Participant = Pick<VantalPlayer, 'gamerIcon' | 'hasOptedIn'>

export interface VantalStoryFeedAvatarWrapperProps {
  /** Those who took part, the earliest first. */
  players: Facet<ArrayLike<Participant>>
  /** How many are shown, in a wide and in a narrow window. */
  normalIconCount?: number
  narrowIconCount?: number
  iconSize?: PlayerAvatarProps['variant']
}

/** The faces of those who took part, the latest first, and the number of the others. */
export function VantalStoryFeedAvatarWrapper({
  players,
  normalIconCount = 5,
  narrowIconCount = 1,
  iconSize = 'medium',
}: VantalStoryFeedAvatarWrapperProps) {
  const { dimmer } = useSemanticVariants()
  const limit = useWindowBreakpoint() === 'narrow' ? narrowIconCount : normalIconCount
  // With 7 players and a limit of 5 this is 2, shown as "+2". With 3 players it is held at 0,
  // which hides the number.
  const rest = useFacetMap(({ length }) => Math.max(0, length - limit), [limit], [players])
  // The last players in the list are the latest, so the end is cut off and turned round: of
  // indexes 0 to 6 with a limit of 5, the faces are 6, 5, 4, 3, 2. As reverse works in place, it
  // must get the cut piece and not the facet's own array.
  return (
    <div className={styles.avatars}>
      <Map array={useFacetMap((players) => slice(players, -limit).reverse(), [limit], [players])}>
        {(player, index) => (
          <>
            <PlayerAvatarMapItem playerData={player} iconSize={iconSize} />
            {index < limit - 1 && <Spacing size={1} />}
          </>
        )}
      </Map>
      <Mount when={useFacetMap((rest) => rest > 0, [], [rest])}>
        <Spacing size={1} />
        <Typography type="captionShort" variant={dimmer}>
          {useFacetMap((rest) => `+${rest}`, [], [rest])}
        </Typography>
      </Mount>
    </div>
  )
}

interface PlayerAvatarMapItemProps {
  playerData: Facet<Participant>
  iconSize: PlayerAvatarProps['variant']
}

/**
 * The status is fixed, so these faces never tell who is online. Grey marks a player who has not
 * opted in.
 */
const PlayerAvatarMapItem = ({ playerData, iconSize }: PlayerAvatarMapItemProps) => (
  <PlayerAvatar
    variant={iconSize}
    src={useFacetMap(getVantalStoriesPicture, [], [playerData])}
    status="offline"
    grayscaleAvatar={useFacetMap(({ hasOptedIn }) => !hasOptedIn, [], [playerData])}
  />
)
