import { ScreenName, UITechStack } from '@vanilla/engine'
import { device } from './core/device'
import { input } from './core/input'
import { locale } from './core/locale'
import { router } from './core/router'
import { services } from './core/services'
import { telemetry } from './core/telemetry'
import { Game } from './game'
import { gameplay } from './gameplay'
import { menu } from './menu'
import { placeholder, type Offer } from './placeholder'
import { bringAbout } from './situations'
import { startAgainWhenBuilt } from './startAgain'
import './view'

/**
 * A stand-in for the game, so that a page runs in an ordinary browser. The address says how it starts:
 * `?at=/path` the history's first entry, `?late=300` answers that many milliseconds late,
 * `?locale=ar_SA` the language, `?situation=offline,console` what is going on.
 */
const address = new URLSearchParams(location.search)
const game = new Game(Number(address.get('late') ?? 0))

const history = router(game, address.get('at') ?? '/')
telemetry(game)

const theDevice = device(game)

const host = {
  game,
  log: game.log,
  history,
  input: input(game, theDevice.information),
  locale: locale(game, address.get('locale') ?? 'en_US'),
  reader: services(game),
  device: theDevice,
  ...gameplay(game, history),
  ...menu(game, history, theDevice.information),
  /** Brings a situation about by its name, while the page runs. */
  set: (name: string) => bringAbout(host, name),
}

export type Host = typeof host

/** Players who have gone back to the older design see the game's own screen. */
const olderScreen = (pathname: string) =>
  Object.values(ScreenName).find(
    (screen) =>
      pathname.startsWith(`${screen}/`) &&
      host.options.techStack.getTechStackForScreen(screen) !== UITechStack.PallixUI,
  )
const tryNewDesign = (screen: ScreenName) => ({
  label: 'Try the new design',
  act() {
    host.options.techStack.selectTechStackForScreen(screen, UITechStack.PallixUI)
    // The page has closed the world and opens it again on the way there.
    if (screen === ScreenName.EditWorldScreen) history.goBack()
  },
})
/** The game's own store, on the way from choosing a plan to paying for it. */
const buy = (plan: string) => ({
  label: 'Buy it',
  act: () => history.push(`/vantals-purchase-subscription/${plan}`, ''),
})
const offers: Record<string, Offer | undefined> = {
  '/sign-in': { label: 'Sign in', act: host.account.signInAndGoOn },
  '/vantals-create-screen': buy('core'),
  '/vantals-plus-pdp': buy('plus'),
}
placeholder(
  game,
  history,
  (pathname) => {
    const screen = olderScreen(pathname)
    return screen ? tryNewDesign(screen) : offers[pathname]
  },
  (pathname) => olderScreen(pathname) !== undefined,
)

// Pages lie over the game's own picture; where they draw nothing, it shows.
document.documentElement.style.background = '#24303c'
// A browser takes a finger's wide sweep for its own way back, and would leave the page.
document.documentElement.style.overscrollBehavior = 'none'

for (const name of address.get('situation')?.split(',') ?? []) host.set(name)

Object.assign(window, { engine: game.engine, host })

if (import.meta.env.DEV) startAgainWhenBuilt(history)
