/*
 * Draws the side menu of the add-friend screen and builds its narration prefix from the current
 * player's profile.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { SideMenu } from '@pallix/ui'
import { useFacetMap } from '@pallix/vessa'
import { AddFriendSideMenuContent } from '../../components/AddFriendSideMenuContent'
import { useCurrentPlayerProfileFacet } from '../../hooks'

/** How others find the player. */
export function AddFriendSideMenu() {
  const { t } = useLocalization('AddFriendSideMenu.narration')
  // Until the profile is loaded, both names go in as false and `data` is not read; the group text
  // is passed either way.
  const narration = useFacetMap(
    ({ loaded, data }) =>
      joinNarration(loaded && data.displayName, loaded && data.realName, t('.group')),
    [t],
    [useCurrentPlayerProfileFacet()],
  )
  return (
    <SideMenu narrationPrefix={narration}>
      <SideMenu.Item>
        <AddFriendSideMenuContent />
      </SideMenu.Item>
    </SideMenu>
  )
}
