/*
 * Registers a menu of up to three options for a post or comment. All three are listed with a
 * visibility worked out from the player's role and the kind of post, then the hidden ones are
 * dropped and the rest numbered. The chosen value picks one of the callbacks.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { ModalMenu } from '@pallix/ui'
import { usePropMap, type FacetProp } from '@pallix/vessa'

/**
 * Used both as the items' values and as keys of `actions`, so a new option needs an entry in each.
 */
export enum VantalsStoriesOptions {
  DELETE = 0,
  NOTIFY = 1,
  REPORT = 2,
}

const { DELETE, NOTIFY, REPORT } = VantalsStoriesOptions

export interface VantalsStoriesOptionsModalProps {
  /** The player wrote what the menu is about. */
  isAuthor: FacetProp<boolean>
  /** The server is the player's. */
  isVantalOwner: FacetProp<boolean>
  /** The menu is about a comment. */
  isCommentOptions?: boolean
  /** The game wrote the post. */
  isEvent?: FacetProp<boolean>
  onClose: () => void
  onDelete: () => void
  onNotify: () => void
  onReport: () => void
}

/** What a player can do about a post or a comment. Whoever shows the menu closes it. */
export const VantalsStoriesOptionsModal = registerModal(function VantalsStoriesOptionsModal({
  isAuthor,
  isVantalOwner,
  isCommentOptions = false,
  isEvent = false,
  onClose,
  onDelete,
  onNotify,
  onReport,
}: VantalsStoriesOptionsModalProps) {
  const { t } = useLocalization('VantalsStories.feedPost')
  // An owner may delete events as well, an author may not. Numbering comes after the filter, so it
  // counts what is shown: for another's story an owner gets deletion as 1 of 2 and report as 2 of
  // 2, though report stands third in the list.
  const items = usePropMap(
    (isAuthor, isOwner, isEvent) =>
      [
        {
          value: DELETE,
          gamepadAlias: 'OPTION-DELETE',
          label: t(isCommentOptions ? '.options.comment.delete' : '.options.delete'),
          isVisible: isOwner || (isAuthor && !isEvent),
        },
        {
          value: NOTIFY,
          gamepadAlias: 'OPTION-NOTIFY',
          label: t('.options.notify'),
          isVisible: !isOwner,
        },
        {
          value: REPORT,
          gamepadAlias: 'OPTION-REPORT',
          label: t('.options.report'),
          isVisible: !isAuthor && !isEvent,
        },
      ]
        .filter(({ isVisible }) => isVisible)
        .map(({ isVisible: _, ...item }, index, { length }) => ({
          ...item,
          enumeration: t('.options.enumeration', [String(index + 1), String(length)]),
        })),
    [t, isCommentOptions],
    [isAuthor, isVantalOwner, isEvent],
  )
  // Built on each render, so a choice runs the callbacks passed last.
  const actions = { [DELETE]: onDelete, [NOTIFY]: onNotify, [REPORT]: onReport }
  return (
    <ModalMenu
      isOpen
      title={t('.options')}
      items={items}
      itemTypeNarration={t('.button')}
      onClose={onClose}
      onItemSelect={(option) => actions[option]()}
    />
  )
})
