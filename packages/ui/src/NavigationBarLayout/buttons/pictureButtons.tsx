/*
 * Builds the bar buttons that show a picture instead of a label. Each exported button chooses a
 * picture and a namespace, and one shared component looks up the texts there and draws the button.
 * The menu button can add a shortcut that calls the same function as a click on it.
 */
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { Image, NavigationButton, type NavigationButtonProps } from '@pallix/ui-primitive'
import debugIcon from '../images/debug-icon.png'
import deleteIcon from '../images/Delete_Neutral20.png'
import filterIcon from '../images/filter.png'
import hamburgerIcon from '../images/hamburger.png'
import styles from '../NavigationBarLayout.module.css'

export interface BarButtonProps extends Pick<
  NavigationButtonProps,
  'onClick' | 'selected' | 'disabled' | 'focusGridIndex' | 'role' | 'narrationText'
> {
  /** Ignored. */
  gamepadIndex?: unknown
}

interface PictureButtonProps extends BarButtonProps {
  picture: string
  /** Where its texts stand. */
  namespace: string
}

/**
 * A narrationText from the caller goes before the one in the namespace, which is used only for
 * null or undefined. The gamepadIndex is taken out here so that it isn't spread into
 * NavigationButton with the rest.
 */
function PictureButton({
  picture,
  namespace,
  narrationText,
  gamepadIndex: _gamepadIndex,
  ...props
}: PictureButtonProps) {
  const { t } = useLocalization(namespace)
  return (
    <NavigationButton
      {...props}
      inputLegend={t('.inputLegend')}
      narrationText={narrationText ?? t('.narration')}
    >
      <Image src={picture} className={styles.icon} imageRendering="pixelated" />
    </NavigationButton>
  )
}

export interface MenuButtonProps extends BarButtonProps {
  /**
   * Chooses the picture and also whether START is registered. A filter button leaves START alone,
   * so the two can stand in one bar without both claiming it.
   */
  type?: 'hamburger' | 'filter'
}

/**
 * Used for the legend of the shortcut and for the button, so both take their words from the same
 * place.
 */
const MENU = 'NavigationBarLayout.MenuButton'

/** Opens a side bar. START does the same for the one with the main menu, from within the bar. */
export function MenuButton({ type = 'hamburger', ...props }: MenuButtonProps) {
  const { t } = useLocalization(MENU)
  return (
    <>
      {type === 'hamburger' && (
        <LandmarkShortcut
          options={{ button: ButtonType.START, inputLegend: t('.inputLegend') }}
          onClick={props.onClick}
        />
      )}
      <PictureButton
        {...props}
        namespace={MENU}
        picture={type === 'filter' ? filterIcon : hamburgerIcon}
      />
    </>
  )
}

export function DebugButton(props: BarButtonProps) {
  return (
    <PictureButton {...props} namespace="NavigationBarLayout.DebugButton" picture={debugIcon} />
  )
}

/**
 * Its type leaves out selected, which the other buttons here accept.
 */
export function DeleteButton(props: Omit<BarButtonProps, 'selected'>) {
  return (
    <PictureButton {...props} namespace="NavigationBarLayout.DeleteButton" picture={deleteIcon} />
  )
}
