/*
 * Builds the state of each menu area and returns it all as one object. It takes three steps
 * because some areas work on others: first come those that need no other area, then the world
 * editor, which is given the worlds and their packs, and last those that take finished areas as
 * arguments. The later ones receive the same objects that are returned here, not ones built a
 * second time.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { account } from './account'
import { achievements } from './achievements'
import { announcements } from './announcements'
import { creation } from './creation'
import { creationPacks } from './creationPacks'
import { debugSettings } from './debugSettings'
import { editor } from './editor'
import { inbox } from './inbox'
import { joining } from './joining'
import { options } from './options'
import { packs } from './packs'
import { people } from './people'
import { platform } from './platform'
import { previewVantal } from './previewVantal'
import { screenshots } from './screenshots'
import { seeds } from './seeds'
import { servers } from './servers'
import { starting } from './starting'
import { stories } from './stories'
import { subscriptions } from './subscriptions'
import { templates } from './templates'
import { uploading } from './uploading'
import { vantals } from './vantals'
import { worldOperations } from './worldOperations'
import { worlds } from './worlds'

/** What the game knows outside a running world: one line for each area. */
export const menu = (game: Game, history: History, device: DeviceInformationFacet) => {
  // These have to be complete before the calls below, which read `worlds`, `vantals`, `platform`
  // and others from here. An area that needs another one can't stand in this object, since `areas`
  // doesn't exist until all of it is built.
  const areas = {
    account: account(game, history),
    achievements: achievements(game),
    announcements: announcements(game),
    creationPacks: creationPacks(game, history),
    debugSettings: debugSettings(game),
    inbox: inbox(game),
    joining: joining(game, history),
    options: options(game, history),
    people: people(game, device),
    platform: platform(game),
    screenshots: screenshots(game),
    seeds: seeds(game),
    servers: servers(game),
    templates: templates(game),
    vantals: vantals(game),
    worldPacks: packs(game),
    worlds: worlds(game),
  }
  // Kept in a variable because it is used in two ways: the menu shows only its `state`, while
  // `worldOperations` gets the whole of it.
  const editedWorld = editor(game, device, areas.worlds, areas.worldPacks)
  // A name used below must not occur in `areas` too, or it would replace that area.
  return {
    ...areas,
    editor: editedWorld.state,
    creation: creation(
      game,
      history,
      device,
      areas.platform.build,
      areas.worlds,
      areas.creationPacks,
    ),
    previewVantal: previewVantal(game, areas.vantals),
    starting: starting(game, history, device, areas.worlds, areas.worldPacks),
    stories: stories(game, areas.screenshots),
    subscriptions: subscriptions(game, areas.vantals),
    uploading: uploading(game, history, areas.platform.build, areas.vantals),
    worldOperations: worldOperations(game, device, areas.worlds, editedWorld),
  }
}
