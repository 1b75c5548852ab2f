/*
 * Turns the cells given as children into a pressable menu entry whose look, sound, legend and
 * narration all follow one `selected` facet. The entry keeps no selection of its own: a press
 * speaks and calls the owner, and the look changes only when the owner's facet does. Its place and
 * the length of its list come from the contexts of a surrounding item list, and its side inset
 * from the menu's context.
 */
import { useContext, type ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration, useNarrateText } from '@pallix/narrator'
import {
  useSemanticColors,
  useSemanticModifiers,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Focus, focusClass, InteractivePrimitive } from '@pallix/ui-primitive'
import {
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import { ItemListCount, ItemListIndex } from './contexts'
import { useSideInset } from './Item'
import styles from './SideMenu.module.css'

export interface SideMenuListItemProps<T> {
  /** The entry's cells, side by side. */
  children?: ReactNode
  value: Facet<T>
  selected: Facet<boolean>
  /** Called for the selected entry too. */
  onSelect: (value: T) => void
  narrationText: Facet<string>
  /** Spoken before the word that says whether the entry is selected. */
  narrationSuffix?: FacetProp<string>
  /** What A does, on an entry that is not selected. */
  inputLegend?: FacetProp<string | undefined>
  /**
   * The role's toggle sound stands in when this is undefined. A selected entry gets no sound,
   * whatever is given here.
   */
  soundEffectPressed?: FacetProp<string | undefined>
  role?: InheritableRole
  /** Lets the entry be as high as its two lines need. */
  hasSubtitle?: boolean
  focusGridIndex?: FacetProp<number | undefined>
  gamepadAlias?: FacetProp<string | undefined>
}

/** An entry that can be selected. Whoever holds the selection decides whether it then is. */
export function SideMenuListItem<T>({
  children,
  value,
  selected,
  onSelect,
  narrationText,
  narrationSuffix = '',
  inputLegend,
  soundEffectPressed,
  role = 'inherit',
  hasSubtitle = false,
  focusGridIndex,
  gamepadAlias,
}: SideMenuListItemProps<T>) {
  const { t } = useLocalization('SideMenu.ListItem')
  const { background, bevel } = useSemanticColors(role)
  const modifiers = useSemanticModifiers()
  const { toggle } = useSemanticSounds(role)
  const { narrateText } = useNarrateText()
  const inset = useSideInset()

  // The press is announced as a selection before the owner hears of it, so the words are spoken
  // even if the owner then leaves the selection as it was.
  const onClick = useFacetCallback(
    (value) => () => {
      narrateText(t('.narrationSelected'))
      onSelect(value)
    },
    [narrateText, t, onSelect],
    [value],
  )
  // The order of the arguments is the order of the words. Places count from 0 but are spoken from
  // 1, so the last of two entries gives 2 and 2. Outside an item list both contexts hold 0, and
  // the entry gives 1 and 0.
  const narration = useFacetMap(
    (text, index, count, suffix, isSelected) =>
      joinNarration(
        text,
        t('.narrationRoleMenuItem'),
        t('.narrationIndex', [String(index + 1), String(count)]),
        suffix,
        t(isSelected ? '.narrationSelected' : '.narrationUnselected'),
      ),
    [t],
    [
      narrationText,
      useContext(ItemListIndex),
      useContext(ItemListCount),
      useFacetWrap(narrationSuffix),
      selected,
    ],
  )
  // At rest, an unselected entry has the interactive bevel only if it is a single line. One with a
  // subtitle gets that bevel from the hovered classes instead.
  const className = useFacetMap(
    (isSelected) =>
      clsx(
        styles.entry,
        inset,
        hasSubtitle ? styles.twoLines : styles.oneLine,
        isSelected
          ? [styles.outlined, styles.selected, modifiers.selected, background.select, bevel.select]
          : !hasSubtitle && bevel.interactive,
      ),
    [inset, hasSubtitle, modifiers, background, bevel],
    [selected],
  )
  // For a selected entry just the outline is left here, which its resting classes contain too, so
  // hovering adds no new class to it.
  const classNameHovered = useFacetMap(
    (isSelected) =>
      clsx(styles.outlined, !isSelected && [background.interactive, bevel.interactive]),
    [background, bevel],
    [selected],
  )
  return (
    <InteractivePrimitive
      className={className}
      classNameHovered={classNameHovered}
      classNameFocused={focusClass}
      focusGridIndex={focusGridIndex}
      gamepadAlias={gamepadAlias}
      narrationText={narration}
      inputLegend={useFacetMap(
        (isSelected, legend) => !isSelected && legend,
        [],
        [selected, useFacetWrap(inputLegend)],
      )}
      soundEffectPressed={useFacetMap(
        (isSelected, sound) => (isSelected ? undefined : (sound ?? toggle)),
        [toggle],
        [selected, useFacetWrap(soundEffectPressed)],
      )}
      onClick={onClick}
    >
      <Focus inset role={role} className={styles.focus} />
      <div className={styles.row}>{children}</div>
    </InteractivePrimitive>
  )
}
