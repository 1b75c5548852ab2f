import { useRef, type ReactNode, type RefObject } from 'react'
import { useSafeZone } from '@pallix/device-information'
import {
  ButtonType,
  FocusGroup,
  Landmark,
  LandmarkShortcut,
  type LandmarkProps,
} from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useIsWindowNarrowFacet } from '@pallix/scaling'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, type FacetProp } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { BackButton, type BackButtonProps } from './buttons/BackButton'
import { FriendsButton } from './buttons/FriendsButton'
import { DebugButton, DeleteButton, MenuButton } from './buttons/pictureButtons'
import { CollapsableSideBar } from './CollapsableSideBar'
import { Divider } from './Divider'
import { NavigationBar, type NavigationBarProps } from './NavigationBar'
import styles from './NavigationBarLayout.module.css'

export interface NavigationBarLayoutProps
  extends
    Pick<NavigationBarProps, 'left' | 'center' | 'right'>,
    Pick<LandmarkProps, 'delegateFocusFromMemory'> {
  children?: ReactNode
  /** Gives the bar its back button, and makes B go back from anywhere in the layout. */
  onBackButton?: () => void
  /** Spoken last for the back button. */
  backButtonHint?: BackButtonProps['hint']
  /** Disables the button in the bar; B still goes back. */
  backButtonDisabled?: BackButtonProps['disabled']
  /** Stands under the content, as a part of its own for the focus. */
  footer?: ReactNode
  /** Spoken before anything in the layout, when focus comes in from elsewhere. */
  narrationText?: FacetProp<string>
  navigationBarRole?: NavigationBarProps['role']
  navigationBarShowDropShadow?: boolean
  /** A name for the content, which is where focus goes first. */
  gamepadAlias?: string
  /** Lets focus begin in the bar. */
  shouldNotDelegateToContent?: boolean
  /** Nothing more is to come in the content: where it holds no item, the bar has the focus. */
  isContentComplete?: LandmarkProps['releasesFocusWhenEmpty']
  /** The item in the content that takes focus first. */
  delegateByAlias?: LandmarkProps['delegateFocusByAlias']
  /** "remember" brings focus back to the item of the content that held it last. */
  defaultFocusedChildBehavior?: string
  /** Receives the root element. */
  innerRef?: RefObject<HTMLDivElement>
  leftSidebar?: ReactNode
  rightSidebar?: ReactNode
  /** Counts only in a narrow window: in a wide one the left bar is always there. */
  collapsedLeftSidebar?: boolean
  collapsedRightSidebar?: boolean
  onToggleCollapsedLeftSidebar?: () => void
  onToggleCollapsedRightSidebar?: () => void
}

/** The frame of a full screen: a bar across the top, and the content below it. */
export function NavigationBarLayout({
  children,
  left,
  center,
  right,
  onBackButton,
  backButtonHint,
  backButtonDisabled,
  footer,
  narrationText,
  navigationBarRole,
  navigationBarShowDropShadow,
  gamepadAlias,
  shouldNotDelegateToContent = false,
  isContentComplete,
  delegateByAlias,
  delegateFocusFromMemory,
  defaultFocusedChildBehavior,
  innerRef,
  leftSidebar,
  rightSidebar,
  collapsedLeftSidebar = true,
  collapsedRightSidebar = true,
  onToggleCollapsedLeftSidebar = noop,
  onToggleCollapsedRightSidebar = noop,
}: NavigationBarLayoutProps) {
  const { t } = useLocalization('BackButton')
  const safeZone = useSafeZone()
  const isNarrow = useIsWindowNarrowFacet()
  const isLeftCollapsed = useFacetMap(
    (isNarrow) => isNarrow && collapsedLeftSidebar,
    [collapsedLeftSidebar],
    [isNarrow],
  )
  const isLeftOverContent = useFacetMap(
    (isNarrow) => isNarrow && !collapsedLeftSidebar,
    [collapsedLeftSidebar],
    [isNarrow],
  )

  const ownRef = useRef<HTMLDivElement>(null)
  const rootRef = innerRef ?? ownRef
  const barRef = useRef<HTMLDivElement>(null)
  const contentRef = useRef<HTMLDivElement>(null)
  const footerRef = useRef<HTMLDivElement>(null)

  return (
    <NarrationContext text={narrationText}>
      <Landmark
        containerRef={rootRef}
        delegateFocusFromMemory
        delegateFocusByAlias={shouldNotDelegateToContent ? undefined : gamepadAlias}
      >
        {onBackButton && (
          <LandmarkShortcut
            options={{ button: ButtonType.B, inputLegend: t('.back') }}
            onClick={onBackButton}
          />
        )}
        <div ref={rootRef} className={styles.layout}>
          <Landmark containerRef={barRef} delegateFocusFromMemory releasesFocusWhenEmpty>
            <NavigationBar
              innerRef={barRef}
              safeZone={safeZone}
              role={navigationBarRole}
              showDropShadow={navigationBarShowDropShadow}
              left={
                <>
                  {onBackButton && (
                    <BackButton
                      onClick={onBackButton}
                      disabled={backButtonDisabled}
                      hint={backButtonHint}
                    />
                  )}
                  {left}
                  {leftSidebar && (
                    <Mount when={isNarrow}>
                      <MenuButton
                        type="hamburger"
                        selected={!collapsedLeftSidebar}
                        onClick={onToggleCollapsedLeftSidebar}
                      />
                    </Mount>
                  )}
                </>
              }
              center={center}
              right={
                <>
                  {right}
                  {rightSidebar && (
                    <>
                      <MenuButton
                        type="filter"
                        selected={!collapsedRightSidebar}
                        onClick={onToggleCollapsedRightSidebar}
                      />
                      <Spacing size={3} />
                    </>
                  )}
                </>
              }
            />
          </Landmark>
          <Landmark
            containerRef={contentRef}
            alias={gamepadAlias}
            releasesFocusWhenEmpty={isContentComplete}
            delegateFocusByAlias={delegateByAlias}
            delegateFocusFromMemory={
              defaultFocusedChildBehavior === 'remember' || delegateFocusFromMemory
            }
          >
            <div ref={contentRef} className={styles.content}>
              <div
                className={styles.area}
                style={{
                  left: `${safeZone.left}px`,
                  right: `${safeZone.right}px`,
                  bottom: `${safeZone.bottom}px`,
                }}
              >
                {leftSidebar && (
                  <CollapsableSideBar
                    align="left"
                    collapsed={isLeftCollapsed}
                    floating={isNarrow}
                    onDismiss={onToggleCollapsedLeftSidebar}
                  >
                    {leftSidebar}
                  </CollapsableSideBar>
                )}
                <FocusGroup disabled={leftSidebar ? isLeftOverContent : false}>
                  {children}
                </FocusGroup>
                {rightSidebar && (
                  <CollapsableSideBar
                    align="right"
                    collapsed={collapsedRightSidebar}
                    floating={isNarrow}
                    onDismiss={onToggleCollapsedRightSidebar}
                  >
                    {rightSidebar}
                  </CollapsableSideBar>
                )}
              </div>
            </div>
          </Landmark>
          {footer && (
            <Landmark containerRef={footerRef}>
              <div ref={footerRef} className={styles.footer}>
                {footer}
              </div>
            </Landmark>
          )}
        </div>
      </Landmark>
    </NarrationContext>
  )
}

NavigationBarLayout.BackButton = BackButton
NavigationBarLayout.MenuButton = MenuButton
NavigationBarLayout.DeleteButton = DeleteButton
NavigationBarLayout.FriendsButton = FriendsButton
NavigationBarLayout.DebugButton = DebugButton
NavigationBarLayout.Divider = Divider
