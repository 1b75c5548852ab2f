/*
 * Shows the four difficulties, as a list in a narrow window and as cards in a wider one, and
 * creates a survival world from the one chosen. Both layouts walk the same choices table and
 * render Choice, which is told by a prop what component to draw. DifficultyRoute holds the guard
 * from useChooseOnce and hands it down; a Choice makes its own create function and runs it through
 * that shared guard.
 */
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { Grid } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Mount } from '@pallix/vessa'
import { DifficultyEnum, GameMode } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import type { ComponentType } from 'react'
import easy from '../../images/quickCreation/easy.png'
import hard from '../../images/quickCreation/hard.png'
import normal from '../../images/quickCreation/normal.png'
import peaceful from '../../images/quickCreation/peaceful.png'
import { DifficultyCard } from './cards'
import type { ChoiceProps } from './choice'
import { DifficultyListItem } from './DifficultyListItem'
import { QuickWorldCreationErrorModal } from './QuickWorldCreationErrorModal'
import { useChooseOnce } from './useChooseOnce'
import { useQuickCreateWorldWithPrerequisites } from './useQuickCreateWorld'

/**
 * The Easy entry, the layout and the scroll view must agree on this alias, or the initial focus
 * would point at nothing.
 */
const DIFFICULTY_EASY_CARD_ALIAS = 'quick-world-creation-route-difficulty/easy'

/** Up to this width in rem, the choices stand below each other. */
const LIST_WIDTH = 48

const { PEACEFUL, EASY, NORMAL, HARD } = DifficultyEnum
/**
 * The order here is the order on the screen and in the narrated position. Titles and descriptions
 * are translation keys that Choice resolves, so they must exist under
 * QuickWorldCreationRoute.Difficulty.
 */
const choices = [
  {
    difficulty: PEACEFUL,
    image: peaceful,
    title: '.peacefulTitle',
    description: '.peacefulDescription',
  },
  {
    difficulty: EASY,
    image: easy,
    title: '.easyTitle',
    description: '.easyDescription',
    gamepadAlias: DIFFICULTY_EASY_CARD_ALIAS,
  },
  { difficulty: NORMAL, image: normal, title: '.normalTitle', description: '.normalDescription' },
  { difficulty: HARD, image: hard, title: '.hardTitle', description: '.hardDescription' },
]

/** The second choice of those who want to survive: how hard that is. */
export function DifficultyRoute() {
  const { t } = useLocalization('QuickWorldCreationRoute.Difficulty')
  // Two Mounts read this facet with opposite conditions, so one layout is there at a time and the
  // Easy alias is not present twice.
  const isNarrow = useIsWindowNarrowFacet(LIST_WIDTH)
  // Called here and not in Choice: a guard for each difficulty would not stop a second one from
  // being chosen after the first.
  const { chooseOnce, back } = useChooseOnce()
  return (
    <VanillaScreenLayout
      title={t('.title')}
      onBack={back}
      gamepadAlias="quick-world-creation-route-difficulty"
      delegateByAlias={DIFFICULTY_EASY_CARD_ALIAS}
    >
      {() => (
        <>
          <RenderTrackingEvent type="contentful" renderingCompleted />
          <RenderTrackingEvent type="meaningful" renderingCompleted />
          <QuickWorldCreationErrorModal />
          <ScrollView delegateFocusByAlias={DIFFICULTY_EASY_CARD_ALIAS} delegateFocusFromMemory>
            <Grid nonFullScreen centerContentVertically>
              <Grid.Row>
                <Mount when={isNarrow}>
                  <Grid.Column wideSize={12} narrowSize={8}>
                    {choices.map((_, index) => (
                      <Choice
                        key={index}
                        index={index}
                        Component={DifficultyListItem}
                        chooseOnce={chooseOnce}
                      />
                    ))}
                  </Grid.Column>
                </Mount>
                <Mount when={isNarrow} condition={false}>
                  {choices.map((_, index) => (
                    <Grid.Column key={index} wideSize={3} narrowSize={2}>
                      <Choice index={index} Component={DifficultyCard} chooseOnce={chooseOnce} />
                    </Grid.Column>
                  ))}
                </Mount>
              </Grid.Row>
            </Grid>
          </ScrollView>
        </>
      )}
    </VanillaScreenLayout>
  )
}

interface DifficultyChoiceProps extends Pick<ReturnType<typeof useChooseOnce>, 'chooseOnce'> {
  index: number
  Component: ComponentType<ChoiceProps>
}

/**
 * A component of its own, so that each difficulty can call the creation hook for itself without
 * hooks being called inside the map callbacks.
 */
function Choice({ index, Component, chooseOnce }: DifficultyChoiceProps) {
  const { t } = useLocalization('QuickWorldCreationRoute.Difficulty')
  // Difficulty is taken out because the drawing component has no such prop; what remains is the
  // image and, for Easy, the alias. The index counts from 0 and the narrated place from 1: Normal
  // has index 2 and is announced as 3 of 4.
  const { difficulty, title, description, ...choice } = choices[index]
  const create = useQuickCreateWorldWithPrerequisites(GameMode.SURVIVAL, difficulty)
  return (
    <Component
      {...choice}
      title={t(title)}
      description={t(description)}
      inputLegend={t('.createInputLegend')}
      groupIndex={index + 1}
      groupSize={choices.length}
      onClick={() => chooseOnce(create)}
    />
  )
}
