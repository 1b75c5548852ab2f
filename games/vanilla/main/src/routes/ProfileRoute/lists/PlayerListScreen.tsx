/*
 * Shows a list of players as a full screen, with the data, the title and the names for focus
 * handed in by the route that uses it. The raw list facet is split three ways: its players go
 * through the given mapper to become rows, its loading flag drives the list, and both together
 * tell the layout whether the content is complete. Each row then builds its own focus name from
 * the list's name and its index.
 */
import { FlatList, Grid, InputLegend, type FlatListItem } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetMemo, type Facet, type FacetProp } from '@pallix/vessa'
import type { ProfileEntryPoint, SocialListPlayer, SocialPlayerListFacet } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { playerKey, PlayerListItem, type PlayerItem } from '../../../components/PlayerListItem'
import { useIsContentComplete } from '../../../hooks'

export interface PlayerListScreenProps {
  title: FacetProp<string>
  screenAnalyticsId: string
  /** The list's name for focus; those of the frame and the rows begin with it. */
  listAlias: string
  list: Facet<SocialPlayerListFacet>
  /**
   * A facet holding a function, so that the mapping itself may change while the screen stays
   * mounted; the rows are worked out again when it does.
   */
  toPlayerItem: Facet<(player: SocialListPlayer) => PlayerItem>
  profileEntryPoint: ProfileEntryPoint
}

/** Players below each other, each of whom leads to a profile. */
export function PlayerListScreen({
  title,
  screenAnalyticsId,
  listAlias,
  list,
  toPlayerItem,
  profileEntryPoint,
}: PlayerListScreenProps) {
  // Array.from hands the mapper the index as a second argument. A mapper with an optional second
  // parameter would take that index for its own value, so wrap such a function before passing it
  // in.
  const players = useFacetMemo(
    ({ playerList }, toPlayerItem) => Array.from(playerList, toPlayerItem),
    [],
    [list, toPlayerItem],
  )
  const isLoading = useFacetMap(({ isLoading }) => isLoading, [], [list])
  // Null stands for a list that is still loading, so an empty list that has loaded is told apart
  // from one that has not arrived.
  const isComplete = useIsContentComplete(
    useFacetMap((list) => (list.isLoading ? null : list.playerList), [], [list]),
  )
  return (
    <VanillaScreenLayout
      title={title}
      screenAnalyticsId={screenAnalyticsId}
      gamepadAlias={`${listAlias}-route`}
      delegateByAlias={listAlias}
      isContentComplete={isComplete}
    >
      {() => (
        <Grid narrowBreakpointWidth={102}>
          <Grid.Row fullHeight>
            <Grid.Column wideSize={1} narrowSize={0} />
            <Grid.Column wideSize={10} narrowSize={8}>
              <FlatList
                gamepadAlias={listAlias}
                data={players}
                keyOf={playerKey}
                loading={isLoading}
                header={<Spacing size={2} />}
                footer={
                  <>
                    <InputLegend.Space />
                    <Spacing size={2} />
                  </>
                }
                renderItem={(row) => (
                  <PlayerRow
                    {...row}
                    listAlias={listAlias}
                    profileEntryPoint={profileEntryPoint}
                    screenAnalyticsId={screenAnalyticsId}
                  />
                )}
              />
            </Grid.Column>
          </Grid.Row>
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}

interface PlayerRowProps
  extends
    FlatListItem<PlayerItem>,
    Pick<PlayerListScreenProps, 'listAlias' | 'profileEntryPoint' | 'screenAnalyticsId'> {}

/**
 * With the list name "profile-friends-list", the row at index 2 is named
 * "profile-friends-list-item-2". The name follows the index facet, so it changes along with the
 * row's position.
 */
const PlayerRow = ({
  itemFacet,
  indexFacet,
  listLengthFacet,
  listAlias,
  ...props
}: PlayerRowProps) => (
  <PlayerListItem
    item={itemFacet}
    index={indexFacet}
    listLength={listLengthFacet}
    gamepadAlias={useFacetMap((index) => `${listAlias}-item-${index}`, [listAlias], [indexFacet])}
    profileEntryPoint={props.profileEntryPoint}
    screenAnalyticsId={props.screenAnalyticsId}
  />
)
