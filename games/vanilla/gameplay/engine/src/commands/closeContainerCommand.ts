import { useCommands } from '@pallix/cqrs'

export interface CloseContainerCommands {
  /** Where the player is afterwards, the game decides. */
  close(): void
}

export const CLOSE_CONTAINER_COMMAND = 'vanilla.gameplay.closeContainerCommand'

/** The object is live: call the method on it. */
export const useCloseContainerCommand = () =>
  useCommands<CloseContainerCommands>(CLOSE_CONTAINER_COMMAND)
