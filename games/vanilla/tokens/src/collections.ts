import { collectionCreator } from '@pallix/semantic-tokens'
import { gameplayInputLegendColors } from './gameplayInputLegendColors'
import { vanillaColors } from './vanillaColors'
import { vantalsColors } from './vantalsColors'

/** The look and the sounds of the game. */
export const vanillaCollection = /* @__PURE__ */ collectionCreator({
  id: 'vanilla',
  color: vanillaColors,
  sound: {
    neutral: {
      reject: 'note.bass',
      press: 'random.click',
      contract: 'random.click',
      expand: 'random.click',
      toggle: 'random.click',
      lift: 'random.click',
      click: 'random.click',
    },
    primary: { press: 'tokens.vanilla.release' },
  },
})

/** The look of the hosted-server service, to be used inside that of the game. */
export const vantalsCollection = /* @__PURE__ */ collectionCreator({
  id: 'vantals',
  color: vantalsColors,
  sound: { secondary: { press: 'tokens.vanilla.release' } },
})

/** Lets the running world show through the input legend of the in-game page. */
export const gameplayInputLegendCollection = /* @__PURE__ */ collectionCreator({
  id: 'gameplayInputLegendCollection',
  color: gameplayInputLegendColors,
})
