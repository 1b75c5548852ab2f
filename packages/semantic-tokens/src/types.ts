import type {
  BaseElement,
  ColorElement,
  ComponentElement,
  ComponentName,
  ForegroundElement,
  HighlightElement,
  InteractiveModifier,
  LightingEffectElement,
  Modifier,
  NoneDefaultVariant,
  PseudoSelector,
  Role,
  SoundEvent,
  Variant,
} from './vocabulary'

/** What something looks like in each state; states may be left out. */
export type StateSet<Value> = { [State in Modifier]?: Value }

/** The light on an edge: `top` colours the top and left sides, `bottom` the other two. */
export interface LightingEffectType {
  top: string
  bottom: string
}

export type ForegroundColors = { [Name in Variant]?: StateSet<string> }

export type RoleColors = { [Name in ForegroundElement]?: ForegroundColors } & {
  [Name in BaseElement | HighlightElement]?: StateSet<string>
} & { [Name in LightingEffectElement]?: StateSet<LightingEffectType> }

export type CollectionColors = { [Name in Role]?: RoleColors }

/** Style properties in camel case. Image properties take the address alone, without `url()`. */
export type StyleDeclarations = Record<string, string>

export type ComponentStyles = {
  [Name in ComponentName]?: {
    [RoleName in Role]?: { [Part in ComponentElement<Name>]?: StateSet<StyleDeclarations> }
  }
}

export type RoleSounds = { [Name in SoundEvent]?: string }

/** The colours, styles and sounds of a game or of a part of it, by role. */
export interface SemanticCollection {
  /** Begins every class name of the collection. One id stands for one content in a page's life. */
  id: string
  color: CollectionColors
  component?: ComponentStyles
  sound?: { [Name in Role]?: RoleSounds }
}

/** A collection whose gaps have been closed: what providers and style rules are made from. */
export interface FilledCollection extends SemanticCollection {
  sound: Record<Role, RoleSounds>
}

/** Class names by form; a form that the collection does not define has no value. */
export type ClassNameTokens = Record<PseudoSelector, string | undefined>

export type ColorTokens = Record<ColorElement, ClassNameTokens>

export type ColorValues = Record<
  ForegroundElement,
  Record<Variant, Record<Modifier, string | undefined>>
> &
  Record<BaseElement | HighlightElement, Record<Modifier, string | undefined>> &
  Record<
    LightingEffectElement,
    Record<Modifier, { [Side in keyof LightingEffectType]: string | undefined }>
  >

export type ComponentTokens<Name extends ComponentName> = Record<
  ComponentElement<Name>,
  ClassNameTokens
>

export type SoundTokens = Record<SoundEvent, string | undefined>

export type VariantTokens = Record<NoneDefaultVariant, string>
export type ModifierTokens = Record<InteractiveModifier, string>

/** Everything that components can ask of the collection in scope. */
export interface SemanticTokens {
  color: Record<Role, ColorTokens>
  rawColor: Record<Role, ColorValues>
  component: { [Name in ComponentName]: Record<Role, ComponentTokens<Name>> }
  variant: VariantTokens
  modifier: ModifierTokens
  sound: Record<Role, SoundTokens>
}
