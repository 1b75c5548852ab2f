/*
 * Plays the making of a preview server from a subscription. The id has to be given first;
 * activating then runs a task of two seconds that moves the matching server from the unpaired ones
 * to the list. The result field tells which stage is shown, the task state whether it runs.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  CREATE_PREVIEW_VANTAL_FACET,
  CreatePreviewVantalFromSubscriptionResult,
  type CreatePreviewVantalFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'
import type { vantals } from './vantals'

/** Makes a server for previews from a subscription. */
export function previewVantal(game: Game, { list, unpaired }: ReturnType<typeof vantals>) {
  const { CreatingPreviewVantal, RetrievingCreatedPreviewVantal } =
    CreatePreviewVantalFromSubscriptionResult
  let subscription = ''
  let created = ''
  return game.facet<CreatePreviewVantalFacet>(CREATE_PREVIEW_VANTAL_FACET, {
    createPreviewVantalFromSubscriptionTaskState: FacetTaskState.IDLE,
    createPreviewVantalFromSubscriptionResult: CreatingPreviewVantal,
    createPreviewVantalFromSubscriptionId(id) {
      subscription = id
    },
    activateNewPreviewVantal(inWorldCreation) {
      game.record('create-preview-vantal', { subscription, inWorldCreation })
      // Put back before each run, since an earlier run leaves the later stage behind.
      this.createPreviewVantalFromSubscriptionResult = CreatingPreviewVantal
      runTask('activateNewPreviewVantal', this, 'createPreviewVantalFromSubscriptionTaskState', {
        time: 2000,
        progress: (part) => {
          // Changes the stage after half the time, about one second in.
          if (part > 0.5)
            this.createPreviewVantalFromSubscriptionResult = RetrievingCreatedPreviewVantal
        },
        done: () => {
          created = subscription
          // World ids are numbers and the subscription is a string, so 7 matches "7".
          const isCreated = ({ world }: { world: { id: number } }) => String(world.id) === created
          const server = unpaired.vantals?.find(isCreated)
          if (!server) return
          unpaired.vantals = unpaired.vantals?.filter((entry) => !isCreated(entry))
          // The new server goes first, and a list that has not loaded counts as empty.
          list.vantals = [server, ...(list.vantals ?? [])]
        },
      })
    },
    getCreatedPreviewVantalId: () => created,
    reset() {
      this.createPreviewVantalFromSubscriptionTaskState = FacetTaskState.IDLE
    },
  })
}
