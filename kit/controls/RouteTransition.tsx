/*
 * Switches between a list of forty rows and a detail screen, both with the same sliding
 * transition. Pressing a row pushes a path that ends in its number; the router matches that last
 * segment as a parameter, and the detail screen reads it back to build its title. Nothing is
 * handed from the list to the detail screen except through the path.
 */
import {
  GlassPane,
  Grid,
  ListItem,
  NavigationBarLayout,
  RouteSlideTransition,
  Typography,
} from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Route, Switch, useRouteParams, useRouterAPI } from '@pallix/router'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap } from '@pallix/vessa'

/**
 * Both routes and the push in the list build on this constant, so a change here keeps them
 * matching.
 */
const PATH = '/kit/RouteTransition'

/** A list, and a screen for each of its rows: they slide, unless the player has switched that off. */
export default function RouteTransitions() {
  return (
    <Switch>
      <Route route={PATH} component={List} transitionComponent={RouteSlideTransition} />
      <Route
        route={`${PATH}/:screen`}
        component={Detail}
        transitionComponent={RouteSlideTransition}
      />
    </Switch>
  )
}

function List() {
  // Row numbers start at 1 while the index starts at 0, so the first row, index 0, pushes the path
  // that ends in /1.
  const { push } = useRouterAPI()
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias="rows"
        delegateFocusFromMemory
        center={<Typography type="header5A">Rows</Typography>}
      >
        <Grid>
          <Spacing size={4} />
          <Grid.Row fullHeight>
            <Grid.Column wideSize={12} narrowSize={8}>
              <ScrollView delegateFocusFromMemory>
                {Array.from({ length: 40 }, (_, index) => (
                  <ListItem key={index}>
                    <ListItem.Action
                      onClick={() => push(`${PATH}/${index + 1}`)}
                      inputLegend="Open"
                      narrationText={`Row ${index + 1}`}
                    >
                      <ListItem.Main>
                        <Typography type="body">{`Row ${index + 1}`}</Typography>
                      </ListItem.Main>
                    </ListItem.Action>
                  </ListItem>
                ))}
              </ScrollView>
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

function Detail() {
  const { goBack } = useRouterAPI()
  // The name screen has to equal the :screen segment of the route, since the type argument alone
  // does not check it. For the third row the title becomes “Screen of row 3”, and it fills both
  // the bar and the row in the middle.
  const title = useFacetMap(
    ({ screen }) => `Screen of row ${screen}`,
    [],
    [useRouteParams<{ screen: string }>()],
  )
  return (
    <GlassPane>
      <NavigationBarLayout
        onBackButton={goBack}
        gamepadAlias="detail"
        center={<Typography type="header5A">{title}</Typography>}
      >
        <Grid centerContentVertically>
          <ListItem isFocusable narrationText="Nothing to press here">
            <ListItem.Main>
              <Typography type="body">{title}</Typography>
            </ListItem.Main>
          </ListItem>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}
