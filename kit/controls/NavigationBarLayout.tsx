/*
 * Fills a NavigationBarLayout with something in each place used here: buttons and a title in the
 * bar, a sidebar on either side, a footer, and a scrolling column of twelve panels as content.
 * Whether a sidebar is collapsed is kept here and not in the layout, which gets the current value
 * and a function to turn it. The back button leaves through the router.
 */
import { Button, GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Panel, ScrollView } from '@pallix/ui-internal'
import { useRouterAPI } from '@pallix/router'
import { Spacing } from '@pallix/ui-primitive'
import { useState } from 'react'

/** A whole screen with all that its frame can hold. */
export default function NavigationBarLayouts() {
  const { goBack } = useRouterAPI()
  // Both sidebars start collapsed, and each has its own state, so opening one leaves the other as
  // it was. These are plain booleans, so the toggle functions negate the value of the render that
  // made them.
  const [isLeftCollapsed, setIsLeftCollapsed] = useState(true)
  const [isRightCollapsed, setIsRightCollapsed] = useState(true)
  return (
    <GlassPane>
      <NavigationBarLayout
        gamepadAlias="screen"
        narrationText="A screen"
        onBackButton={goBack}
        backButtonHint="To the list"
        left={<NavigationBarLayout.DeleteButton />}
        center={<Typography type="header5A">A screen with all its parts</Typography>}
        right={
          <>
            <NavigationBarLayout.DebugButton />
            <NavigationBarLayout.Divider />
            <NavigationBarLayout.FriendsButton friendsOnline={3} displayAmountOfOnlineFriends />
          </>
        }
        leftSidebar={<SideBar name="Places" />}
        collapsedLeftSidebar={isLeftCollapsed}
        onToggleCollapsedLeftSidebar={() => setIsLeftCollapsed(!isLeftCollapsed)}
        rightSidebar={<SideBar name="Filters" />}
        collapsedRightSidebar={isRightCollapsed}
        onToggleCollapsedRightSidebar={() => setIsRightCollapsed(!isRightCollapsed)}
        footer={
          <>
            <Panel>
              <Button variant="primary">In the footer</Button>
            </Panel>
            <InputLegend.Space />
          </>
        }
      >
        <Grid>
          <Spacing size={4} />
          <Grid.Row fullHeight>
            <Grid.Column wideSize={12} narrowSize={8}>
              <ScrollView>
                {Array.from({ length: 12 }, (_, index) => (
                  <Panel key={index} border onClick={() => {}} narrationText={`Part ${index + 1}`}>
                    <Typography type="body">{`Part ${index + 1}`}</Typography>
                  </Panel>
                ))}
              </ScrollView>
            </Grid.Column>
          </Grid.Row>
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/**
 * Serves as content for both sides, with just the heading differing. Its two buttons have no
 * handlers.
 */
function SideBar({ name }: { name: string }) {
  return (
    <Panel>
      <Typography type="body">{name}</Typography>
      <Spacing size={4} />
      <Button>First</Button>
      <Spacing size={2} />
      <Button>Second</Button>
    </Panel>
  )
}
