/*
 * Keeps the option menu of one entry in a single step value: nothing, the menu, or one of two
 * questions. The returned openOptions sets it to the menu, the menu's buttons move it on to a
 * question or leave for the report page, and a confirmed question resets it before the game is
 * asked to act. The caller has to render the returned modals as well, since they hold everything
 * that openOptions brings up.
 */
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { vantalActionsFacet, vantalDataFacet } from '@vanilla/engine'
import { useCallback } from 'react'
import { PostType, vantalStoryReportPath } from '../../helper/paths'
import { useIsVantalOwner } from '../../hooks'
import type { Entry } from './entry'
import { EntryOutcomes } from './EntryOutcomes'
import { ConfirmDeleteStoryModal, ConfirmNotifyStoryModal } from './optionModals'
import { VantalsStoriesOptionsModal } from './VantalsStoriesOptionsModal'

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

/** What the player is at: the menu, or a question over it. */
type Step = 'menu' | 'delete' | 'notify' | null

/** Opens the menu of an entry, and draws it, its questions and what comes of them. */
export function useEntryOptions({ entry, type, isEvent = false, deleteEntry }: EntryOptions) {
  const { push } = useRouterAPI()
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const [step, setStep] = useFacetState<Step>(null)
  const close = useCallback(() => setStep(null), [setStep])
  const openOptions = useCallback(() => setStep('menu'), [setStep])
  // A missing parentId is given a default, so the action gets a string for entries without a
  // parent too.
  const confirmDeletion = useFacetCallback(
    (actions, { id, parentId = '' }) =>
      () => {
        close()
        // The same condition sets tellsOfDeletion below, so that an outcome is told either by
        // deleteEntry or by EntryOutcomes; change the two together.
        if (deleteEntry) deleteEntry(id)
        else actions.delete(id, parentId)
      },
    [close, deleteEntry],
    [actionsFacet, entry],
  )
  const confirmNotice = useFacetCallback(
    (actions, { id, parentId = '' }) =>
      () => {
        close()
        actions.reportToClubOwner(id, parentId)
      },
    [close],
    [actionsFacet, entry],
  )
  const openReport = useFacetCallback(
    ({ id }, { vantalId }) =>
      () => {
        // The step belongs to this hook and not to the route, so it would still say 'menu' if the
        // player came back to a screen that had stayed mounted.
        close()
        push(vantalStoryReportPath(type, id, vantalId))
      },
    [close, push, type],
    [entry, useRouteParams<{ vantalId?: string }>()],
  )

  const data = useSharedFacet(vantalDataFacet)
  const isAuthor = useFacetMap(
    ({ authorZuid }, { userZuid }) => authorZuid === userZuid,
    [],
    [entry, data],
  )
  const isOwner = useIsVantalOwner()
  // Holds for the questions too, so the menu stays mounted beneath them: at 'delete' both the menu
  // and its question are drawn.
  const isOpen = useFacetMap((step) => step !== null, [], [step])
  // Cancelling a question sets the step to null, so it ends the menu as well and does not go back
  // to it.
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
          onDelete={() => setStep('delete')}
          onNotify={() => setStep('notify')}
          onReport={openReport}
        />
      </Mount>
      <Mount when={step} condition="delete">
        <ConfirmDeleteStoryModal.Component {...about} onConfirm={confirmDeletion} />
      </Mount>
      <Mount when={step} condition="notify">
        <ConfirmNotifyStoryModal.Component {...about} onConfirm={confirmNotice} />
      </Mount>
      <EntryOutcomes entry={entry} tellsOfDeletion={!deleteEntry} />
    </Mount>
  )
  return { openOptions, modals }
}
