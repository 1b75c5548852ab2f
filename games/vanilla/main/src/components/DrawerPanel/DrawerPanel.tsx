import { useRef, type ReactNode, type RefObject } from 'react'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import { NarrationContext } from '@pallix/narrator'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { EllipsisPrimitive, TitleBar } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './DrawerPanel.module.css'
import { useDefaultFocusOnOpen } from './useDefaultFocusOnOpen'

export interface DrawerPanelProps {
  title: FacetProp<string>
  /** What is said of the panel around each of its parts. */
  narration: FacetProp<string>
  isOpen: Facet<boolean>
  /** What B and the close button do. */
  onClose: () => void
  closeLegend: string
  /** The close button takes the focus when the drawer opens. */
  closeButtonAlias: string
  closeButtonHint: string
  role?: InheritableRole
  innerRef?: RefObject<HTMLDivElement>
  children?: ReactNode
}

/** What slides in with a drawer at the side. It keeps the focus inside while it is open. */
export function DrawerPanel({
  title,
  narration,
  isOpen,
  onClose,
  closeLegend,
  closeButtonAlias,
  closeButtonHint,
  role = 'neutral80',
  innerRef,
  children,
}: DrawerPanelProps) {
  const ownRef = useRef<HTMLDivElement>(null)
  const panel = innerRef ?? ownRef
  const { background, border } = useSemanticColors(role)
  useDefaultFocusOnOpen(closeButtonAlias, isOpen)
  return (
    <Landmark
      containerRef={panel}
      disabled={useFacetMap((isOpen) => !isOpen, [], [isOpen])}
      shouldBindFocus
      delegateFocusFromMemory
    >
      <div ref={panel} className={clsx(styles.panel, background.base, border.base)}>
        <LandmarkShortcut
          options={{ button: ButtonType.B, inputLegend: closeLegend }}
          onClick={onClose}
        />
        <NarrationContext text={narration}>
          <TitleBar
            right={
              <TitleBar.Buttons.Close.Component
                gamepadAlias={closeButtonAlias}
                narrationSuffix={closeButtonHint}
                onClick={onClose}
              />
            }
          >
            <Typography type="body">
              <EllipsisPrimitive>{title}</EllipsisPrimitive>
            </Typography>
          </TitleBar>
          <OnceOpen isOpen={isOpen}>{children}</OnceOpen>
        </NarrationContext>
      </div>
    </Landmark>
  )
}

/** Most players leave a screen without a look into its drawer. What they have opened stays mounted. */
function OnceOpen({ isOpen, children }: Pick<DrawerPanelProps, 'isOpen' | 'children'>) {
  const hasBeenOpen = useRef(false)
  if (useFacetUnwrap(isOpen) === true) hasBeenOpen.current = true
  return <>{hasBeenOpen.current && children}</>
}
