/*
 * Lists the dialogs of the world settings as buttons and writes the outcome of the last one below
 * them. Most are opened through the modal manager, with props built at the press from `tell` and
 * `hide`. The error dialogs and the prompt work the other way round: their buttons change the
 * game's shared facets, and what is mounted at the end of the page reacts to that.
 */
import { useHideModal, type RegisteredModal } from '@pallix/modal-manager'
import { Button, Typography } from '@pallix/ui'
import {
  createStaticFacet,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import {
  createNewWorldFacet,
  CreateOnVantalsError,
  CreateWorldError,
  PackActionError,
  PackType,
  resourcePacksFacet,
  type CreateNewWorldFacet,
} from '@vanilla/engine'
import {
  BehaviorPacksConfirmationModal,
  CreateOnVantalsErrorModal,
  CreateWorldErrorModal,
  HardcoreModeWorldWarningModal,
  InProgressModal,
  LeavingCNWForMarketplaceModal,
  LoseYourChangesModal,
  MultiplayerPlatformLockedModal,
  OptBackModal,
  Prompt,
  ResourcePacksDependencyWarningModal,
  ResourcePacksDownloadAndActivateModal,
  ResourcePacksErrorModal,
  ResourcePacksPlatformLockedModal,
} from '../../games/vanilla/main/src/components/WorldSettings/modals'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * What a dialog's props may use from the page. Each entry in `openers` takes only the parts it
 * needs.
 */
interface Page {
  /** Shows what came of a dialog. */
  tell: (what: string) => void
  /**
   * Comes from the modal manager and takes no argument, so it can be handed over directly as a
   * cancel or close callback.
   */
  hide: () => void
}

/** A button with the name of a dialog, which it opens. */
const opens = <P extends object>(modal: RegisteredModal<P>, getProps: (page: Page) => P) =>
  function Opener({ name, tell }: { name: string; tell: Page['tell'] }) {
    // `opens` returns a component rather than an element because these hooks have to run inside
    // one.
    const show = modal.useShowModal()
    const hide = useHideModal()
    // `getProps` runs at the press and not during rendering, so each opening gets fresh props and
    // any side effect in it starts only then.
    return <Open name={name} onClick={() => show(getProps({ tell, hide }))} />
  }

/**
 * Shared by both kinds of opener, so they look alike whether a modal or a facet stands behind the
 * button.
 */
const Open = ({ name, onClick }: { name: string; onClick: () => void }) => (
  <Button onClick={onClick} inputLegend="Open">
    {name}
  </Button>
)

const multiplayer = { multiplayerGame: false }
/**
 * The fields the pack dialogs have in common. Each entry spreads them first and then adds its own
 * callbacks and sizes.
 */
const pack = {
  packId: 'wings',
  packName: createStaticFacet('Wings of the North'),
  packType: PackType.Resource,
}
/**
 * The name doubles as the id, so removing the second pack reports 'removed Deep Shadows'.
 */
const lockedPacks = ['Living Light', 'Deep Shadows', 'Mirror Lakes'].map((name) => ({
  id: name,
  name,
  isPlatformLocked: true,
}))

/**
 * The keys become the buttons' names. They need not be names of modals: the behaviour pack dialog
 * appears twice, once for each `type`. The components are made once for the module; made during
 * rendering, they would be new types each time and React would remount them.
 */
const openers = {
  HardcoreModeWorldWarningModal: opens(HardcoreModeWorldWarningModal, ({ tell, hide }) => ({
    onSubmit: () => tell('created'),
    onCancel: hide,
  })),
  LeavingCNWForMarketplaceModal: opens(LeavingCNWForMarketplaceModal, ({ tell }) => ({
    onAccept: () => tell('went to the store'),
  })),
  LoseYourChangesModal: opens(LoseYourChangesModal, ({ tell, hide }) => ({
    onLeave: () => tell('left'),
    onClose: hide,
  })),
  OptBackModal: opens(OptBackModal, ({ tell, hide }) => ({
    closeModal: hide,
    optOutCallback: () => tell('opted out'),
  })),
  ActivateBehaviorPack: opens(BehaviorPacksConfirmationModal, ({ tell }) => ({
    ...pack,
    type: 'activate' as const,
    onAccept: () => tell('activated'),
  })),
  DeactivateBehaviorPack: opens(BehaviorPacksConfirmationModal, ({ tell }) => ({
    ...pack,
    type: 'deactivate' as const,
    onAccept: () => tell('removed'),
  })),
  MultiplayerPlatformLockedModal: opens(MultiplayerPlatformLockedModal, ({ tell }) => ({
    multiplayerData: createStaticFacet(multiplayer),
    activePacks: createStaticFacet(lockedPacks),
    // `id` gets its type from the modal's own props, through the type parameter of `opens`.
    onDeactivatePack: (id) => tell(`removed ${id}`),
  })),
  ResourcePacksPlatformLockedModal: opens(ResourcePacksPlatformLockedModal, ({ tell }) => ({
    ...pack,
    packSize: createStaticFacet('48.2 MB'),
    multiplayerData: multiplayer,
    onActivatePack: () => tell('activated'),
  })),
  ResourcePacksDependencyWarningModal: opens(ResourcePacksDependencyWarningModal, ({ tell }) => ({
    ...pack,
    onAccept: () => tell('activated'),
  })),
  ResourcePacksDownloadAndActivateModal: opens(
    ResourcePacksDownloadAndActivateModal,
    ({ tell }) => ({
      ...pack,
      packSize: '48.2 MB',
      supportsSizeQuery: createStaticFacet(true),
      availableSize: createStaticFacet('3.1 GB'),
      // The first argument is not needed here; the line on the page uses the second, the name.
      onAccept: (_, name) => tell(`downloads ${name}`),
    }),
  ),
  ResourcePacksErrorModal: opens(ResourcePacksErrorModal, () => ({
    errorCode: PackActionError.VersionTooLow,
  })),
  InProgressModal: opens(InProgressModal, ({ hide }) => {
    // This dialog is given no callback, so a timer started at the press hides it after three
    // seconds.
    setTimeout(hide, 3000)
    return { title: 'Clearing player data', description: 'This takes a few seconds.' }
  }),
}

/** The dialogs of the world settings, each opened by its name. */
export default function WorldSettingsModals() {
  // `setLast` is passed to the openers as `tell`, so any string a dialog reports replaces the one
  // before.
  const [last, setLast] = useFacetState('nothing')
  return (
    <>
      <Ground>
        <div className={styles.row}>
          {Object.entries(openers).map(([name, Opener]) => (
            <Opener key={name} name={name} tell={setLast} />
          ))}
          <OpenersOfTheGame />
        </div>
        <Typography type="body">{useFacetMap((last) => `Last: ${last}`, [], [last])}</Typography>
      </Ground>
      <Mount when={useHasError(({ createWorldError }) => createWorldError)}>
        <CreateWorldErrorModal.Component />
      </Mount>
      <Mount when={useHasError(({ createOnVantalsError }) => createOnVantalsError)}>
        <CreateOnVantalsErrorModal.Component />
      </Mount>
      <Prompt />
    </>
  )
}

/** These come up by themselves when the game has something to say. */
function OpenersOfTheGame() {
  // The same shared facet that `useHasError` reads, which is how a press here makes an error
  // dialog appear in the page above.
  const creation = useSharedFacet(createNewWorldFacet)
  // The outer function receives the facet's current value, the inner one is the click handler.
  // `void` drops the value of the assignment, so the handler returns nothing.
  const failWorld = useFacetCallback(
    (creation) => () => void (creation.createWorldError = CreateWorldError.NOT_ENOUGH_STORAGE),
    [],
    [creation],
  )
  const failVantals = useFacetCallback(
    (creation) => () =>
      void (creation.createOnVantalsError = CreateOnVantalsError.CROSS_PLATFORM_RESTRICTED),
    [],
    [creation],
  )
  // Sets a flag on the prompt in the resource packs facet instead of showing a modal. `Prompt` is
  // always mounted on the page, without a condition around it.
  const ask = useFacetCallback(
    ({ prompt }) =>
      () =>
        void (prompt.active = true),
    [],
    [useSharedFacet(resourcePacksFacet)],
  )
  return (
    <>
      <Open name="CreateWorldErrorModal" onClick={failWorld} />
      <Open name="CreateOnVantalsErrorModal" onClick={failVantals} />
      <Open name="Prompt" onClick={ask} />
    </>
  )
}

/**
 * Compares with null and not by truthiness, so an error code of 0 still counts as an error, while
 * null and undefined both mean there is none.
 */
function useHasError(select: (creation: CreateNewWorldFacet) => number | null | undefined) {
  return useFacetMap(
    (creation) => select(creation) != null,
    [],
    [useSharedFacet(createNewWorldFacet)],
  )
}
