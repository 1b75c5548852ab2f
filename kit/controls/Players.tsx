import { ScrollView } from '@pallix/ui-internal'
import { createStaticFacet, useFacetMap, useFacetState, useSharedFacet } from '@pallix/vessa'
import { AddedFriendLocation, friendsListFacet, ProfileEntryPoint } from '@vanilla/engine'
import {
  PlayerListItem,
  type PlayerItem,
} from '../../games/vanilla/main/src/components/PlayerListItem'
import { Typography } from '@pallix/ui'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const rows: Partial<PlayerItem>[] = [
  { variant: 'player', isOnline: true, playingOnServerId: 'lantern-bay' },
  { variant: 'player', isOnline: false },
  { variant: 'received-request' },
  { variant: 'sent-request' },
  { variant: 'add-friend', location: AddedFriendLocation.ADDFRIENDS_SEARCH },
  { variant: 'added-not-mutual', isOnline: true, platform: 'switch' },
  { variant: 'added-mutual' },
]
const listLength = createStaticFacet(rows.length)

/** The same players, in every relation to somebody. */
export default function Players() {
  const [count, setCount] = useFacetState(0)
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((count) => `Actions: ${count}`, [], [count])}
      </Typography>
      <div className={styles.worlds}>
        <ScrollView>
          {rows.map((row, index) => (
            <Row
              key={index}
              row={row}
              index={index}
              onAction={() => setCount((count) => count + 1)}
            />
          ))}
        </ScrollView>
      </div>
    </Ground>
  )
}

interface RowProps {
  row: Partial<PlayerItem>
  index: number
  onAction: () => void
}

function Row({ row, index, onAction }: RowProps) {
  const item = useFacetMap(
    ({ zntFriends }): PlayerItem => {
      const { zuid, gamerTag, gamerIcon } = zntFriends![index]
      return { zuid, gamerTag, gamerIcon, variant: 'player', ...row }
    },
    [row, index],
    [useSharedFacet(friendsListFacet)],
  )
  return (
    <PlayerListItem
      item={item}
      index={index}
      listLength={listLength}
      onAdditionalActionClick={onAction}
      gamepadAlias={`player-${index}`}
      profileEntryPoint={ProfileEntryPoint.Profile_FriendsList}
      screenAnalyticsId="Kit"
    />
  )
}
