/*
 * Draws one row of a choice list as a single control with an optional picture, a label and a check
 * mark. The option and its flags come in as plain values or facets and are mapped to the classes,
 * the spoken text and the mark, so these three stay in step. The row keeps no state of its own:
 * the caller decides what is selected or disabled, and a press only calls back.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import {
  useSemanticColors,
  useSemanticModifiers,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  EllipsisPrimitive,
  Focus,
  focusClass,
  IconCheckWhite,
  InteractivePrimitive,
  type InteractiveProps,
} from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetWrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { MaybeIcon } from '../MaybeIcon'
import styles from './DropdownItem.module.css'
import type { DropdownOption } from './option'

export interface DropdownItemProps extends Pick<
  InteractiveProps,
  'onClick' | 'onFocusChanged' | 'gamepadIndex' | 'soundEffectPressed' | 'soundEffectHovered'
> {
  /**
   * The row does not read `isSelected`, `isSelectable` or `disabled` from the option itself; those
   * count only when they come through the props below.
   */
  item: FacetProp<DropdownOption>
  /** Whether the row has a place for the mark of a chosen one. */
  isSelectable?: FacetProp<boolean | undefined>
  isSelected?: FacetProp<boolean | undefined>
  /** A disabled row can still be focused, to hear what it is; a press on it does nothing. */
  disabled?: FacetProp<boolean | undefined>
  role?: InheritableRole
  /** What is said of the kind of row, where "option" does not fit. */
  itemTypeNarration?: string
  testId?: string
}

/** A row of a list of choices. */
export function DropdownItem({
  item,
  onClick,
  isSelectable = true,
  isSelected = false,
  disabled = false,
  role = 'inherit',
  itemTypeNarration = '',
  testId,
  ...props
}: DropdownItemProps) {
  const { t } = useLocalization('DropdownItem')
  // With no role given this asks for the inherited one, which inside a `DropdownMenu` is the
  // menu's `itemRole`.
  const { background, border } = useSemanticColors(role)
  const { dimmest } = useSemanticVariants()
  const modifiers = useSemanticModifiers()

  // The primitive is not told that the row is disabled, which is what keeps the row focusable, so
  // this wrapper is the place where the press is stopped. Passing `onClick` on directly would let
  // disabled rows act.
  const press = useFacetCallback(
    (disabled) => () => {
      if (disabled !== true) onClick?.()
    },
    [onClick],
    [useFacetWrap(disabled)],
  )

  // The order of the narration parts is the order of speech. For a selectable, unselected, enabled
  // row labelled "Easy" with no description, the parts are "Easy", the kind of row, its
  // enumeration, the unselected phrase, undefined and false. The check mark is mounted for as long
  // as the row is selectable, and selection only switches a class on it.
  return (
    <InteractivePrimitive
      {...props}
      className={usePropMap(
        (isSelected, disabled) =>
          clsx(
            styles.item,
            background.interactive,
            border.interactive,
            dimmest,
            isSelected && modifiers.selected,
            disabled && [modifiers.disabled, styles.disabled],
          ),
        [background, border, dimmest, modifiers],
        [isSelected, disabled],
      )}
      classNameFocused={focusClass}
      gamepadAlias={usePropMap((item) => item.gamepadAlias, [], [item])}
      narrationText={usePropMap(
        (item, isSelectable, isSelected, disabled) =>
          joinNarration(
            item.label,
            itemTypeNarration || t('.elementType'),
            item.enumeration,
            isSelectable && t(isSelected ? '.selected' : '.unselected'),
            item.description,
            disabled && t('.disabled'),
          ),
        [t, itemTypeNarration],
        [item, isSelectable, isSelected, disabled],
      )}
      inputLegend={t('.select')}
      waitsToBeRead={usePropMap((item) => item.waitsToBeRead, [], [item])}
      onClick={press}
      data-testid={testId}
    >
      <Focus role={role} />
      <MaybeIcon
        imageSource={usePropMap((item) => item.imageSource, [], [item])}
        icon={usePropMap((item) => item.Icon, [], [item])}
        className={styles.icon}
      />
      <Typography type="body" align="left" role={role} interactive className={styles.label}>
        <EllipsisPrimitive>
          <fast-text text={usePropMap((item) => item.label, [], [item])} />
        </EllipsisPrimitive>
      </Typography>
      <Mount when={isSelectable}>
        <fast-div
          className={usePropMap(
            (isSelected) => clsx(styles.check, !isSelected && styles.unselected),
            [],
            [isSelected],
          )}
        >
          <IconCheckWhite />
        </fast-div>
      </Mount>
    </InteractivePrimitive>
  )
}
