/*
 * Offers developers a button that applies test settings to a new world, and a link that explains
 * them. What the button does depends on the route: within world creation it changes the data being
 * edited, elsewhere it goes to the route for a test world. Either way the drawer closes
 * afterwards.
 */
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { useRoutePathname, useRouterAPI } from '@pallix/router'
import { Button, Link } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { NO_VALUE } from '@pallix/vessa'
import { useCreation } from '../../hooks'
import { MessageModal } from '../MessageModal'
import { useSetTestSettingsAndCreateWorld } from '../WorldSettings/tabs/CreateTestWorldTab'

/** Gives the next world the settings that developers test with, from whichever screen. */
export function CreateTestWorldTool({ closeDrawer }: { closeDrawer: () => void }) {
  const { push } = useRouterAPI()
  const pathname = useRoutePathname()
  // The modal is defined below as a constant. Reading it here works because rendering starts only
  // after the module has loaded.
  const explain = CreateTestWorldInfoModal.useShowModal()
  // Takes the general, advanced and cheats parts of the world being created, the data that the
  // settings are applied to.
  const applyTestSettings = useSetTestSettingsAndCreateWorld({
    generalData: useCreation(({ worldCreationData }) => worldCreationData.general),
    advancedData: useCreation(({ worldCreationData }) => worldCreationData.advanced),
    cheatsData: useCreation(({ worldCreationData }) => worldCreationData.cheats),
  })
  const createTestWorld = () => {
    const path = pathname.get()
    // A path without a value counts as not creating, so the press navigates. "/create-new-world"
    // and whatever lies beneath it apply the settings in place, with no navigation that would
    // leave the current tab.
    const isCreating = path !== NO_VALUE && path.startsWith('/create-new-world')
    if (isCreating) applyTestSettings(false)
    else push('/create-new-world/create-test-world')
    // Comes last and on both branches, so that the drawer does not stay open over the result.
    closeDrawer()
  }
  return (
    <>
      <Button inputLegend="Create Test World" onClick={createTestWorld}>
        Create Test World
      </Button>
      <Spacing size={2} />
      <Link onClick={() => explain({})}>What does this do?</Link>
    </>
  )
}

/**
 * The list is plain text and is not derived from the settings that get applied, so a change to
 * those has to be repeated here.
 */
const CreateTestWorldInfoModal = registerModal(function CreateTestWorldInfoModal() {
  const close = useCloseThisModal()
  return (
    <MessageModal
      title="Create Test World"
      text={[
        'This button applies the following settings on the Create New World screen:',
        'Game Mode: Creative',
        'Flat World: true',
        'Cheats Enabled: true',
        'Daylight cycle: Always Day',
        'Mob spawning: false',
        'Weather: false',
        'Keep Inventory: true',
        "Any other settings which don't conflict with the above will remain unchanged.",
      ]}
      buttons={[
        { label: 'Back', gamepadAlias: 'CreateTestWorldInfoModal-close-btn', onClick: close },
      ]}
      onClose={close}
      onOverlayClick={close}
    />
  )
})
