/*
 * Builds sets of overrides for buttons and their focus border from small helpers, and offers one
 * set at a time through a live facet. Choosing a set replaces the definitions as a whole, so
 * nothing of the former set remains.
 */
import type {
  ResourcePackOverridesDefinition,
  ResourcePackOverridesFacet,
} from '@vanilla/engine-gameplay'
import type { Game } from '../game'

const BUTTON = 'common_buttons.light_text_button'
const FOCUS = 'common_buttons.focus_border'

const texture = (identifier: string, path: string) => ({
  identifier,
  path,
  sliceSize: '[4, 4, 4, 4]',
  uvSize: '[16, 16]',
  uvScale: '[1, 1]',
})

const button = (control: string, look: string, textColor: string) => ({
  identifier: BUTTON,
  control,
  propertyData: [{ name: '$text_color', value: textColor }],
  textureData: [texture('$new_ui_button_texture', `ui/${look}`)],
})

/**
 * The look `ice` gives `ui/ice`, `ui/ice_hover` and `ui/ice_pressed`. A locked button shares the
 * pressed texture and differs by its grey text.
 */
const states = (look: string, textColor: string): ResourcePackOverridesDefinition[] => [
  button('default', look, textColor),
  button('hover', `${look}_hover`, textColor),
  button('pressed', `${look}_pressed`, textColor),
  button('locked', `${look}_pressed`, '[0.25, 0.25, 0.25]'),
]

/** What the world's packs make of the page's buttons. */
const packSets = {
  none: [],
  copper: [
    ...states('copper', '[0.2, 0.1, 0.05]'),
    { identifier: FOCUS, control: 'hover', textureData: [texture('texture', 'ui/copper_focus')] },
  ],
  ice: states('ice', '[0.08, 0.2, 0.4]'),
  // Three that dress a part alone, and leave the rest to the page.
  tint: [{ identifier: BUTTON, propertyData: [{ name: '$border_color', value: '[0.5, 0.5, 1]' }] }],
  frame: [{ identifier: FOCUS, textureData: [texture('texture', 'ui/copper_focus')] }],
  hover: [
    {
      identifier: BUTTON,
      control: 'hover',
      textureData: [texture('$new_ui_button_texture', 'ui/copper_hover')],
    },
  ],
} satisfies Record<string, ResourcePackOverridesDefinition[]>

/**
 * The sets are checked with `satisfies`, which keeps their names, so a misspelt one is a type
 * error.
 */
export type PackSet = keyof typeof packSets

export function packs(game: Game) {
  let stamp = 1
  const overrides = game.facet<ResourcePackOverridesFacet>('vanilla.resourcePackOverrides', {
    lastUpdated: stamp,
    definitions: packSets.none,
  })
  // Both writes fall into one task, so the page gets them together. The stamp rises even when the
  // same set is chosen again: it starts at 1, and the first choice makes it 2.
  const use = (definitions: ResourcePackOverridesDefinition[]) => {
    overrides.definitions = definitions
    overrides.lastUpdated = ++stamp
  }
  return {
    /** Any overrides, as a pack's author might write them. */
    use,
    useSet: (name: PackSet) => use(packSets[name]),
  }
}
