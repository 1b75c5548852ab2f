import { useRef } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetUnwrap, usePropWithDefault, type Facet } from '@pallix/vessa'
import { useGetFriends, useShouldHideAmountOfFriendsOnline } from '@vanilla/ui'
import { DrawerPanel } from '../DrawerPanel'
import { contents, Waiting } from './contents'
import { useDrawerContentState } from './drawerContentState'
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
  role,
}: DrawerContentProps) {
  const { t } = useLocalization('FriendsDrawer')
  const panel = useRef<HTMLDivElement>(null)
  const state = useDrawerContentState()
  const { friendsOnline, isLoading } = useGetFriends()
  useResumeFocus(panel, isDrawerOpen)

  // The game may not have said yet who the player's friends are, or not all of them.
  const title = usePropWithDefault(
    useFacetMap(
      (state, isLoading, { length }) =>
        state === 'friends-list' && !isLoading
          ? t('.titleWithAmount', [String(length)])
          : t('.title'),
      [t],
      [state, isLoading, friendsOnline],
    ),
    t('.title'),
  )
  const narration = usePropWithDefault(
    useFacetMap(
      (isAmountHidden, isLoading, { length }) =>
        joinNarration(
          t('.friendsDrawerName'),
          !isAmountHidden && !isLoading && t('.numberOfFriends', [String(length)]),
        ),
      [t],
      [useShouldHideAmountOfFriendsOnline(), isLoading, friendsOnline],
    ),
    t('.friendsDrawerName'),
  )
  const shownState = useFacetUnwrap(state)
  const Content = typeof shownState === 'string' ? contents[shownState] : Waiting
  return (
    <DrawerPanel
      innerRef={panel}
      title={title}
      narration={narration}
      isOpen={isDrawerOpen}
      onClose={closeFriendsDrawer}
      closeLegend={t('.backButton')}
      closeButtonAlias={closeButtonAlias}
      closeButtonHint={t('.closeButtonNarrationHint')}
      role={role}
    >
      <Content isDrawerOpen={isDrawerOpen} screenAnalyticsId={screenAnalyticsId} />
    </DrawerPanel>
  )
}
