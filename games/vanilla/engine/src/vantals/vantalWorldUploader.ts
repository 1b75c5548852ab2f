import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'

/** Puts a local world onto a hosted server. */
export interface VantalWorldUploaderFacet {
  uploadWorldToVantal(worldId: string): void
  uploadWorldToVantalTaskState: FacetTaskState
  uploadWorldToVantalError?: UploadToVantalsError | null
  /** The server that has received the world. Read it before the state is cleared. */
  uploadedVantalWorldId: number
  clearUploadWorldToVantalTaskState(): void

  /** The game waits for `setPreviewVantalForUpload`. */
  choosePreviewVantal: boolean
  setPreviewVantalForUpload(vantalId: string): void
}

export enum UploadToVantalsError {
  ActionAlreadyInProgress = 0,
  CannotSaveWorld = 1,
  InvalidWorldId = 2,
  Generic = 3,
  TooManyVantals = 4,
  InvalidVantalName = 5,
  InvalidResponse = 6,
  CrossPlatformRestricted = 7,
  UnknownError = 8,
}

/** The game spells it with a capital V. */
export const VANTAL_WORLD_UPLOADER_FACET = 'vanilla.VantalWorldUploaderFacet'
export const vantalWorldUploaderFacet = sharedFacet<VantalWorldUploaderFacet>(
  VANTAL_WORLD_UPLOADER_FACET,
)
