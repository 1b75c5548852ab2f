/*
 * Builds a side button and, if asked for, a shortcut that triggers the same `onClick` from
 * elsewhere. Both sit under one `Mount`, so hiding the button also unregisters its shortcut. The
 * row's name comes from `nameContext` and wraps only the button, which is how "Add" in the row of
 * Ben is read as "Ben . Add". Height comes from the row as well, through its tall context.
 */
import { LandmarkShortcut, type ButtonType } from '@pallix/gamepad-visual'
import { NarrationContext } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticModifiers,
  useSemanticSounds,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import {
  Focus,
  focusClass,
  InteractivePrimitive,
  Reflection,
  type InteractivePrimitiveProps,
} from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useContext, type ReactNode } from 'react'
import styles from './ListItem.module.css'
import { nameContext } from './nameContext'
import { useTallListItem } from './tallContext'

export interface ListItemAdditionalActionProps extends Pick<
  InteractivePrimitiveProps,
  | 'onClick'
  | 'onMouseDown'
  | 'onUp'
  | 'onDown'
  | 'onLeft'
  | 'onRight'
  | 'narrationText'
  | 'getNarrationText'
  | 'gamepadIndex'
  | 'gamepadAlias'
  | 'innerRef'
  | 'touchDetectionDelay'
  | 'soundEffectPressed'
  | 'data-testid'
  | 'waitsToBeRead'
> {
  children?: ReactNode
  /** Takes the place of `onClick` for gamepad and keyboard. */
  onGamepadClick?: () => void
  /** A button that does the same from anywhere in the container around the row. */
  shortcut?: ButtonType
  /**
   * Used twice: as the hint of the button itself and as that of the shortcut.
   */
  inputLegend?: FacetProp<string | undefined>
  /** Takes the button away, with its shortcut. */
  hidden?: FacetProp<boolean>
  /** As wide as its content. */
  fitContent?: boolean
  /** Wins over `fitContent`. */
  extraWide?: boolean
  isSelected?: boolean
  role?: InheritableRole
}

/** A button at the side of a row, for what else can be done with it. */
export function ListItemAdditionalAction({
  hidden = false,
  ...props
}: ListItemAdditionalActionProps) {
  // The condition is inverted: the content is mounted while `hidden` is false. `hidden` is taken
  // out of the props above and so never reaches the button.
  return (
    <Mount when={hidden} condition={false}>
      <SemanticRoleProvider role={props.role ?? 'neutral'}>
        {props.shortcut !== undefined && (
          <ActionShortcut
            button={props.shortcut}
            inputLegend={props.inputLegend}
            onClick={props.onClick}
          />
        )}
        <NarrationContext text={useContext(nameContext)}>
          <SideButton {...props} />
        </NarrationContext>
      </SemanticRoleProvider>
    </Mount>
  )
}

interface ActionShortcutProps extends Pick<
  ListItemAdditionalActionProps,
  'inputLegend' | 'onClick'
> {
  button: ButtonType
}

/**
 * Gets `onClick` and not `onGamepadClick`, so a shortcut runs the plain click even where select on
 * the focused button does something else.
 */
function ActionShortcut({ button, inputLegend, onClick }: ActionShortcutProps) {
  // The legend may be a facet, so the options are derived from it and follow its changes, while
  // the button is an ordinary dependency.
  const options = usePropMap((inputLegend) => ({ button, inputLegend }), [button], [inputLegend])
  return <LandmarkShortcut options={options} onClick={onClick} />
}

/**
 * `shortcut` is pulled out only to keep it from being spread onto the primitive. The default role
 * has to match the fallback given to the provider in the parent, or the button and its content
 * would use different colours.
 */
function SideButton({
  children,
  onGamepadClick,
  shortcut: _shortcut,
  fitContent = false,
  extraWide = false,
  isSelected = false,
  role = 'neutral',
  gamepadIndex = 0,
  soundEffectPressed,
  ...props
}: Omit<ListItemAdditionalActionProps, 'hidden'>) {
  const { background } = useSemanticColors(role)
  const { press } = useSemanticSounds(role)
  const { selected } = useSemanticModifiers()
  const isTall = useTallListItem()
  // The spread comes first, so the props written out below it win over any of the same name.
  return (
    <InteractivePrimitive
      {...props}
      gamepadIndex={gamepadIndex}
      onGamepadOrKeyboardSelect={onGamepadClick}
      soundEffectPressed={soundEffectPressed ?? press}
      className={clsx(
        styles.sideButton,
        fitContent && styles.fitContent,
        extraWide && styles.extraWide,
        isTall && styles.tallSideButton,
        background.interactive,
        isSelected && selected,
      )}
      classNameFocused={focusClass}
    >
      <Focus withoutBorders />
      <Reflection effect="bevel" />
      {children}
    </InteractivePrimitive>
  )
}
