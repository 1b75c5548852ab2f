/*
 * Clears the background and specular of neutral100 but keeps its text white; its shadow still
 * comes from the surrounding collection.
 */
import type { CollectionColors } from '@pallix/semantic-tokens'
import { palette } from '@vanilla/theme'

const { white } = palette

export const gameplayInputLegendColors = {
  neutral100: {
    background: { default: 'none' },
    specular: { default: { top: 'none', bottom: 'none' } },
    text: {
      regular: { default: white },
    },
  },
} satisfies CollectionColors
