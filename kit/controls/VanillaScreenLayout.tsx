/*
 * Shows two screen frames as two routes with a slide between them. The first screen pushes the
 * path of the question, and both answers there go back in the history. Title and spinner are held
 * in facets of the first screen, so its buttons can change them while it is open.
 */
import { Route, Switch, useRouterAPI } from '@pallix/router'
import { Button, Grid, RouteSlideTransition, Typography } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetState } from '@pallix/vessa'
import {
  DesignPreview,
  MinimalistDesignPreview,
  ProgressSpinnerModal,
  TransientScreenLayout,
  VanillaScreenLayout,
} from '@vanilla/ui'

/**
 * The route of the first screen and the prefix of the second. The button builds its target from it
 * as well, so route and link cannot drift apart.
 */
const PATH = '/kit/VanillaScreenLayout'

/** The frames of the menu's screens: the usual one, and that of a question. */
export default function VanillaScreenLayouts() {
  return (
    <Switch>
      <Route route={PATH} component={Screen} transitionComponent={RouteSlideTransition} />
      <Route
        route={`${PATH}/question`}
        component={Question}
        transitionComponent={RouteSlideTransition}
      />
    </Switch>
  )
}

function Screen() {
  // Pushing adds a history entry, which is what `goBack` in `Question` returns to.
  const { push } = useRouterAPI()
  // `isVisible` drives the `Mount` below, so the spinner exists only while it is shown, and `hide`
  // is handed to it as `onClose`.
  const { isVisible, show, hide } = ProgressSpinnerModal.useModal()
  // Passed to the layout as a facet, so the Rename button changes the heading from 'Worlds' to 'My
  // own worlds' in place.
  const [title, setTitle] = useFacetState('Worlds')
  return (
    <VanillaScreenLayout title={title} friendsDrawer screenAnalyticsId="Kit">
      {() => (
        <Grid>
          <Spacing size={2} />
          <Grid.Row>
            <Grid.Column wideSize={8} narrowSize={8}>
              <DesignPreview tab="all" />
              <Spacing size={2} />
              <Button onClick={() => push(`${PATH}/question`)} inputLegend="Open">
                Ask something
              </Button>
              <Button onClick={show} inputLegend="Wait">
                Wait for the game
              </Button>
              <Button onClick={() => setTitle('My own worlds')} inputLegend="Rename">
                Another title
              </Button>
            </Grid.Column>
            <Grid.Column wideSize={4} narrowSize={8}>
              <MinimalistDesignPreview tab="friends" />
            </Grid.Column>
          </Grid.Row>
          <Mount when={isVisible}>
            <ProgressSpinnerModal.Component onClose={hide} />
          </Mount>
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}

function Question() {
  // Back and Proceed both call this, as nothing hangs on the answer. The alias `proceed` ties the
  // scroll view's focus to the primary button, so the two strings must stay equal.
  const { goBack } = useRouterAPI()
  return (
    <TransientScreenLayout.Root title="Before you play">
      <ScrollView delegateFocusByAlias="proceed">
        <TransientScreenLayout.Body>
          <Typography type="header4A">Playing with others</Typography>
          <Spacing size={3} />
          <Typography type="paragraphs">
            Other players can talk to you and change what you have built. Do you want to go on?
          </Typography>
        </TransientScreenLayout.Body>
        <TransientScreenLayout.Footer>
          <Button horizontal onClick={goBack} inputLegend="Back">
            Back
          </Button>
          <Spacing size={2} />
          <Button
            horizontal
            variant="primary"
            gamepadAlias="proceed"
            onClick={goBack}
            inputLegend="Select"
          >
            Proceed
          </Button>
        </TransientScreenLayout.Footer>
      </ScrollView>
    </TransientScreenLayout.Root>
  )
}
