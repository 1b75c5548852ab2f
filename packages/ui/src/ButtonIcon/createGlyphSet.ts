import { ButtonType } from '@pallix/navigation-focus-tree'
import { clsx } from 'clsx'
import { mapValues } from 'es-toolkit'
import sharedStyles from './glyphs.module.css'

/** The classes of a family's glyphs by button, and those that make them larger or smaller. */
export type GamepadImages = { readonly [Button in ButtonType]?: string } & {
  readonly large: string
  readonly small: string
}

/** The classes of a glyph's picture and of its size. */
type Glyph = readonly [picture: string, size: string]

/** What is named alike in all sets. */
const COMMON_GLYPHS = {
  [ButtonType.A]: ['A', 'ABXY'],
  [ButtonType.B]: ['B', 'ABXY'],
  [ButtonType.X]: ['X', 'ABXY'],
  [ButtonType.Y]: ['Y', 'ABXY'],
  [ButtonType.LEFT_BUMPER]: ['LB', 'bumpers'],
  [ButtonType.RIGHT_BUMPER]: ['RB', 'bumpers'],
  [ButtonType.LEFT]: ['Left', 'dButton'],
  [ButtonType.RIGHT]: ['Right', 'dButton'],
  [ButtonType.UP]: ['Up', 'dButton'],
  [ButtonType.DOWN]: ['Down', 'dButton'],
  [ButtonType.L3]: ['L3', 'stick'],
  [ButtonType.R3]: ['R3', 'stick'],
  [ButtonType.LEFT_ANALOG_LEFT]: ['LS', 'stick'],
  [ButtonType.RIGHT_ANALOG_LEFT]: ['RS', 'stick'],
} satisfies { [Button in ButtonType]?: Glyph }

interface OwnGlyphs {
  start: Glyph
  select: Glyph
  /** The size of both triggers. */
  trigger: string
}

/** Makes a set from its style sheet, which has the pictures and the sizes that no other set has. */
export function createGlyphSet(
  ownStyles: Readonly<Record<string, string>>,
  { start, select, trigger }: OwnGlyphs,
): GamepadImages {
  const glyphs = {
    ...COMMON_GLYPHS,
    [ButtonType.START]: start,
    [ButtonType.SELECT]: select,
    [ButtonType.LEFT_TRIGGER]: ['LT', trigger],
    [ButtonType.RIGHT_TRIGGER]: ['RT', trigger],
  }
  return {
    ...mapValues(glyphs, ([picture, size]) =>
      clsx(sharedStyles.iconSize, ownStyles[picture], ownStyles[size] ?? sharedStyles[size]),
    ),
    // A set without such a class looks the same in every size.
    large: ownStyles.large ?? '',
    small: ownStyles.small ?? '',
  }
}
