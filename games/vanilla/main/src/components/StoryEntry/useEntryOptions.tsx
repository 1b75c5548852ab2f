import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import {
  vantalActionsFacet,
  vantalDataFacet,
  type StoryComment,
  type VantalStory,
} from '@vanilla/engine'
import { useCallback } from 'react'
import { PostType, vantalStoryReportPath } from '../../helper/paths'
import { useIsVantalOwner } from '../../hooks'
import { EntryOutcomes } from './EntryOutcomes'
import { ConfirmDeleteStoryModal, ConfirmNotifyStoryModal } from './optionModals'
import { VantalsStoriesOptionsModal } from './VantalsStoriesOptionsModal'

/** What a post and a comment have in common. Only a comment has a parent: its post. */
export type Entry = Pick<StoryComment, keyof StoryComment & keyof VantalStory> &
  Partial<Pick<StoryComment, 'parentId'>>

export interface EntryOptions {
  entry: Facet<Entry>
  type: PostType
  /** The game wrote the post. */
  isEvent?: FacetProp<boolean>
  /**
   * Deletes in place of the entry itself, and then also tells of a failure: for an entry whose row
   * may be gone by then.
   */
  deleteEntry?: (id: string) => void
}

/** Whom the open menu is about, and what it asks. Another entry may move into the row meanwhile. */
interface Menu {
  id: string
  parentId: string
  question?: 'delete' | 'notify'
}

/** Opens the menu of an entry, and draws it, its questions and what comes of them. */
export function useEntryOptions({ entry, type, isEvent = false, deleteEntry }: EntryOptions) {
  const { push } = useRouterAPI()
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const [menu, setMenu] = useFacetState<Menu | null>(null)
  const close = useCallback(() => setMenu(null), [setMenu])
  const openOptions = useFacetCallback(
    ({ id, parentId = '' }) =>
      () =>
        setMenu({ id, parentId }),
    [setMenu],
    [entry],
  )
  useFacetEffect(
    ({ id }, menu) => {
      if (menu && menu.id !== id) close()
    },
    [close],
    [entry, menu],
  )

  const ask = (question: Menu['question']) => setMenu((menu) => menu && { ...menu, question })
  const confirmDeletion = useFacetCallback(
    (actions, menu) => () => {
      close()
      if (!menu) return
      if (deleteEntry) deleteEntry(menu.id)
      else actions.delete(menu.id, menu.parentId)
    },
    [close, deleteEntry],
    [actionsFacet, menu],
  )
  const confirmNotice = useFacetCallback(
    (actions, menu) => () => {
      close()
      if (menu) actions.reportToClubOwner(menu.id, menu.parentId)
    },
    [close],
    [actionsFacet, menu],
  )
  const openReport = useFacetCallback(
    (menu, { vantalId }) =>
      () => {
        close()
        if (menu) push(vantalStoryReportPath(type, menu.id, vantalId))
      },
    [close, push, type],
    [menu, useRouteParams<{ vantalId?: string }>()],
  )

  const data = useSharedFacet(vantalDataFacet)
  const isAuthor = useFacetMap(
    ({ authorZuid }, { userZuid }) => authorZuid === userZuid,
    [],
    [entry, data],
  )
  const isOwner = useIsVantalOwner()
  const isOpen = useFacetMap((menu) => menu !== null, [], [menu])
  const question = useFacetMap((menu) => menu?.question, [], [menu])
  const about = { isCommentOptions: type === PostType.Comment, onCancel: close }

  const modals = (
    <Mount when={useRouteIsActive()}>
      <Mount when={isOpen}>
        <VantalsStoriesOptionsModal.Component
          isAuthor={isAuthor}
          isVantalOwner={isOwner}
          isCommentOptions={about.isCommentOptions}
          isEvent={isEvent}
          onClose={close}
          onDelete={() => ask('delete')}
          onNotify={() => ask('notify')}
          onReport={openReport}
        />
      </Mount>
      <Mount when={question} condition="delete">
        <ConfirmDeleteStoryModal.Component {...about} onConfirm={confirmDeletion} />
      </Mount>
      <Mount when={question} condition="notify">
        <ConfirmNotifyStoryModal.Component {...about} onConfirm={confirmNotice} />
      </Mount>
      <EntryOutcomes entry={entry} tellsOfDeletion={!deleteEntry} />
    </Mount>
  )
  return { openOptions, modals }
}
