/*
 * Builds a side menu with a button, a list of settings, a divider and a list of servers, next to a
 * panel that prints the current choice. One facet holds the chosen name for both lists; each row
 * compares its own name with it to know whether it is selected, and sends its value back through
 * the same setter. A second facet puts the menu in its loading state after the button in the panel
 * is pressed.
 */
import { GlassPane, Grid, SideMenu, Button, Typography, type SideMenuItemProps } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { IconClock, IconSettings } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { createStaticFacet, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'

/**
 * The servers' list below starts its gamepad index at 4, the length of this array; with one more
 * setting that number has to become 5.
 */
const settings = createStaticFacet(['General', 'Advanced', 'Multiplayer', 'Cheats'])
/**
 * The message is derived from the name, so Copper Hill gets “Welcome to Copper Hill, where it
 * never rains”. These names share one choice with the settings and must differ from them, or two
 * rows would be selected together.
 */
const servers = createStaticFacet(
  ['Mossy Vale', 'Lantern Bay', 'The Long Road to the Far Shore', 'Copper Hill'].map((name) => ({
    name,
    message: `Welcome to ${name}, where it never rains`,
  })),
)

/** A menu with all that it can hold, beside what it chooses. */
export default function SideMenus() {
  const [chosen, setChosen] = useFacetState('General')
  const [isLoading, setIsLoading] = useFacetState(false)
  return (
    <GlassPane>
      <Grid>
        <Grid.Row fullHeight>
          <Grid.Column wideSize={4} narrowSize={3}>
            <SideMenu
              gamepadAlias="menu"
              narrationPrefix="World settings"
              footer="Version 1"
              loading={isLoading}
            >
              <SideMenu.Item>
                <Button variant="primary" inputLegend="Play">
                  Play
                </Button>
                <Spacing size={4} />
              </SideMenu.Item>
              <SideMenu.ItemList
                items={settings}
                renderItem={({ item }) => (
                  <Setting name={item} chosen={chosen} onChoose={setChosen} />
                )}
              />
              <SideMenu.Divider label="Servers" />
              <SideMenu.ItemList
                items={servers}
                initialGamepadIndex={4}
                renderItem={(props) => <Server {...props} chosen={chosen} onChoose={setChosen} />}
              />
            </SideMenu>
          </Grid.Column>
          <Grid.Column wideSize={8} narrowSize={5}>
            <Spacing size={2} />
            <Panel border>
              <Typography type="header5A">{chosen}</Typography>
              <Spacing size={4} />
              <Button
                linebreak
                inputLegend="Load"
                onClick={() => {
                  // Loading starts at once, and the timer ends it 2000 milliseconds later; nothing
                  // is really fetched.
                  setIsLoading(true)
                  setTimeout(() => setIsLoading(false), 2000)
                }}
              >
                Load the menu again
              </Button>
            </Panel>
          </Grid.Column>
        </Grid.Row>
      </Grid>
    </GlassPane>
  )
}

/**
 * Shared by both kinds of row: the choice comes in as a facet and goes out as a plain string.
 */
interface ChoiceProps {
  chosen: Facet<string>
  onChoose: (name: string) => void
}

function Setting({ name, chosen, onChoose }: ChoiceProps & { name: Facet<string> }) {
  // Name and choice are both facets, so selected follows either of them: with Cheats chosen, it is
  // true for Cheats and false for General.
  return (
    <SideMenu.ListItem
      value={name}
      selected={useFacetMap((name, chosen) => name === chosen, [], [name, chosen])}
      onSelect={onChoose}
      narrationText={name}
      inputLegend="Select"
    >
      <SideMenu.ItemCell>
        <IconSettings />
      </SideMenu.ItemCell>
      <SideMenu.ItemName>{name}</SideMenu.ItemName>
    </SideMenu.ListItem>
  )
}

function Server({
  item,
  chosen,
  onChoose,
}: ChoiceProps & SideMenuItemProps<{ name: string; message: string }>) {
  const { dimmer } = useSemanticVariants()
  // Taken out once, because the row needs the name as its value, for the comparison, for narration
  // and as its text; the message is needed in one place and is mapped there.
  const name = useFacetMap(({ name }) => name, [], [item])
  return (
    <SideMenu.ListItem
      hasSubtitle
      value={name}
      selected={useFacetMap((name, chosen) => name === chosen, [], [name, chosen])}
      onSelect={onChoose}
      narrationText={name}
      narrationSuffix="Online"
      inputLegend="Select"
    >
      <SideMenu.ItemMain>
        <Typography type="body">
          <EllipsisPrimitive>{name}</EllipsisPrimitive>
        </Typography>
        <Typography type="captionShort" variant={dimmer}>
          <EllipsisPrimitive>{useFacetMap(({ message }) => message, [], [item])}</EllipsisPrimitive>
        </Typography>
      </SideMenu.ItemMain>
      <SideMenu.ItemCell margin="start">
        <IconClock />
      </SideMenu.ItemCell>
    </SideMenu.ListItem>
  )
}
