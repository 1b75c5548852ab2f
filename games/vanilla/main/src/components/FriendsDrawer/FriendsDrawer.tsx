/*
 * Wraps a screen in a drawer and owns the one piece of state behind it, whether the drawer is
 * open. The screen is passed as a render function and receives the controls, so it can place its
 * own means of opening. The overlay, the close action of the content and the keyboard shortcut all
 * work on that same state.
 */
import { useCallback, useMemo } from 'react'
import { useIsFocusInputGamepad } from '@pallix/device-information'
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { Drawer } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useFacetState } from '@pallix/vessa'
import { useButtonTelemetry, useGetFriends, type FriendsDrawerProps } from '@vanilla/ui'
import { FriendJoins } from '../PlayerListItem'
import { DrawerContent } from './DrawerContent'

const DEFAULT_FOCUS_ALIAS = 'friends-close-btn'

/** The player's friends, in a panel that slides in over a screen. Y on a keyboard opens it. */
export function FriendsDrawer({
  children,
  screenAnalyticsId = '',
  role = 'neutral80',
}: FriendsDrawerProps & { role?: InheritableRole }) {
  const [isOpen, setIsOpen] = useFacetState(false)
  // isOpen is the facet here and not its current value, so opening and closing do not make a new
  // controls object.
  const controls = useMemo(
    () => ({
      // Flips whatever value is current, so the callback need not be made again when the state
      // changes.
      toggleFriendsDrawer: () => setIsOpen((isOpen) => !isOpen),
      openFriendsDrawer: () => setIsOpen(true),
      closeFriendsDrawer: () => setIsOpen(false),
      isFriendsDrawerOpen: isOpen,
    }),
    [isOpen, setIsOpen],
  )
  const { toggleFriendsDrawer, closeFriendsDrawer } = controls

  const reportButton = useButtonTelemetry()
  const { friends } = useGetFriends()
  // Takes the friends from the facet for the count, so a changing list does not have to render
  // this component again.
  const reportShortcut = useFacetCallback(
    (friends) => () => {
      const friendsCount = String(friends.length)
      reportButton({
        button: 'FriendsShortcut',
        screen: screenAnalyticsId,
        details: { friendsCount },
      })
    },
    [reportButton, screenAnalyticsId],
    [friends],
  )
  const pressShortcut = useCallback(() => {
    // Because the shortcut toggles, a press that closes the drawer is reported just like one that
    // opens it.
    reportShortcut()
    toggleFriendsDrawer()
  }, [reportShortcut, toggleFriendsDrawer])

  return (
    <Drawer
      anchor={Drawer.Anchor.Right}
      isOpen={isOpen}
      onOverlayClick={closeFriendsDrawer}
      drawerContent={
        <FriendJoins>
          <DrawerContent
            closeButtonAlias={DEFAULT_FOCUS_ALIAS}
            closeFriendsDrawer={closeFriendsDrawer}
            isDrawerOpen={isOpen}
            screenAnalyticsId={screenAnalyticsId}
            role={role}
          />
        </FriendJoins>
      }
    >
      {children(controls)}
      <ToggleDrawerShortcut onClick={pressShortcut} />
    </Drawer>
  )
}

/** For keyboards alone: with a gamepad, screens have their own use for Y. */
function ToggleDrawerShortcut({ onClick }: { onClick: () => void }) {
  // Follows the input device: the shortcut is off while a gamepad has the focus input and comes
  // back afterwards, without being mounted again.
  const options = useFacetMap(
    (isGamepad) => ({ button: ButtonType.Y, disabled: isGamepad }),
    [],
    [useIsFocusInputGamepad()],
  )
  return <LandmarkShortcut options={options} onClick={onClick} />
}
