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

const doNothing = () => {}

/** The frame of a full screen: a bar across the top, and the content below it. */
export function NavigationBarLayout(props: NavigationBarLayoutProps) {
  const { gamepadAlias, onBackButton, leftSidebar, rightSidebar } = props
  const { collapsedLeftSidebar = true, collapsedRightSidebar = true } = props
  const { onToggleCollapsedLeftSidebar = doNothing } = props
  const { onToggleCollapsedRightSidebar = doNothing } = props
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
  const root = props.innerRef ?? ownRef
  const bar = useRef<HTMLDivElement>(null)
  const content = useRef<HTMLDivElement>(null)
  const footer = useRef<HTMLDivElement>(null)

  return (
    <NarrationContext text={props.narrationText}>
      <Landmark
        containerRef={root}
        delegateFocusFromMemory
        delegateFocusByAlias={props.shouldNotDelegateToContent ? undefined : gamepadAlias}
      >
        {onBackButton && (
          <LandmarkShortcut
            options={{ button: ButtonType.B, inputLegend: t('.back') }}
            onClick={onBackButton}
          />
        )}
        <div ref={root} className={styles.layout}>
          <Landmark containerRef={bar} delegateFocusFromMemory>
            <NavigationBar
              innerRef={bar}
              safeZone={safeZone}
              role={props.navigationBarRole}
              showDropShadow={props.navigationBarShowDropShadow}
              left={
                <>
                  {onBackButton && (
                    <BackButton
                      onClick={onBackButton}
                      disabled={props.backButtonDisabled}
                      hint={props.backButtonHint}
                    />
                  )}
                  {props.left}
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
              center={props.center}
              right={
                <>
                  {props.right}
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
            containerRef={content}
            alias={gamepadAlias}
            delegateFocusByAlias={props.delegateByAlias}
            delegateFocusFromMemory={
              props.defaultFocusedChildBehavior === 'remember' || props.delegateFocusFromMemory
            }
          >
            <div ref={content} className={styles.content}>
              <div
                className={styles.area}
                style={{
                  left: `${safeZone.left}px`,
                  right: `${safeZone.right}px`,
                  bottom: `${safeZone.bottom}px`,
                }}
              >
                {leftSidebar && (
                  <FocusGroup disabled={isLeftCollapsed}>
                    <CollapsableSideBar
                      collapsed={isLeftCollapsed}
                      floating={isNarrow}
                      onDismiss={onToggleCollapsedLeftSidebar}
                    >
                      {leftSidebar}
                    </CollapsableSideBar>
                  </FocusGroup>
                )}
                <FocusGroup disabled={leftSidebar ? isLeftOverContent : false}>
                  {props.children}
                </FocusGroup>
                {rightSidebar && (
                  <FocusGroup disabled={collapsedRightSidebar}>
                    <CollapsableSideBar
                      align="right"
                      collapsed={collapsedRightSidebar}
                      floating={isNarrow}
                      onDismiss={onToggleCollapsedRightSidebar}
                    >
                      {rightSidebar}
                    </CollapsableSideBar>
                  </FocusGroup>
                )}
              </div>
            </div>
          </Landmark>
          {props.footer && (
            <Landmark containerRef={footer}>
              <div ref={footer} className={styles.footer}>
                {props.footer}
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
