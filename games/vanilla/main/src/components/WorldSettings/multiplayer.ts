import { GeneralMultiplayerWarningStateEnum, type MultiplayerWorldSettings } from '@vanilla/engine'

/** The multiplayer switch cannot be moved. */
export const isMultiplayerLocked = ({
  multiplayerSupported,
  generalWarningState,
}: MultiplayerWorldSettings) =>
  !multiplayerSupported ||
  generalWarningState === GeneralMultiplayerWarningStateEnum.NON_MULTIPLAYER_SKIN_EQUIPPED

/** What the multiplayer switch shows: a locked one is off, whatever the world remembers. */
export const isMultiplayerOn = (multiplayer: MultiplayerWorldSettings) =>
  multiplayer.multiplayerGame && !isMultiplayerLocked(multiplayer)
