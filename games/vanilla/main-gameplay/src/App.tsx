import { Application, Route } from '@pallix/engine'
import { ErrorModal, RouteInstantTransition } from '@pallix/ui'
import { FurnaceRoute, HudRoute } from '@vanilla/gameplay/gameplay'
import { vanillaCollection } from '@vanilla/tokens'
import { ResourcePackOverridesProvider } from './resourcePackOverrides'
import { BedtimeRoute } from './routes/BedtimeRoute'
import { DeathRoute } from './routes/DeathRoute'

/** The page over a running world, which shows through wherever a screen draws nothing. */
export function App() {
  return (
    <Application
      scalingMode="legacy"
      defaultRoute="/gameplay/death"
      errorComponent={ErrorModal}
      semanticCollection={vanillaCollection}
      wrapperComponent={ResourcePackOverridesProvider}
    >
      {/* Nobody knows when a player dies, so this screen stands ready all the time. */}
      <Route
        route="/gameplay/death"
        component={DeathRoute}
        transitionComponent={RouteInstantTransition}
        alwaysMounted
      />
      <Route
        route="/gameplay/bedtime"
        component={BedtimeRoute}
        transitionComponent={RouteInstantTransition}
      />
      <Route
        route="/gameplay/furnace"
        component={FurnaceRoute}
        transitionComponent={RouteInstantTransition}
      />
      <Route
        route="/gameplay/hud"
        component={HudRoute}
        transitionComponent={RouteInstantTransition}
      />
    </Application>
  )
}
