/*
 * Sorts the experiments into titled sections by category and gives every section that has any to
 * its own DynamicSwitchList. The list, the number of sections and the all-off flag all derive from
 * experimentsData, so they follow it as the game changes it. The switches themselves and the
 * request for a first activation are handled further down, from the props passed here.
 */
import { filter } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { Map, useFacetMap, useFacetMemo } from '@pallix/vessa'
import { ExperimentalFeatureCategory } from '@vanilla/engine'
import type { NoticeProps, WorldSettingsProps } from '../../props'
import { WorldSettingsTabContainer } from '../../WorldSettingsTabContainer'
import { useAreAllExperimentsOff } from './activationRequest'
import { DynamicSwitchList } from './DynamicSwitchList'

export type ExperimentalFeaturesTabProps = NoticeProps & Pick<WorldSettingsProps, 'experimentsData'>

/**
 * The order here is the order on the page. Titles and descriptions are keys within
 * CreateNewWorld.experimentalFeatures. An experiment whose category has no entry here ends up in
 * no section.
 */
const sections = [
  {
    category: ExperimentalFeatureCategory.GAMEPLAY,
    title: '.gameplayTitle',
    description: '.gameplayDescription',
  },
  {
    category: ExperimentalFeatureCategory.ADD_ON_CREATORS,
    title: '.addOnCreatorsTitle',
    description: '.addOnCreatorsDescription',
  },
  {
    category: ExperimentalFeatureCategory.INTERNAL_TESTS,
    title: '.internalTestsTitle',
    description: '.internalTestsDescription',
  },
]

/** What the game still tries out. It decides which experiments there are. */
export function ExperimentalFeaturesTab(props: ExperimentalFeaturesTabProps) {
  const { t } = useLocalization('CreateNewWorld.experimentalFeatures')
  const { t: tMenu } = useLocalization('CreateNewWorldSideMenu')
  const { experimentsData, isLockedTemplate, achievementsDisabledMessages } = props
  // Sections without experiments are dropped, so no bare title is left. With two gameplay
  // experiments, one internal test and none for add-on creators, there are two items, at index 0
  // and 1, and count is 2.
  const items = useFacetMemo(
    (experiments) =>
      sections
        .map(({ category, title, description }) => ({
          title: t(title),
          description: t(description),
          features: filter(experiments, (experiment) => experiment.category === category),
        }))
        .filter(({ features }) => features.length > 0),
    [t],
    [experimentsData],
  )
  const count = useFacetMap(({ length }) => length, [], [items])
  // Looks at all experiments and not at one section: a single enabled one makes this false for
  // every list.
  const areAllOff = useAreAllExperimentsOff(experimentsData)
  return (
    <WorldSettingsTabContainer
      {...props}
      narrationText={tMenu('.experimentalFeaturesTabLabel')}
      experimentsWarningEnabled
    >
      <Map array={items}>
        {(item, index) => (
          <DynamicSwitchList
            item={item}
            index={index}
            count={count}
            experimentsData={experimentsData}
            disabled={isLockedTemplate}
            achievementsDisabledMessages={achievementsDisabledMessages}
            areAllTogglesDisabled={areAllOff}
          />
        )}
      </Map>
    </WorldSettingsTabContainer>
  )
}
