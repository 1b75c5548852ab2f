/*
 * Keeps platform-locked packs and multiplayer apart, with one modal for each order in which the
 * player can ask for them. The first lists the locked packs among the active ones, has them
 * deactivated and then sets `multiplayerGame` to true. The second sets `multiplayerGame` to false
 * and then activates the pack. Both write straight to the multiplayer record they were given, and
 * going back closes the modal and changes neither side.
 */
import { filter, map, some } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import {
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  usePropMap,
  type Facet,
} from '@pallix/vessa'
import { PackType, type MultiplayerWorldSettings, type ResourcePack } from '@vanilla/engine'
import { MessageModal } from '../../MessageModal'
import type { PackActions } from '../props'

/*
 * A pack that is locked to its platform is never active in a multiplayer game. Whichever of the two
 * the player wants last, the other has to go first.
 */

type MultiplayerSwitch = Pick<MultiplayerWorldSettings, 'multiplayerGame'>

const isLocked = ({ isPlatformLocked }: Pick<ResourcePack, 'isPlatformLocked'>) => isPlatformLocked

export interface MultiplayerPlatformLockedModalProps {
  multiplayerData: Facet<MultiplayerSwitch>
  activePacks: Facet<ArrayLike<Pick<ResourcePack, 'id' | 'name' | 'isPlatformLocked'>>>
  /**
   * Without it no pack is removed, so the check in `removePacks` still finds the locked ones and
   * leaves multiplayer as it was.
   */
  onDeactivatePack?: PackActions['onDeactivatePack']
}

/** The player switches multiplayer on. */
export const MultiplayerPlatformLockedModal = registerModal(
  function MultiplayerPlatformLockedModal({
    multiplayerData,
    activePacks,
    onDeactivatePack,
  }: MultiplayerPlatformLockedModalProps) {
    const { t } = useLocalization('CreateNewWorld.multiplayerPlatformLockedModal')
    const close = useCloseThisModal()
    // The packs come as an `ArrayLike`, which promises no array methods; hence the imported
    // helpers here and below.
    const lockedPacks = useFacetMap((packs) => filter(packs, isLocked), [], [activePacks])
    const hasSeveral = useFacetUnwrap(useFacetMap(({ length }) => length > 1, [], [lockedPacks]))
    const text = useFacetMap(
      (packs) => {
        // The first name is split off because the plural message takes it as a parameter of its
        // own, after the rest. Packs A, B and C give `['B, C', 'A']`; A alone gives `['A']` and
        // the singular message. The default covers an empty list, which also takes the singular.
        const [first = '', ...others] = map(packs, ({ name }) => name)
        return others.length
          ? t('.messagePlural', [others.join(', '), first])
          : t('.messageSingular', [first])
      },
      [t],
      [lockedPacks],
    )
    // Looks at `activePacks` anew when called, not at the list that the click began with, so that
    // `removePacks` can see what its own calls have changed.
    const hasLockedPack = useFacetCallback(
      (packs) => () => some(packs, isLocked),
      [],
      [activePacks],
    )
    const removePacks = useFacetCallback(
      (multiplayer, packs) => () => {
        close()
        // Walks the list of locked packs as it was at the click, while the calls may be changing
        // the active packs underneath.
        packs.forEach(({ id }) => onDeactivatePack?.(id, PackType.Resource))
        // The game may have kept one.
        if (!hasLockedPack()) multiplayer.multiplayerGame = true
      },
      [close, onDeactivatePack, hasLockedPack],
      [multiplayerData, lockedPacks],
    )
    return (
      <MessageModal
        title={t(hasSeveral === true ? '.titlePlural' : '.titleSingular')}
        text={text}
        buttons={[
          {
            label: t(hasSeveral === true ? '.removeButtonPlural' : '.removeButtonSingular'),
            inputLegend: t('.removeInputLegend'),
            variant: 'primary',
            waitsToBeRead: true,
            onClick: removePacks,
          },
          {
            label: t('.goBackButton'),
            inputLegend: t('.closeInputLegend'),
            gamepadAlias: 'mpl-modal-go-back',
            onClick: close,
          },
        ]}
        onClose={close}
      />
    )
  },
)

export interface ResourcePacksPlatformLockedModalProps {
  /** The live record. */
  multiplayerData: MultiplayerSwitch
  packId: string
  packName: Facet<string>
  /**
   * Not shown here, only passed on to `onActivatePack`.
   */
  packSize: Facet<string>
  packType: PackType
  onActivatePack: PackActions['onActivatePack']
}

/** The player activates such a pack in a multiplayer game. */
export const ResourcePacksPlatformLockedModal = registerModal(
  function ResourcePacksPlatformLockedModal({
    multiplayerData,
    packId,
    packName,
    packSize,
    packType,
    onActivatePack,
  }: ResourcePacksPlatformLockedModalProps) {
    const { t } = useLocalization('CreateNewWorld.resourcePacksPlatformLockedModal')
    const close = useCloseThisModal()
    return (
      <MessageModal
        title={t('.title')}
        text={usePropMap((name) => t('.body', [name]), [t], [packName])}
        center
        buttons={[
          {
            label: t('.turnOffMultiplayerAndApplyPackButton'),
            inputLegend: t('.removeInputLegend'),
            variant: 'primary',
            onClick: () => {
              // The order matters: multiplayer has to be off before the pack is activated, or the
              // two would be on together for a moment.
              close()
              multiplayerData.multiplayerGame = false
              onActivatePack(packId, packType, packName, packSize)
            },
          },
          {
            label: t('.goBackButton'),
            inputLegend: t('.closeInputLegend'),
            gamepadAlias: 'rpl-modal-go-back',
            onClick: close,
          },
        ]}
        onClose={close}
        onOverlayClick={close}
      />
    )
  },
)
