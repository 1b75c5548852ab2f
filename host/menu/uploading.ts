/*
 * Registers the facet through which the menu uploads a world to a hosted server, and runs that
 * upload as a timed task. A preview build first raises a flag that asks for a server, and the
 * upload begins once the chosen id comes back; other builds start at once with a server from the
 * shared list. Both ways end in the same helper, which leaves either the server's id or an error
 * on the facet.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  UploadToVantalsError,
  VANTAL_WORLD_UPLOADER_FACET,
  type BuildSettingsFacet,
  type VantalWorldUploaderFacet,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { isLost, runTask } from '../tasks'
import type { vantals } from './vantals'

const { IDLE, RUNNING } = FacetTaskState

/** Puts worlds onto hosted servers. Preview builds have the player choose one first. */
export function uploading(
  game: Game,
  history: History,
  build: BuildSettingsFacet,
  { list }: ReturnType<typeof vantals>,
) {
  // It names uploader before that is declared, which works because nothing calls it until the
  // facet exists.
  const upload = (vantalId: number) =>
    runTask('uploadWorldToVantal', uploader, 'uploadWorldToVantalTaskState', {
      time: 2000,
      done: () => (uploader.uploadedVantalWorldId = vantalId),
      failed: (error = UploadToVantalsError.UnknownError) =>
        (uploader.uploadWorldToVantalError = error),
    })

  const uploader = game.facet<VantalWorldUploaderFacet>(VANTAL_WORLD_UPLOADER_FACET, {
    uploadWorldToVantalTaskState: IDLE,
    uploadWorldToVantalError: null,
    uploadedVantalWorldId: 0,
    uploadWorldToVantal() {
      const own = list.vantals?.find(({ isOwner }) => isOwner)
      // The first owned entry wins: in the list as it begins that is 4102, as 4103 before it has
      // another owner. With no owned entry the id is 0.
      if (!build.isPreviewBuild) return upload(own?.world.id ?? 0)
      this.uploadWorldToVantalTaskState = RUNNING
      this.choosePreviewVantal = true
    },
    clearUploadWorldToVantalTaskState() {
      this.uploadWorldToVantalTaskState = IDLE
      this.uploadWorldToVantalError = null
      this.choosePreviewVantal = false
    },
    choosePreviewVantal: false,
    setPreviewVantalForUpload(vantalId) {
      game.record('upload-world', { vantalId })
      this.choosePreviewVantal = false
      // By now the chooser is closed, but the state is still RUNNING from uploadWorldToVantal.
      if (isLost('setPreviewVantalForUpload')) return
      // The world's own screen shows how the upload goes.
      const isEditing = history.list.map(({ pathname }) => pathname.startsWith('/edit-world/'))
      // With four entries and the last edit screen at index 1, this is 1 + 1 - 4 = -2: two steps
      // back.
      history.go(isEditing.lastIndexOf(true) + 1 - history.length)
      upload(Number(vantalId))
    },
  })
  return uploader
}
