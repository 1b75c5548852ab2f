/*
 * Shows the list, summary, details and rewards of achievements side by side with fixed sample
 * data. The rows come from the `achievements` array, while the details and rewards further down
 * have their values written in place. Pressing a row or a reward stores its name in one shared
 * state, and the line at the top repeats it, which shows that the press has arrived.
 */
import { Grid, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, useFacetMap, useFacetState } from '@pallix/vessa'
import type { Achievement } from '@vanilla/engine'
import {
  AchievementDetails,
  AchievementListItem,
  AchievementReward,
  AchievementsSummary,
} from '@vanilla/ui'
import { Ground } from '../Ground'
import scene from './images/scene.png'

/**
 * Starts from a locked achievement without progress or reward, so that a sample has to name only
 * what differs. `details` is spread last and therefore wins: `{ plimbit: 0 }` replaces the 10, and
 * the other fields stay.
 */
const achievement = (details: Partial<Achievement>): Achievement => ({
  id: '',
  name: 'First Night',
  description: 'See the sun again',
  isLocked: true,
  progress: 0,
  progressTarget: 10,
  dateUnlocked: 0,
  suggestedOrder: 0,
  plimbit: 10,
  hasReward: false,
  rewardId: '',
  isRewardOwned: false,
  ...details,
})

/**
 * The samples run from plain to extreme: no progress, half way, a reward without points, and an
 * unlocked one whose texts are long enough to test the layout. Names must differ, because they
 * serve as React keys and as the text after "Opened". Progress stays between 0 and 1 beside a
 * target of 10, so the unlocked one has 1 and not 10.
 */
const achievements = [
  achievement({}),
  achievement({ name: 'Half a Shepherd', description: 'Gather ten sheep', progress: 0.5 }),
  achievement({ name: 'Dragon Tamer', plimbit: 0, hasReward: true }),
  achievement({
    name: 'The Longest Name That Anybody Ever Gave to an Achievement',
    description: 'Read it to the end, and then tell everybody what it was that you have read',
    isLocked: false,
    progress: 1,
    plimbit: 50,
    hasReward: true,
  }),
]
/**
 * The array does not change after loading, so one static facet, here with the value 4, serves all
 * rows as their list length.
 */
const count = createStaticFacet(achievements.length)

/** Everything that shows achievements; rewards in the rows need `flag:vanilla.achievementsReward`. */
export default function Achievements() {
  // Holds only the last thing pressed; "nothing" stands there until the first press.
  const [opened, setOpened] = useFacetState('nothing')
  return (
    <Ground>
      <ScrollView>
        <Grid nonFullScreen>
          <Typography type="body">
            {useFacetMap((name) => `Opened: ${name}`, [], [opened])}
          </Typography>
          <Spacing size={2} />
          <Grid.Row>
            <Grid.Column wideSize={4} narrowSize={8}>
              <AchievementsSummary
                inProgress={3}
                achievementsUnlocked={11}
                achievementsTotal={20}
                rewardsUnlocked={2}
                rewardsTotal={5}
                plimbit={340}
                plimbitTotal={1000}
                hoursPlayed={128}
                gamepadIndex={0}
              />
              <Spacing size={4} />
              <AchievementsSummary.Loading loading />
            </Grid.Column>
            <Grid.Column wideSize={8} narrowSize={8}>
              {achievements.map((item, index) => (
                <AchievementListItem
                  key={item.name}
                  item={createStaticFacet(item)}
                  index={index}
                  listLength={count}
                  onClick={() => setOpened(item.name)}
                />
              ))}
            </Grid.Column>
          </Grid.Row>
          <Spacing size={4} />
          <Grid.Row>
            <Grid.Column wideSize={4} narrowSize={8}>
              <AchievementDetails
                title="Half a Shepherd"
                description="Gather ten sheep"
                isLocked
                progress={0.3}
                progressTarget={10}
                plimbit={20}
                completedOnAnotherPlatform
              />
              <Spacing size={4} />
            </Grid.Column>
            <Grid.Column wideSize={4} narrowSize={8}>
              <AchievementDetails
                title="First Night"
                description="See the sun again"
                dateUnlocked={1_700_000_000}
                plimbit={10}
                progress={1}
              />
              <Spacing size={4} />
            </Grid.Column>
          </Grid.Row>
          <Grid.Row>
            <Grid.Column wideSize={3} narrowSize={4}>
              <AchievementReward
                title="Shepherd’s Cape"
                isOwned={false}
                onClickView={() => setOpened('the cape')}
              />
            </Grid.Column>
            <Grid.Column wideSize={3} narrowSize={4}>
              <AchievementReward
                title="Night Hat"
                isOwned
                image={scene}
                onClickView={() => setOpened('the hat')}
              />
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </ScrollView>
    </Ground>
  )
}
