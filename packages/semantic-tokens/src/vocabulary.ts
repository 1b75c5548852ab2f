/**
 * The words in which components name colours, styles and sounds. The orders matter: filled
 * collections, style rules and tokens follow them, and among rules of equal weight the later wins.
 */

export const NEUTRAL_ROLES = [
  'neutral',
  'neutral20',
  'neutral50',
  'neutral60',
  'neutral80',
  'neutral100',
] as const
/**
 * The order inside each group carries over to ROLES, so moving a name here moves its rules too.
 */
export const SEMANTIC_ROLES = [
  'primary',
  'primaryTint',
  'secondary',
  'tertiary',
  'success',
  'successTint',
  'destructive',
  'destructiveTint',
  'informative',
  'informativeTint',
  'notice',
  'noticeTint',
  'PDPCore',
  'PDPPlus',
] as const
export const DATA_VISUALIZATION_ROLES = [
  'dataViz01',
  'dataViz02',
  'dataViz03',
  'dataViz04',
  'dataViz05',
  'dataViz06',
  'dataViz07',
  'dataVizLine',
] as const
export const PAPER_ROLE = 'paper'
export const OPACITY_ROLE = 'neutralAlpha60'

/**
 * Thirty roles in all: 6 neutral, 14 semantic, 8 for data visualization, then the two single ones.
 * The const assertion keeps the literal names; without it Role would widen to plain string and a
 * misspelt role would compile.
 */
export const ROLES = [
  ...NEUTRAL_ROLES,
  ...SEMANTIC_ROLES,
  ...DATA_VISUALIZATION_ROLES,
  PAPER_ROLE,
  OPACITY_ROLE,
] as const
export type Role = (typeof ROLES)[number]
/** What a component's role property takes: "inherit" stands for the role of the container. */
export type InheritableRole = Role | 'inherit'

/**
 * The satisfies check rejects a name outside Role yet keeps the narrow type 'neutral'.
 */
export const DEFAULT_ROLE = 'neutral' satisfies Role

export const DEFAULT_FOREGROUND_VARIANT = 'regular'
export const FOREGROUND_VARIANTS = ['dimmest', 'dimmer', 'stronger', 'strongest'] as const
export const EFFECT_VARIANT = 'reversed'
export const NONE_DEFAULT_VARIANTS = [...FOREGROUND_VARIANTS, EFFECT_VARIANT] as const
/**
 * The default comes first, then the other five, which makes six. The default is kept out of the
 * shorter list because VariantTokens has no entry for it.
 */
export const VARIANTS = [DEFAULT_FOREGROUND_VARIANT, ...NONE_DEFAULT_VARIANTS] as const
export type NoneDefaultVariant = (typeof NONE_DEFAULT_VARIANTS)[number]
export type Variant = (typeof VARIANTS)[number]

export const FOREGROUND_ELEMENTS = ['text', 'icon', 'border', 'caret'] as const
export const BASE_ELEMENTS = ['background', 'shadow', 'outline', 'overlay', 'dropShadow'] as const
export const LIGHTING_EFFECT_ELEMENTS = ['specular', 'bevel'] as const
export const HIGHLIGHT_ELEMENT = 'highlight'
/**
 * The groups stay separate because their values differ in depth: foreground elements hold states
 * per variant, base elements and the highlight hold states directly, and lighting effects hold a
 * top and bottom pair per state.
 */
export const ELEMENTS = [
  ...FOREGROUND_ELEMENTS,
  ...BASE_ELEMENTS,
  ...LIGHTING_EFFECT_ELEMENTS,
  HIGHLIGHT_ELEMENT,
] as const
export type ForegroundElement = (typeof FOREGROUND_ELEMENTS)[number]
export type BaseElement = (typeof BASE_ELEMENTS)[number]
export type LightingEffectElement = (typeof LIGHTING_EFFECT_ELEMENTS)[number]
export type HighlightElement = typeof HIGHLIGHT_ELEMENT
export type ColorElement = (typeof ELEMENTS)[number]

export const DEFAULT_MODIFIER = 'default'
export const SELECTED = 'selected'
export const FOCUSED = 'focused'
export const HOVERED = 'hovered'
export const PRESSED = 'pressed'
export const DISABLED = 'disabled'
/** Also the class names that an element, or one around it, bears while it is in that state. */
export const INTERACTIVE_MODIFIERS = [SELECTED, FOCUSED, HOVERED, PRESSED, DISABLED] as const
/**
 * Where rules of equal weight follow this order, pressed beats hovered and disabled beats them
 * all.
 */
export const MODIFIERS = [DEFAULT_MODIFIER, ...INTERACTIVE_MODIFIERS] as const
export type InteractiveModifier = (typeof INTERACTIVE_MODIFIERS)[number]
export type Modifier = (typeof MODIFIERS)[number]

export const HOVER = 'hover'
export const PRESS = 'press'
export const DISABLE = 'disable'
export const SELECT = 'select'
export const FOCUS = 'focus'
export const BASE = 'base'
export const INTERACTIVE = 'interactive'
/**
 * The order is not that of MODIFIERS: index 0 is "hover" here but "default" there. Go from one
 * list to the other through the two maps below, never by index.
 */
export const PSEUDO_SELECTORS_EXCLUDE_INTERACTIVE = [
  HOVER,
  PRESS,
  DISABLE,
  SELECT,
  FOCUS,
  BASE,
] as const
/** The forms of a class name; "interactive" follows the element through every state. */
export const PSEUDO_SELECTORS = [...PSEUDO_SELECTORS_EXCLUDE_INTERACTIVE, INTERACTIVE] as const
export type StatePseudoSelector = (typeof PSEUDO_SELECTORS_EXCLUDE_INTERACTIVE)[number]
export type PseudoSelector = (typeof PSEUDO_SELECTORS)[number]

/**
 * A state added to MODIFIERS fails to compile here until it has a form.
 */
export const MODIFIER_TO_PSEUDO_SELECTOR = {
  default: BASE,
  hovered: HOVER,
  pressed: PRESS,
  focused: FOCUS,
  selected: SELECT,
  disabled: DISABLE,
} as const satisfies Record<Modifier, StatePseudoSelector>

/**
 * The inverse of the map above: hovered gives hover, and hover gives hovered again. The types
 * check that no form is left out, but not that the two maps agree, so change them together.
 * "interactive" has no entry, since it stands for no single state.
 */
export const PSEUDO_SELECTOR_TO_MODIFIER = {
  base: DEFAULT_MODIFIER,
  hover: HOVERED,
  press: PRESSED,
  focus: FOCUSED,
  select: SELECTED,
  disable: DISABLED,
} as const satisfies Record<StatePseudoSelector, Modifier>

/** The components that can take whole styles (textures, filters) and the parts that take them. */
export const COMPONENT_ELEMENTS_MAP = {
  button: ['text'],
  pressable: ['main', 'border', 'text'],
  panel: ['main'],
  inputLegend: ['sideContainer', 'inputHint'],
} as const
/**
 * A name listed here without a key in the map above breaks the type below. A key missing from this
 * list raises no error here, so add new components to both.
 */
export const COMPONENT_NAMES = ['button', 'pressable', 'panel', 'inputLegend'] as const
export type ComponentName = (typeof COMPONENT_NAMES)[number]
/**
 * Without an argument this is the union of the parts of all components; with 'pressable' it is
 * 'main', 'border' or 'text'.
 */
export type ComponentElement<Name extends ComponentName = ComponentName> =
  (typeof COMPONENT_ELEMENTS_MAP)[Name][number]

export const SOUND_EVENTS = [
  'reject',
  'click',
  'press',
  'focus',
  'hover',
  'hoverExit',
  'contract',
  'expand',
  'toggle',
  'lift',
] as const
export type SoundEvent = (typeof SOUND_EVENTS)[number]

export const COLLECTION_STYLE_ID_PREFIX = 'semantic-tokens-collection-id-'
