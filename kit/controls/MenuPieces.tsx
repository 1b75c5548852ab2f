/*
 * Puts menu parts of the game on a page with a path of its own below PATH. The bare path shows a
 * single button, and a path with one more word shows the tabs. The router carries the choice of
 * tab, so no component keeps it as state. On the servers tab the chosen name lives in Servers and
 * goes down to each Entry, which reports a selection back through onChoose.
 */
import { Route, Switch, useRouterAPI } from '@pallix/router'
import { Button, GlassPane, Grid, RouteInstantTransition, SideMenu } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import { HeroItem } from '../../games/vanilla/main/src/components/HeroItem'
import { MenuItemLarge } from '../../games/vanilla/main/src/components/MenuItemLarge'
import { PromoListItem } from '../../games/vanilla/main/src/components/PromoListItem'
import { RowWrapper } from '../../games/vanilla/main/src/components/RowWrapper'
import friendsTab from '../../games/vanilla/main/src/images/play/UI_Menu_ServerTab.png'
import worldsTab from '../../games/vanilla/main/src/images/play/UI_Menu_WorldsTab.png'
import scene from './images/scene.png'

/**
 * The routes and the buttons that lead to them all build on this path, so they move together when
 * it changes.
 */
const PATH = '/kit/MenuPieces'

/** Two tabs: a list of servers, and a page that praises something. */
export default function MenuPieces() {
  return (
    <Switch>
      <Route route={`${PATH}/:tab`} component={Tabs} transitionComponent={RouteInstantTransition} />
      <Route route={PATH} component={Start} transitionComponent={RouteInstantTransition} />
    </Switch>
  )
}

/**
 * Uses push, so the start page stays in the history and going back from the tabs leads here.
 */
function Start() {
  const { push } = useRouterAPI()
  return (
    <Button onClick={() => push(`${PATH}/servers`)} inputLegend="Open">
      Open
    </Button>
  )
}

/**
 * The route names given to the two RowWrappers are the same words that TabButtons puts in the
 * path, and Start opens 'servers' by name. Renaming a tab means changing all of these.
 */
function Tabs() {
  return (
    <GlassPane>
      <Grid>
        <TabButtons />
        <RowWrapper route="servers" Component={Servers} wideSize={12} narrowSize={8} />
        <RowWrapper route="page" Component={Page} wideSize={8} narrowSize={8} />
      </Grid>
    </GlassPane>
  )
}

/**
 * Uses replace where Start uses push: changing tabs swaps the current history entry, so going back
 * does not step through each tab visited.
 */
function TabButtons() {
  const { replace } = useRouterAPI()
  return (
    <Grid.Row>
      {['servers', 'page'].map((tab) => (
        <Button key={tab} horizontal onClick={() => replace(`${PATH}/${tab}`)} inputLegend="Open">
          {tab}
        </Button>
      ))}
    </Grid.Row>
  )
}

const servers = createStaticFacet([
  { name: 'Mossy Vale', message: 'It never rains here', image: worldsTab },
  { name: 'The Long Road to the Far Shore, and Back', message: 'Bring a boat', image: friendsTab },
  { name: 'Copper Hill', message: '', image: '' },
])
type Server = { name: string; message: string; image: string }

function Servers() {
  // Has to be one of the names in servers for an entry to be selected at the start.
  const [chosen, setChosen] = useFacetState('Mossy Vale')
  return (
    <SideMenu>
      <SideMenu.ItemList
        items={servers}
        renderItem={({ item }) => <Entry server={item} chosen={chosen} onChoose={setChosen} />}
      />
    </SideMenu>
  )
}

interface EntryProps {
  server: Facet<Server>
  chosen: Facet<string>
  onChoose: (name: string) => void
}

/**
 * The server arrives as a facet, so its fields cannot be read directly and each is mapped to a
 * facet of its own. Selection compares names: two servers with the same name would both appear
 * selected.
 */
function Entry({ server, chosen, onChoose }: EntryProps) {
  const name = useFacetMap(({ name }) => name, [], [server])
  return (
    <MenuItemLarge
      label={name}
      value={name}
      image={useFacetMap(({ image }) => image, [], [server])}
      subtitle={useFacetMap(({ message }) => message, [], [server])}
      selected={useFacetMap((name, chosen) => name === chosen, [], [name, chosen])}
      onSelect={onChoose}
      inputLegend="Select"
    />
  )
}

const text = 'Your friends can play in your world while you are away, as often as they like.'

function Page() {
  return (
    <ScrollView>
      <HeroItem header="New" title="A world that never closes" text={text} image={scene} />
      <Spacing size={4} />
      {['Always open', 'Safe'].map((title, index) => (
        <PromoListItem
          key={title}
          title={title}
          text={text}
          image={scene}
          index={index}
          maxIndex={2}
        />
      ))}
    </ScrollView>
  )
}
