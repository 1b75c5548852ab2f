/*
 * Offers survival and creative as the first step towards a new world. Survival leads on to the
 * difficulty screen, while creative goes straight to creation with normal difficulty. Both cards
 * and the way back use the same guard from useChooseOnce, so they exclude each other. The route
 * also decides how long a world that failed to start may be taken up again: until the route
 * unmounts.
 */
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouterAPI } from '@pallix/router'
import { Grid } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { DifficultyEnum, GameMode } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import creative from '../../images/quickCreation/creative.png'
import survival from '../../images/quickCreation/survival.png'
import { ModeCard } from './cards'
import { QuickWorldCreationErrorModal } from './QuickWorldCreationErrorModal'
import { useChooseOnce } from './useChooseOnce'
import {
  useForgetUnstartedWorld,
  useQuickCreateWorldWithPrerequisites,
} from './useQuickCreateWorld'

/**
 * Set on the survival card and named by both the layout and the scroll view, which is how the
 * focus begins on that card.
 */
const MODE_SURVIVAL_CARD_ALIAS = 'quick-world-creation-route-mode/survival'

/** The first choice: to survive or to build. */
export function ModeRoute() {
  const { t } = useLocalization('QuickWorldCreationRoute.Mode')
  const { push } = useRouterAPI()
  // Creative skips the difficulty screen, so its difficulty has to be settled here. The function
  // does not always create at once: when the touch control screen is due, it pushes that route,
  // with this mode and difficulty in the path.
  const createCreativeWorld = useQuickCreateWorldWithPrerequisites(
    GameMode.CREATIVE,
    DifficultyEnum.NORMAL,
  )
  // Works on unmount, not on mount, since the effect does nothing but return its cleanup. With the
  // id gone, the next choice no longer matches the editor's current world and adds a new one
  // instead of overwriting it.
  useForgetUnstartedWorld()
  // The layout has to get this back and not the router's goBack: it goes back and then uses up the
  // guard with an empty action, so a card clicked while the screen leaves starts nothing.
  const { chooseOnce, back } = useChooseOnce()
  return (
    <VanillaScreenLayout
      title={t('.title')}
      onBack={back}
      gamepadAlias="quick-world-creation-route-mode"
      delegateByAlias={MODE_SURVIVAL_CARD_ALIAS}
    >
      {() => (
        <>
          <RenderTrackingEvent type="contentful" renderingCompleted />
          <RenderTrackingEvent type="meaningful" renderingCompleted />
          <QuickWorldCreationErrorModal />
          <ScrollView delegateFocusByAlias={MODE_SURVIVAL_CARD_ALIAS} delegateFocusFromMemory>
            <Grid maxWidth={96} centerContentVertically>
              <Grid.Row>
                <Grid.Column wideSize={1} narrowSize={0} />
                <Grid.Column wideSize={5} narrowSize={4}>
                  <ModeCard
                    image={survival}
                    title={t('.survivalTitle')}
                    description={t('.survivalDescription')}
                    inputLegend={t('.survivalInputLegend')}
                    gamepadAlias={MODE_SURVIVAL_CARD_ALIAS}
                    groupIndex={1}
                    groupSize={2}
                    onClick={() =>
                      chooseOnce(() => push('/quick-create-new-world/survival/difficulty'), false)
                    }
                  />
                </Grid.Column>
                <Grid.Column wideSize={5} narrowSize={4}>
                  <ModeCard
                    image={creative}
                    title={t('.creativeTitle')}
                    description={t('.creativeDescription')}
                    inputLegend={t('.creativeInputLegend')}
                    groupIndex={2}
                    groupSize={2}
                    onClick={() => chooseOnce(createCreativeWorld)}
                  />
                </Grid.Column>
              </Grid.Row>
            </Grid>
          </ScrollView>
        </>
      )}
    </VanillaScreenLayout>
  )
}
