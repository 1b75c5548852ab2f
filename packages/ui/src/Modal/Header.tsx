import { ButtonType, useShortcut } from '@pallix/gamepad-visual'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive, TitleBar } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import styles from './Modal.module.css'
import { useSetModalNarrationText } from './narration'

export interface ModalHeaderProps {
  /** The title, which is also what the dialog says first. */
  children: FacetProp<string>
  /** Adds a button on the left, and is what B does. */
  onBack?: () => void
  /** Adds a button on the right. Without it B does nothing. */
  onClose?: () => void
  closeButtonGamepadAlias?: string
  /** Said after the button's own name. */
  closeButtonNarrationSuffix?: FacetProp<string>
  /**
   * For dialogs that must run to their end: nothing shows how to close them, and B does nothing. The
   * button is still there to hold the focus, where nothing else in the dialog can.
   */
  hideCloseButton?: FacetProp<boolean>
  role?: InheritableRole
}

const { Back, Close } = TitleBar.Buttons

export function ModalHeader({
  children,
  onBack,
  onClose,
  closeButtonGamepadAlias,
  closeButtonNarrationSuffix,
  hideCloseButton = false,
  role = 'neutral',
}: ModalHeaderProps) {
  const { t: tBack } = Back.useLocalization()
  const { t: tClose } = Close.useLocalization()
  const closeLegend = tClose('.inputLegend')
  const legend = onBack ? tBack('.inputLegend') : closeLegend
  const canClose = onClose !== undefined

  useSetModalNarrationText(children)
  useShortcut(
    usePropMap(
      (isHidden) => ({
        button: ButtonType.B,
        inputLegend: legend,
        disabled: isHidden || !canClose,
      }),
      [legend, canClose],
      [hideCloseButton],
    ),
    onBack ?? onClose,
  )
  const closeClassName = usePropMap(
    (isHidden) => (isHidden ? styles.invisible : undefined),
    [],
    [hideCloseButton],
  )
  const closeButtonLegend = usePropMap(
    (isHidden) => !isHidden && closeLegend,
    [closeLegend],
    [hideCloseButton],
  )

  return (
    <TitleBar
      role={role}
      left={onBack && <Back.Component onClick={onBack} />}
      right={
        onClose && (
          <fast-div className={closeClassName}>
            <Close.Component
              onClick={onClose}
              gamepadAlias={closeButtonGamepadAlias}
              narrationSuffix={closeButtonNarrationSuffix}
              inputLegend={closeButtonLegend}
              testId="closeModalTestId"
            />
          </fast-div>
        )
      }
    >
      <EllipsisPrimitive mayWrap="everywhere" className={styles.title}>
        <Typography type="body" tag="span">
          {children}
        </Typography>
      </EllipsisPrimitive>
    </TitleBar>
  )
}
