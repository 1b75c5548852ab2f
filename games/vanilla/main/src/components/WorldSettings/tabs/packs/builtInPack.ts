import type { ResourcePack } from '@vanilla/engine'
import builtInPicture from '../../../../images/worldSettings/built-in-pack.png'

/** In no list of the game. */
export const ORVANE_TEXTURE_PACK_ID = '_GLOBAL_ORVANE_TEXTURE_PACK_'

/** The look that the game comes with, below all that players add. */
export const createGlobalOrvaneTexturePack = (t: (key: string) => string): ResourcePack => ({
  id: ORVANE_TEXTURE_PACK_ID,
  contentId: ORVANE_TEXTURE_PACK_ID,
  name: t('.globalOrvanePackTitle'),
  creator: 'Orvane',
  description: t('.globalOrvanePackDescription'),
  size: 'n/a',
  image: builtInPicture,
  isMarketplaceItem: false,
  isPlatformLocked: false,
  hasSettings: false,
})
