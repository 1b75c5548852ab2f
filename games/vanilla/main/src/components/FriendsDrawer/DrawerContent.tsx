import { useRef } from 'react'
import { ButtonType, Landmark, LandmarkShortcut } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { EllipsisPrimitive, TitleBar } from '@pallix/ui-primitive'
import { useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { useGetFriends, useShouldHideAmountOfFriendsOnline } from '@vanilla/ui'
import { clsx } from 'clsx'
import { contents } from './contents'
import { useDrawerContentState } from './drawerContentState'
import styles from './FriendsDrawer.module.css'
import { useDefaultFocusOnOpen } from './useDefaultFocusOnOpen'
import { useResumeFocus } from './useResumeFocus'

export interface DrawerContentProps {
  /** The close button takes the focus when the drawer opens. */
  closeButtonAlias: string
  closeFriendsDrawer: () => void
  isDrawerOpen: Facet<boolean>
  /** The name in telemetry of the screen under the drawer. */
  screenAnalyticsId: string
  role?: InheritableRole
}

/** The panel itself. It keeps the focus inside while it is open. */
export function DrawerContent({
  closeButtonAlias,
  closeFriendsDrawer,
  isDrawerOpen,
  screenAnalyticsId,
  role = 'neutral80',
}: DrawerContentProps) {
  const { t } = useLocalization('FriendsDrawer')
  const panel = useRef<HTMLDivElement>(null)
  const { background, border } = useSemanticColors(role)
  const state = useDrawerContentState()
  const { friendsOnline } = useGetFriends()
  useDefaultFocusOnOpen(closeButtonAlias, isDrawerOpen)
  useResumeFocus(panel, isDrawerOpen)

  const title = useFacetMap(
    (state, { length }) =>
      state === 'friends-list' ? t('.titleWithAmount', [String(length)]) : t('.title'),
    [t],
    [state, friendsOnline],
  )
  const narration = useFacetMap(
    (isAmountHidden, { length }) =>
      [t('.friendsDrawerName'), isAmountHidden ? '' : t('.numberOfFriends', [String(length)])].join(
        NARRATION_SEPARATOR,
      ),
    [t],
    [useShouldHideAmountOfFriendsOnline(), friendsOnline],
  )
  const shownState = useFacetUnwrap(state)
  const Content = typeof shownState === 'string' ? contents[shownState] : undefined
  return (
    <Landmark
      containerRef={panel}
      disabled={useFacetMap((isOpen) => !isOpen, [], [isDrawerOpen])}
      shouldBindFocus
    >
      <div ref={panel} className={clsx(styles.panel, background.base, border.base)}>
        <LandmarkShortcut
          options={{ button: ButtonType.B, inputLegend: t('.backButton') }}
          onClick={closeFriendsDrawer}
        />
        <NarrationContext text={narration}>
          <TitleBar
            right={
              <TitleBar.Buttons.Close.Component
                gamepadAlias={closeButtonAlias}
                narrationSuffix={t('.closeButtonNarrationHint')}
                onClick={closeFriendsDrawer}
              />
            }
          >
            <Typography type="body">
              <EllipsisPrimitive>{title}</EllipsisPrimitive>
            </Typography>
          </TitleBar>
          {Content && <Content isDrawerOpen={isDrawerOpen} screenAnalyticsId={screenAnalyticsId} />}
        </NarrationContext>
      </div>
    </Landmark>
  )
}
