/*
 * Turns a fixed list of options into a modal menu: the preview flag filters the list, then each
 * entry is translated and numbered. Picking an entry closes the menu and runs the action stored
 * under the entry's value. Adding and joining go to the caller's callbacks, while learning more
 * navigates from here.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { ModalMenu } from '@pallix/ui'
import { IconEnter, IconInfo, IconPlus } from '@pallix/ui-icons'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { isPreviewBuildSelector } from '@vanilla/engine'
import { vantalsPDPPath } from '../../../helper/paths'

export enum VantalsActionType {
  ADD = 0,
  JOIN = 1,
  LEARN = 2,
}

/**
 * Labels are keys relative to the localization scope used below, so they mean nothing until t has
 * resolved them.
 */
const options = [
  { value: VantalsActionType.ADD, label: '.addVantal', gamepadAlias: 'sub', Icon: IconPlus },
  { value: VantalsActionType.JOIN, label: '.joinVantal', gamepadAlias: 'join', Icon: IconEnter },
  { value: VantalsActionType.LEARN, label: '.learnMore', gamepadAlias: 'learn', Icon: IconInfo },
]

export interface VantalsOptionsModalMenuProps {
  onClose: () => void
  onAddVantalSubscription: () => void
  onJoinExistingVantal: () => void
}

/** The ways to one more hosted server. Preview builds sell none. */
export const VantalsOptionsModalMenu = registerModal(function VantalsOptionsModalMenu({
  onClose,
  onAddVantalSubscription,
  onJoinExistingVantal,
}: VantalsOptionsModalMenuProps) {
  const { t } = useLocalization('PlayScreen.vantalsTab.vantalsOptionsModalMenu')
  const { push } = useRouterAPI()
  // Numbering follows the filter, so the count matches what is shown: three options give 1 of 3 to
  // 3 of 3, and a preview build, which drops ADD, gives 1 of 2 and 2 of 2.
  const items = useFacetMap(
    (isPreviewBuild) =>
      options
        .filter(({ value }) => !isPreviewBuild || value !== VantalsActionType.ADD)
        .map((option, index, { length }) => ({
          ...option,
          label: t(option.label),
          enumeration: t('.optionsEnumeration', [String(index + 1), String(length)]),
        })),
    [t],
    [useSharedFacet(isPreviewBuildSelector)],
  )
  // Looked up by the value of the picked option, so an option added above needs an entry here too.
  const actions = {
    [VantalsActionType.ADD]: onAddVantalSubscription,
    [VantalsActionType.JOIN]: onJoinExistingVantal,
    [VantalsActionType.LEARN]: () => push(vantalsPDPPath),
  }
  return (
    <ModalMenu
      isOpen
      title={t('.title')}
      items={items}
      onClose={onClose}
      onItemSelect={(action) => {
        onClose()
        actions[action]()
      }}
    />
  )
})
