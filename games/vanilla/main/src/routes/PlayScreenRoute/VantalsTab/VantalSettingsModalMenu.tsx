/*
 * Offers an owner two settings screens in a modal menu and opens the chosen one for the given
 * server. The chosen item's value is looked up in `paths`, and the id is appended to the result.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { ModalMenu } from '@pallix/ui'
import { IconEdit, IconSettings } from '@pallix/ui-icons'
import { useFacetCallback, type Facet } from '@pallix/vessa'

/**
 * These numbers are both the menu values and the keys of `paths`. `EDIT` is 0 and therefore falsy,
 * so test for a missing action by comparing with undefined.
 */
export enum VantalsSettingsActionType {
  EDIT = 0,
  VANTAL_SETTINGS = 1,
}

/** Both are screens of the game. */
const paths = {
  [VantalsSettingsActionType.EDIT]: '/edit-vantal-world/',
  [VantalsSettingsActionType.VANTAL_SETTINGS]: '/vantal-settings/',
}

export interface VantalSettingsModalMenuProps {
  vantalId: Facet<string>
  onClose: () => void
}

/** What owners can change about their hosted server. */
export const VantalSettingsModalMenu = registerModal(function VantalSettingsModalMenu({
  vantalId,
  onClose,
}: VantalSettingsModalMenuProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.vantalSettingsModalMenu')
  const { push } = useRouterAPI()
  // The paths end in a slash and the id is a string, so id '42' with `EDIT` gives
  // '/edit-vantal-world/42'. Closing comes first, so the owner of the modal hides it before the
  // route changes.
  const open = useFacetCallback(
    (id) => (action: VantalsSettingsActionType) => {
      onClose()
      push(paths[action] + id)
    },
    [onClose, push],
    [vantalId],
  )
  return (
    <ModalMenu
      isOpen
      title={t('.title')}
      items={[
        {
          value: VantalsSettingsActionType.EDIT,
          label: t('.edit'),
          enumeration: t('.optionsEnumeration', ['1', '2']),
          gamepadAlias: 'sub',
          Icon: IconEdit,
        },
        {
          value: VantalsSettingsActionType.VANTAL_SETTINGS,
          label: t('.vantalSettings'),
          enumeration: t('.optionsEnumeration', ['2', '2']),
          gamepadAlias: 'join',
          Icon: IconSettings,
        },
      ]}
      onClose={onClose}
      onItemSelect={open}
    />
  )
})
