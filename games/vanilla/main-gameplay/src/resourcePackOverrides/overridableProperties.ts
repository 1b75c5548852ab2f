import type { ComponentElement, ComponentName, Modifier, Role } from '@pallix/semantic-tokens'

/** Where a value of a pack goes: one style property of a component's part, in some states. */
export interface TokenMeta {
  property: 'color' | 'borderImageSource' | 'filter'
  component: ComponentName
  element: ComponentElement
  role: readonly Role[] | Role | 'all'
  modifier: readonly Modifier[] | Modifier
}

const role = ['primary', 'secondary'] satisfies Role[]

const lightTextButton = (modifier: TokenMeta['modifier']): Record<string, TokenMeta> => ({
  $text_color: { property: 'color', component: 'button', element: 'text', role, modifier },
  $new_ui_button_texture: {
    property: 'borderImageSource',
    component: 'pressable',
    element: 'main',
    role,
    modifier,
  },
  $border_color: { property: 'filter', component: 'pressable', element: 'border', role, modifier },
})

const focusBorder = (modifier: TokenMeta['modifier']): Record<string, TokenMeta> => ({
  texture: {
    property: 'borderImageSource',
    component: 'pressable',
    element: 'border',
    role,
    modifier,
  },
})

/**
 * What packs can restyle: control, then its state, then the property, all by the names that packs
 * use. The pressed state has another name on each control.
 */
export const resourcePackOverridesPropertyNameToTokenMeta: Record<
  string,
  Record<string, Record<string, TokenMeta>>
> = {
  'common_buttons.light_text_button': {
    default: lightTextButton('default'),
    hover: lightTextButton(['hovered', 'focused']),
    pressed: lightTextButton(['pressed', 'selected']),
    locked: lightTextButton('disabled'),
  },
  'common_buttons.focus_border': {
    default: focusBorder('default'),
    hover: focusBorder(['hovered', 'focused']),
    press: focusBorder(['pressed', 'selected']),
  },
}
