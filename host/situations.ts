import { InputMethod, Platform } from '@pallix/device-information'
import type { Host } from './index'

/** What can be going on around the pages, by name. */
export const situations: Record<string, (host: Host) => void> = {
  offline: ({ device }) => (device.information.isOnline = false),
  online: ({ device }) => (device.information.isOnline = true),
  'disk-full': ({ device }) => {
    device.information.isStorageFull = true
    device.information.storageAvailableSize = 0
  },
  console: ({ device }) => {
    device.information.platform = Platform.ZENTRO
    device.information.inputMethods = [InputMethod.GAMEPAD]
  },
  phone: ({ device }) => {
    device.information.platform = Platform.GOOGLE
    device.information.inputMethods = [InputMethod.TOUCH, InputMethod.GAMEPAD]
  },
  still: ({ device }) => (device.animation.screenAnimationEnabled = false),
  moving: ({ device }) => (device.animation.screenAnimationEnabled = true),
  'swapped-buttons': ({ input }) => {
    input.state.swapABButtons = true
    input.state.swapXYButtons = true
  },
  silent: ({ reader }) => (reader.isUITextToSpeechEnabled = false),

  'immediate-respawn': ({ life }) => (life.rules.respawn.immediateRespawn = true),
  hardcore: ({ life }) => (life.rules.hardcore.isHardcoreMode = true),
  revived: ({ life }) => life.revive(),
  awake: ({ bed }) => (bed.state.isPlayerSleeping = false),
  'copper-pack': ({ packs }) => packs.useSet('copper'),
  'ice-pack': ({ packs }) => packs.useSet('ice'),
}
