/*
 * Joins a shortcut on B with a button on the screen, both of which call the same function. The
 * shortcut is mounted at all times, while the button comes and goes with the input devices, so B
 * doesn't depend on the button being drawn. A visible modal turns the shortcut off.
 */
import { useIsFocusInputGamepad, useIsPointerSupported } from '@pallix/device-information'
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { IconArrowBack } from '@pallix/ui-icons'
import { NavigationButton, type NavigationButtonProps } from '@pallix/ui-primitive'
import { Mount, useFacetMap, usePropMap, type FacetProp } from '@pallix/vessa'
import { useIsAnyModalVisible } from '../../Modal'
import styles from '../NavigationBarLayout.module.css'

export interface BackButtonProps extends Pick<NavigationButtonProps, 'disabled' | 'role'> {
  onClick: () => void
  /** Keeps the height of the bar while the button isn't there. */
  showEmptySpaceWhenGamepad?: boolean
  /** Spoken last. */
  hint?: FacetProp<string>
}

/** Goes back, by B too. Players who have only a gamepad don't see it: the legend tells them of B. */
export function BackButton({
  onClick,
  disabled,
  showEmptySpaceWhenGamepad = false,
  role = 'inherit',
  hint = '',
}: BackButtonProps) {
  const { t } = useLocalization('BackButton')
  // False only where no pointer is supported and the focus is moved by a gamepad. With a pointer
  // supported, the button stays even while a gamepad is in use.
  const isVisible = useFacetMap(
    (isPointerSupported, isGamepad) => isPointerSupported || !isGamepad,
    [],
    [useIsPointerSupported(), useIsFocusInputGamepad()],
  )
  // Here disabled means that a modal is visible; it isn't the prop of the same name, which goes to
  // the drawn button alone.
  const shortcut = useFacetMap(
    (disabled) => ({ button: ButtonType.B, inputLegend: t('.back'), disabled }),
    [t],
    [useIsAnyModalVisible()],
  )
  return (
    <>
      <LandmarkShortcut options={shortcut} onClick={onClick} />
      <Mount when={isVisible}>
        <DefaultBackButton onClick={onClick} disabled={disabled} role={role} hint={hint} />
      </Mount>
      {showEmptySpaceWhenGamepad && (
        <Mount when={isVisible} condition={false}>
          <div className={styles.emptySpace} />
        </Mount>
      )}
    </>
  )
}

function DefaultBackButton({ hint = '', ...props }: BackButtonProps) {
  const { t } = useLocalization('BackButton')
  // The hint may be a plain string or a facet; usePropMap accepts both, and the spoken text
  // follows a facet as it changes.
  const narrationText = usePropMap(
    (hint) => [t('.narrationGoBack'), t('.narrationComponentType'), hint].join(NARRATION_SEPARATOR),
    [t],
    [hint],
  )
  return (
    <NavigationButton {...props} inputLegend={t('.back')} narrationText={narrationText}>
      <IconArrowBack />
    </NavigationButton>
  )
}
