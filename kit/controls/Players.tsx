/*
 * Lays out sample players in a scrolling list, one row per sample, so the row component can be
 * seen in its different states. The samples are built once when the module loads and wrapped in
 * static facets, because the row takes facets for its item and for the list length. Pressing an
 * additional action changes none of the players; it raises a counter that is printed above the
 * list.
 */
import { Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { createStaticFacet, useFacetMap, useFacetState } from '@pallix/vessa'
import { AddedFriendLocation, ProfileEntryPoint } from '@vanilla/engine'
import {
  FriendJoins,
  PlayerListItem,
  type PlayerItem,
} from '../../games/vanilla/main/src/components/PlayerListItem'
import { Ground } from '../Ground'
import styles from './controls.module.css'
import scene from './images/scene.png'

/**
 * The tag doubles as the zuid, so two samples should not share one. The details are spread last
 * and win over these defaults, and the type makes the variant the one detail that must be given.
 */
const player = (gamerTag: string, details: Pick<PlayerItem, 'variant'> & Partial<PlayerItem>) =>
  createStaticFacet<PlayerItem>({ zuid: gamerTag, gamerTag, gamerIcon: scene, ...details })

const players = [
  player('Ada', { variant: 'player', isOnline: true, playingOnServerId: 'lantern-bay' }),
  player('Ben', { variant: 'player', isOnline: false }),
  player('Cleo', { variant: 'received-request' }),
  player('Cora', { variant: 'received-request' }),
  player('Dan', { variant: 'sent-request' }),
  player('Eve', { variant: 'add-friend', location: AddedFriendLocation.ADDFRIENDS_SEARCH }),
  player('Finn', { variant: 'added-not-mutual', isOnline: true, platform: 'switch' }),
  player('Gwen', { variant: 'added-mutual' }),
]
/**
 * Derived from the array, 8 as it stands, so a sample added above is counted without a change
 * here.
 */
const listLength = createStaticFacet(players.length)

/** One player in each relation to the one who looks. */
export default function Players() {
  const [count, setCount] = useFacetState(0)
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((count) => `Actions: ${count}`, [], [count])}
      </Typography>
      <div className={styles.worlds}>
        <ScrollView>
          <FriendJoins>
            {players.map((item, index) => (
              <PlayerListItem
                key={index}
                item={item}
                index={index}
                listLength={listLength}
                onAdditionalActionClick={() => setCount((count) => count + 1)}
                gamepadAlias={`player-${index}`}
                profileEntryPoint={ProfileEntryPoint.Profile_FriendsList}
                screenAnalyticsId="Kit"
              />
            ))}
          </FriendJoins>
        </ScrollView>
      </div>
    </Ground>
  )
}
