/*
 * Turns a player into a menu of options and carries out the one that is picked. Which entries
 * there are is decided by getOptions; items gives them their labels, icons and narration, and
 * choose looks up the effect of the picked value, runs it and closes the menu. Both are derived
 * from the same profile and account facets, so the labels and the effects are about the same
 * player.
 */
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { ModalMenu } from '@pallix/ui'
import { IconExternalLinkWhite } from '@pallix/ui-icons'
import {
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  useSharedFacet,
  type FacetProp,
} from '@pallix/vessa'
import {
  playerSocialManagerFacet,
  userAccountFacet,
  WebBrowserLink,
  webBrowserFacet,
  type PlayerProfile,
} from '@vanilla/engine'
import { reportPlayerPath, toQuery } from '../../../helper/paths'
import { getOptions, isAddedFriend, PlayerOption } from './playerOption'

export interface PlayerOptionsProps {
  player: FacetProp<PlayerProfile>
  /** Asks for the dialog about sharing, which opens before the menu closes. */
  onShare: () => void
  /**
   * Gets the option whose effect has just been started, or nothing when the menu is closed without
   * a pick.
   */
  onClose: (option?: PlayerOption) => void
}

/** Everything that can be done with a player besides what the card offers. */
export function PlayerOptions({ player, onShare, onClose }: PlayerOptionsProps) {
  const { t } = useLocalization('PlayerOptionsModal')
  const { push } = useRouterAPI()
  const profile = useFacetWrap(player)
  const account = useSharedFacet(userAccountFacet)

  // The numbers are taken after getOptions has dropped what does not apply, so they have no gaps.
  // Of five entries the third has index 2: its alias is options2, and its enumeration is given 3
  // and 5.
  const items = useFacetMap(
    (player, { platform }, account) =>
      getOptions(player, platform, account).map(
        ({ value, key, isExternal, isSelected, waitsToBeRead }, index, { length }) => ({
          value,
          label: t(key),
          imageSource: isExternal ? IconExternalLinkWhite.imgSrc : undefined,
          isSelectable: isSelected !== undefined,
          isSelected,
          waitsToBeRead,
          gamepadAlias: `options${index}`,
          enumeration: t('.optionsEnumeration', [String(index + 1), String(length)]),
        }),
      ),
    [t],
    [profile, useSharedFacet(deviceInformationFacet), account],
  )

  const choose = useFacetCallback(
    (player, account, manager, webBrowser) => (option: PlayerOption) => {
      const { zuid, displayName, isBlocked, isMuted } = player
      // The Record type demands an effect for every PlayerOption, so a new member of the enum does
      // not compile until it has one here.
      const effects: Record<PlayerOption, () => void> = {
        [PlayerOption.RemoveFriend]: () => manager.removeFriend(zuid),
        // One entry serves both ways: a blocked player is unblocked, any other is blocked. Mute
        // works alike.
        [PlayerOption.Block]: () => (isBlocked ? manager.unblock(zuid) : manager.block(zuid)),
        [PlayerOption.Mute]: () => (isMuted ? manager.unmute(zuid) : manager.mute(zuid)),
        [PlayerOption.Report]: () =>
          push(reportPlayerPath({ gamertag: displayName, zuid, isFriend: isAddedFriend(player) })),
        [PlayerOption.ViewZentroProfile]: () =>
          webBrowser.openLinkWithParams(
            WebBrowserLink.ZentroAccountProfile,
            toQuery({ gamertag: displayName, zuid, uuid: 0 }),
          ),
        [PlayerOption.ShareMyProfile]: onShare,
        [PlayerOption.SignOut]: () => account.signOutOfHalvernAccount(),
        [PlayerOption.PrivacyAndSafety]: () =>
          webBrowser.openLink(WebBrowserLink.ZentroPrivacyAndOnlineSafety),
        [PlayerOption.ManageAccountZentroApp]: () => account.manageHalvernAccount(),
      }
      effects[option]()
      // Does not wait for what the effect has started; the menu closes in the same turn.
      onClose(option)
    },
    [push, onShare, onClose],
    [profile, account, useSharedFacet(playerSocialManagerFacet), useSharedFacet(webBrowserFacet)],
  )
  return (
    <ModalMenu
      isOpen
      title={t('.optionsTitle')}
      items={items}
      onItemSelect={choose}
      onClose={() => onClose()}
    />
  )
}

export const PlayerOptionsModal = registerModal(PlayerOptions)
