/*
 * Builds a scrolling side menu and hangs the parts it is made of on the same function, so callers
 * need one import. Providers around the scroll view pass the narration, the colour role and the
 * narrow state down, and the parts read them from context rather than from props. The window's
 * breakpoint is used twice: narrow tightens the insets and the top spacing, while anything but
 * desktop makes the scroll view float.
 */
import type { ReactNode, RefObject } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { ScrollView, type ScrollViewProps } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { InputLegend } from '../InputLegend'
import { NarrowSideMenuContext } from './contexts'
import { SideMenuDivider } from './Divider'
import { SideMenuItem, SideMenuItemCell, SideMenuItemMain, SideMenuItemName } from './Item'
import { SideMenuItemList } from './ItemList'
import { SideMenuListItem } from './ListItem'
import styles from './SideMenu.module.css'

export interface SideMenuProps extends Pick<
  ScrollViewProps,
  'loading' | 'gamepadAlias' | 'delegateFocusByAlias' | 'focusGridIndex'
> {
  children?: ReactNode
  /** Colours the menu, and whatever inside inherits its role. */
  role?: InheritableRole
  /** A note at the end. */
  footer?: ReactNode
  /** Stands above the menu and again below it. */
  spacingAroundSideMenu?: ReactNode
  /**
   * When false, insets and top spacing stay wide in any window. Whether the scroll view floats
   * still follows the window.
   */
  adaptToNarrowScreens?: boolean
  /** For a menu that ends above the input legend bar anyway. */
  hideInputLegendSpace?: boolean
  fullHeight?: boolean
  /** Spoken in this order when focus enters the menu; the role is "menu" unless given. */
  narrationPrefix?: FacetProp<string>
  /**
   * An empty text counts as not given, so the role cannot be silenced by passing one.
   */
  narrationRole?: FacetProp<string>
  narrationSuffix?: FacetProp<string>
  /** Receives the element that scrolls. */
  scrollViewRef?: RefObject<HTMLElement>
}

/** The menu at the side of a screen that chooses what the rest of the screen shows. */
export function SideMenu({
  children,
  role = 'neutral80',
  footer,
  spacingAroundSideMenu,
  adaptToNarrowScreens = true,
  hideInputLegendSpace = false,
  fullHeight = false,
  narrationPrefix = '',
  narrationRole = '',
  narrationSuffix = '',
  scrollViewRef,
  ...scrollViewProps
}: SideMenuProps) {
  const { t } = useLocalization('SideMenu')
  const { background, border } = useSemanticColors(role)
  const breakpoint = useWindowBreakpoint()
  // Decides both the inset, through the context, and the top spacing: a narrow window gives size 2
  // and others 4, and turning the adaptation off gives 4 everywhere.
  const isNarrow = adaptToNarrowScreens && breakpoint === 'narrow'
  // Inside this callback `role` is the spoken role and hides the colour role of the same name.
  const narration = usePropMap(
    (prefix, role, suffix) => joinNarration(prefix, role || t('.narrationRoleMenu'), suffix),
    [t],
    [narrationPrefix, narrationRole, narrationSuffix],
  )
  // The caller's scroll view props are spread first, so the ones written after them win. If
  // `spacingAroundSideMenu` is null or undefined, a desktop window gets a spacing of size 2 above
  // the menu and nothing in its place below. Passing false leaves out both, because `??` does not
  // replace false.
  return (
    <NarrationContext text={narration}>
      <SemanticRoleProvider role={role}>
        <NarrowSideMenuContext.Provider value={isNarrow}>
          <ScrollView
            {...scrollViewProps}
            innerRef={scrollViewRef}
            delegateFocusFromMemory
            floating={breakpoint !== 'desktop'}
            spinnerBackgroundColor="#313233"
            alwaysVisibleChildren={
              spacingAroundSideMenu ?? (breakpoint === 'desktop' && <Spacing size={2} />)
            }
          >
            <div
              className={clsx(
                styles.menu,
                fullHeight && styles.fullHeight,
                background.base,
                border.base,
              )}
            >
              <Spacing size={isNarrow ? 2 : 4} />
              {children}
              {footer && <Footer>{footer}</Footer>}
              <Spacing size={4} />
            </div>
            {!hideInputLegendSpace && <InputLegend.Space extraSpace={<Spacing size={1} />} />}
            {spacingAroundSideMenu}
          </ScrollView>
        </NarrowSideMenuContext.Provider>
      </SemanticRoleProvider>
    </NarrationContext>
  )
}

// These parts also work without a menu around them, but then the context default applies and they
// take the wide inset.
SideMenu.Item = SideMenuItem
SideMenu.ListItem = SideMenuListItem
SideMenu.ItemMain = SideMenuItemMain
SideMenu.ItemName = SideMenuItemName
SideMenu.ItemCell = SideMenuItemCell
SideMenu.Divider = SideMenuDivider
SideMenu.ItemList = SideMenuItemList

/**
 * A component of its own may call its hook although it is drawn only when there is a footer.
 * Written inline in the menu, that call would be conditional, which React does not allow.
 */
function Footer({ children }: { children: ReactNode }) {
  return (
    <div className={styles.footer}>
      <SideMenuItem>
        <Typography type="captionShort" variant={useSemanticVariants().dimmer} align="right">
          {children}
        </Typography>
      </SideMenuItem>
    </div>
  )
}
