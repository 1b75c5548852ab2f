import type { ResourcePack } from '@vanilla/engine'
import missingPack from '../../../../../images/worldSettings/missing-pack.png'
import specialPack from '../../../../../images/worldSettings/special-pack.png'

/** A pack inside the game itself, whose picture the game cannot hand to pages. Its version follows. */
export const SPECIAL_ICON_PACK_ID = '7f4ba1a2-43dd-45b1-aa3f-0b3ca2ebd5c8'

export const getPicture = ({ image }: ResourcePack) => image || missingPack

export const getActivePicture = (pack: ResourcePack) =>
  pack.id.startsWith(SPECIAL_ICON_PACK_ID) ? specialPack : getPicture(pack)
